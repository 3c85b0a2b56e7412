import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { useAllCurrencies } from '@/core/display/currencies'
import type { CurrencyRecord } from '@/core/display/currency'
import { useAccounts } from '@/core/session/accounts'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { DISPLAY_THEMES } from '@/core/theme/useAppTheme'
import {
  setCurrencyForWidget,
  setDetailBalance,
  setUserIdForWidget,
  setWidgetTheme,
} from '@/core/widget/widget'
import { getMessageOr, textsOf } from '@/i18n/getMessage'
import { ActionButtons } from '@/ui/ActionButtons/ActionButtons'
import { CurrencyModal } from '@/ui/CurrencyModal/CurrencyModal'
import { Icon } from '@/ui/Icon/Icon'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelSwitch } from '@/ui/ZelSwitch/ZelSwitch'
import { AccountItem } from '../shared/accounts/AccountItem'
import { AppearanceModal } from '../shared/AppearanceModal'
import { SettingsCard } from '../shared/SettingsCard'
import { SettingsListItem } from '../shared/SettingsListItem'
import { SettingsPage } from '../shared/SettingsPage'
import { WidgetPreview } from './WidgetPreview'

type Props = ScreenProps<'WidgetSettings'>

const text = textsOf('Widget.MultiLoginForWidget')

/** Sets up one widget of the home screen. Nothing reaches it before it is confirmed. */
export function WidgetSettings(props: Props) {
  const { widgetId } = props.route.params ?? {}
  // Another widget, pressed while this is open, begins with its own settings.
  return widgetId ? <OneWidget key={widgetId} {...props} widgetId={widgetId} /> : null
}

function OneWidget({ widgetId, navigation, route }: Props & { widgetId: string }) {
  const { accounts } = useAccounts()
  const [params] = useState(route.params ?? {})
  const [chosenId, setChosenId] = useState(params.userId)
  // A link that names a screen gives all of them as texts.
  const [isDetailed, setIsDetailed] = useState(String(params.isDetailBalance) === 'true')
  const [chosenCurrency, setCurrency] = useState(params.currency || 'usd')
  const [theme, setTheme] = useState(
    () => DISPLAY_THEMES.find(known => known === params.theme) ?? 'system',
  )
  const currencySheet = useBottomSheetModal()
  const appearanceSheet = useBottomSheetModal()
  useLogEnterPage('Widget Settings')

  // Whoever isn't signed in here any more has nothing to show.
  const account = accounts.find(({ id }) => id === chosenId) ?? accounts[0]
  // A link may name any currency. Until it is known which there are, the widget keeps its own.
  const { data: offered } = useAllCurrencies()
  const isChosen = ({ symbol }: CurrencyRecord) =>
    symbol.toUpperCase() === chosenCurrency.toUpperCase()
  const currency = !offered || offered.some(isChosen) ? chosenCurrency : 'usd'

  const leave = () => {
    if (navigation.isFocused()) navigation.goBack()
  }
  const onConfirm = () => {
    if (!navigation.isFocused()) return
    sendEvent('widget_settings__confirm_pressed', { user_id: account?.id, name: account?.name })
    if (!account) return
    setUserIdForWidget(widgetId, account.id)
    setDetailBalance(isDetailed)
    setCurrencyForWidget(currency)
    setWidgetTheme(theme)
    leave()
  }
  const openCurrency = () => {
    sendEvent('widget_settings__currency_pressed')
    currencySheet.open()
  }
  const openAppearance = () => {
    sendEvent('widget_settings__appearance_pressed')
    appearanceSheet.open()
  }
  return (
    <SettingsPage navigation={navigation}>
      <Section title={text('preview')}>
        <WidgetPreview
          account={account}
          isDetailBalance={isDetailed}
          currency={currency}
          theme={theme}
        />
      </Section>
      <Section title={text('setting')}>
        <SettingsCard>
          <SettingsListItem
            SVG={<Icon name="wallet" size={20} />}
            title={text('balance.detail')}
            hideChevron
            disableTouch
          >
            <ZelSwitch
              aria-label={text('balance.detail')}
              isActive={isDetailed}
              onPress={isOn => {
                sendEvent('widget_settings__balance_switch_pressed')
                setIsDetailed(isOn)
              }}
            />
          </SettingsListItem>
          <SettingsListItem
            SVG={<Icon name="currency-dollar" size={20} />}
            title={text('currency')}
            value={currency.toUpperCase()}
            onPress={openCurrency}
          />
          <SettingsListItem
            SVG={<Icon name="circle-half" size={20} />}
            title={text('appearance')}
            value={getMessageOr(`Settings.Settings.appearance.type.${theme}`)}
            onPress={openAppearance}
          />
        </SettingsCard>
      </Section>
      <Section title={text('list.title')}>
        <SettingsCard>
          {accounts.map(other => (
            <AccountItem
              key={other.id}
              {...other}
              isSelected={other.id === account?.id}
              onSelect={() => {
                sendEvent('widget_settings__switch_user', { user_id: other.id, name: other.name })
                setChosenId(other.id)
              }}
            />
          ))}
        </SettingsCard>
      </Section>
      <ActionButtons
        cancelText={text('cancel')}
        onCancel={() => {
          sendEvent('widget_settings__cancel_pressed')
          leave()
        }}
        text={text('confirm')}
        onPress={account && onConfirm}
      />
      <CurrencyModal
        sheet={currencySheet}
        widgetCurrencySymbol={currency}
        setWidgetCurrencySymbol={setCurrency}
      />
      <AppearanceModal sheet={appearanceSheet} widgetTheme={theme} setWidgetTheme={setTheme} />
    </SettingsPage>
  )
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text role="heading" aria-level={2} font="bodyMedium1_Bold">
        {title}
      </Text>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: spacing.spacing_10 },
})
