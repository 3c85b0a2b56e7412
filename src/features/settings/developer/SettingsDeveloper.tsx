/*
 * Draws the switches of developer mode and, while that mode is on, the entries to the request log,
 * the test page and the choice of endpoint. The flags live in the useDeveloper store, not in this
 * component. Each handler writes its flag there and then tells the network error interceptor about
 * both flags, since that depends on the pair. Switching the mode goes through changeServer,
 * because leaving it also leads back to the production endpoint.
 */
import { View } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { handleNetworkErrorInterceptor, useDeveloper } from '@/core/http/developer'
import { navigate } from '@/core/navigation/navigation'
import { spacing } from '@/core/theme/theme'
import { textsOf } from '@/i18n/getMessage'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelSwitch } from '@/ui/ZelSwitch/ZelSwitch'
import { SettingsCard } from '../shared/SettingsCard'
import { SettingsListItem } from '../shared/SettingsListItem'
import { SettingsPage } from '../shared/SettingsPage'
import { changeServer } from './changeServer'
import { EndpointModal } from './EndpointModal'

const text = textsOf('SettingsDeveloper.SettingsDeveloper')

/**
 * The row and its switch are pressed separately: the switch calls onChange, the rest of the row
 * onPress.
 */
type SwitchRowProps = {
  title: string
  isOn?: boolean
  onChange: (isOn: boolean) => void
  /**
   * Without it the row takes no touch, and only the switch reacts.
   */
  onPress?: () => void
}

const SwitchRow = ({ title, isOn, onChange, onPress }: SwitchRowProps) => (
  <SettingsListItem title={title} hideChevron disableTouch={!onPress} onPress={onPress}>
    <ZelSwitch aria-label={title} isActive={isOn} onPress={onChange} />
  </SettingsListItem>
)

/** The tools of whoever works on the app: another server, a log of its requests, and a page to try things. */
export function SettingsDeveloper({ navigation }: ScreenProps<'SettingsDeveloper'>) {
  const developer = useDeveloper()
  // A flag that is undefined counts as off, so the handlers below have real booleans to pass on.
  const { enableDeveloperMode = false, enableNetworkErrorWarning = false } = developer
  // Kept outside the card that depends on the mode, as is the EndpointModal that uses it, so the
  // sheet stays mounted when that card goes.
  const endpoint = useBottomSheetModal()

  const handleEnableDeveloperMode = (isOn: boolean) => {
    // Both writes must happen inside the callback: changeServer reads the endpoint before and
    // after it, and passes a new server to the widget and resets the queries only if the two
    // differ. Switching the mode on leaves the endpoint type as it was.
    changeServer(() => {
      developer.setEnableDeveloperMode(isOn)
      if (!isOn) developer.setApiEndPointType('production')
    })
    // The new value is passed, not enableDeveloperMode, which still holds the old one in this
    // render.
    handleNetworkErrorInterceptor(isOn, enableNetworkErrorWarning)
  }
  const handleEnableNetworkErrorWarning = (isOn: boolean) => {
    developer.setEnableNetworkErrorWarning(isOn)
    handleNetworkErrorInterceptor(enableDeveloperMode, isOn)
  }
  return (
    <SettingsPage navigation={navigation}>
      <SettingsCard>
        <SwitchRow
          title={text('enableDeveloperMode.title')}
          isOn={enableDeveloperMode}
          onChange={handleEnableDeveloperMode}
        />
      </SettingsCard>
      {enableDeveloperMode && (
        <SettingsCard>
          <SwitchRow
            title={text('enableNetworkLog.title')}
            // Recording begins and ends with the next start.
            isOn={developer.enableNetworkLog}
            onChange={developer.setEnableNetworkLog}
            onPress={() => navigate(SCREEN.NetworkLogViewer)}
          />
          <SwitchRow
            title={text('enableNetworkErrorWarning.title')}
            isOn={enableNetworkErrorWarning}
            onChange={handleEnableNetworkErrorWarning}
          />
          <SettingsListItem title="Test Page" onPress={() => navigate(SCREEN.TestContainer)} />
          <SettingsListItem title={text('endpoint.title')} onPress={() => endpoint.open()} />
        </SettingsCard>
      )}
      <View style={{ gap: spacing.spacing_05 }}>
        <Text font="bodySmall" weight="bold" color="Gray02">
          {text('appear.title')}
        </Text>
        <Text font="bodySmall" color="Gray02">
          {text('appear.desc')}
        </Text>
      </View>
      <EndpointModal sheet={endpoint} />
    </SettingsPage>
  )
}
