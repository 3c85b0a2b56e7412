import { StyleSheet, View } from 'react-native'
import { supportMessenger } from '@/core/device/supportMessenger'
import { rememberUser } from '@/core/session/currentUser'
import type { MePreferenceChange, MePreferences } from '@/core/session/me'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { ModalListButtonItem } from '@/ui/ModalListButtonItem/ModalListButtonItem'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'

type Consent = 'ads_msg_enabled' | 'ads_msg_night_enabled'
type Save = (change: MePreferenceChange) => Promise<unknown>

export type ConsentProps<Name extends Consent> = Pick<MePreferences, Name> & {
  mutateMePreference: Save
}

type Props = {
  sheet: Sheet
  consent: Consent
  current?: MePreferences[Consent]
  mutateMePreference: Save
  /** The sheet's names in analytics. */
  pageName: string
  event: string
  texts: Record<'title' | 'agree' | 'description' | 'disagree', string>
}

const AGREED = 1
const DECLINED = 0

function ConsentSheet({
  sheet,
  consent,
  current,
  mutateMePreference,
  pageName,
  event,
  texts,
}: Props) {
  // Somebody who was never asked has neither agreed nor declined.
  const value = Number(current)

  const save = async (item: number) => {
    const isSameUser = rememberUser()
    const isSaved = await mutateMePreference({ [consent]: item } as MePreferenceChange)
    if (isSaved && isSameUser()) {
      supportMessenger.updateUser({ customAttributes: { [consent]: item === AGREED } })
    }
  }
  const choose = (item: number) => {
    sendEvent(event, { item })
    if (item !== value) void save(item)
    sheet.close()
  }

  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name={pageName}
      title={texts.title}
      isBarVisible
      contentStyle={styles.content}
    >
      <View role="radiogroup" aria-label={texts.title}>
        <ModalListButtonItem
          label={texts.agree}
          isSelected={value === AGREED}
          onPress={() => choose(AGREED)}
        />
        <Text font="bodySmall" color="Gray02" style={styles.description}>
          {texts.description}
        </Text>
        <ModalListButtonItem
          label={texts.disagree}
          isSelected={value === DECLINED}
          onPress={() => choose(DECLINED)}
        />
      </View>
    </ZelBottomSheetModal>
  )
}

/** Whether the service may send the user its offers. */
export function MarketingModal({
  sheet,
  ads_msg_enabled,
  mutateMePreference,
}: ConsentProps<'ads_msg_enabled'> & { sheet: Sheet }) {
  return (
    <ConsentSheet
      sheet={sheet}
      consent="ads_msg_enabled"
      current={ads_msg_enabled}
      mutateMePreference={mutateMePreference}
      pageName="Marketing setting"
      event="marketing_setting__item"
      texts={{
        title: getMessage('SettingsAccount.MarketingModal.title'),
        agree: getMessage('SettingsAccount.MarketingModal.type.agree.title'),
        description: getMessage('SettingsAccount.MarketingModal.type.agree.desc'),
        disagree: getMessage('SettingsAccount.MarketingModal.type.disagree'),
      }}
    />
  )
}

/** Whether it may do so at night. */
export function EveningMarketingModal({
  sheet,
  ads_msg_night_enabled,
  mutateMePreference,
}: ConsentProps<'ads_msg_night_enabled'> & { sheet: Sheet }) {
  return (
    <ConsentSheet
      sheet={sheet}
      consent="ads_msg_night_enabled"
      current={ads_msg_night_enabled}
      mutateMePreference={mutateMePreference}
      pageName="Marketing evening setting"
      event="marketing_evening_setting__item"
      texts={{
        title: getMessage('SettingsAccount.EveningMarketingModal.title'),
        agree: getMessage('SettingsAccount.EveningMarketingModal.type.agree.title'),
        description: getMessage('SettingsAccount.EveningMarketingModal.type.agree.desc'),
        disagree: getMessage('SettingsAccount.EveningMarketingModal.type.disagree.title'),
      }}
    />
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: spacing.spacing_20 },
  description: { paddingHorizontal: spacing.spacing_20, paddingBottom: spacing.spacing_10 },
})
