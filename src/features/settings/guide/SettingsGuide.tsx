/*
 * Lists the help centre, the policies, the page on advertising and, for developers, the wallet.
 * The policies open inside the app in QorSimpleWebview, whereas the advertising page goes through
 * openWeb. Titles and addresses alike come from the messages, so a language can have pages of its
 * own.
 */
import { SCREEN, type ScreenProps } from '@/app/routes'
import { supportMessenger } from '@/core/device/supportMessenger'
import { useDeveloper } from '@/core/http/developer'
import { openWeb } from '@/core/links/openWeb'
import { navigate } from '@/core/navigation/navigation'
import { useMe } from '@/core/session/useMe'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { SettingsCard } from '../shared/SettingsCard'
import { SettingsListItem } from '../shared/SettingsListItem'
import { SettingsPage } from '../shared/SettingsPage'

/**
 * Each name is a part of two message keys: 'refund' needs Settings.SettingsGuide.refund.url and
 * Settings.SettingsGuide.refund.title. The rows appear in this order, and "as const" keeps the
 * names literal, so that the keys built from them can be checked by type.
 */
const POLICIES = ['term', 'privacy', 'refund', 'pointRule'] as const

const openPolicy = (policy: (typeof POLICIES)[number]) =>
  navigate(SCREEN.QorSimpleWebview, {
    url: getMessage(`Settings.SettingsGuide.${policy}.url`),
    title: getMessage(`Settings.SettingsGuide.${policy}.title`),
  })

/**
 * One press sends two events, the first before the help centre is presented and the second after
 * it.
 */
function openHelp() {
  sendEvent('settings_guide__support')
  supportMessenger.presentHelpCentre()
  sendEvent('settings__item', { item: 'FAQ' })
}

function openWallet() {
  navigate(SCREEN.Wallet)
  sendEvent('settings__item', { item: 'wallet' })
}

/** Help, and what the service and its users have agreed on. */
export function SettingsGuide({ navigation }: ScreenProps<'SettingsGuide'>) {
  // Either condition is enough for the wallet row: what useMe says of the user, or the developer
  // mode that is switched on in the app.
  const { isDeveloper } = useMe()
  const { enableDeveloperMode } = useDeveloper()
  useLogEnterPage('Settings(guide)')
  return (
    <SettingsPage navigation={navigation}>
      <SettingsCard>
        <SettingsListItem title={getMessage('Settings.Settings.faq.title')} onPress={openHelp} />
        {POLICIES.map(policy => (
          <SettingsListItem
            key={policy}
            title={getMessage(`Settings.SettingsGuide.${policy}.title`)}
            onPress={() => openPolicy(policy)}
          />
        ))}
      </SettingsCard>
      <SettingsCard>
        <SettingsListItem
          title={getMessage('Settings.SettingsGuide.ad.title')}
          onPress={() => void openWeb(getMessage('Settings.SettingsGuide.ad.url'))}
        />
        {(isDeveloper() || enableDeveloperMode) && (
          <SettingsListItem title={getMessage('Wallet.Wallet.title')} onPress={openWallet} />
        )}
      </SettingsCard>
    </SettingsPage>
  )
}
