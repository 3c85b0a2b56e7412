/*
 * Shows one on/off preference of the user as two radio buttons with a label and a description. The
 * value comes from usePreferenceChoice, and a press goes back through its choose function, so no
 * copy is held here. While the value is unknown nothing is marked and the group shows itself as
 * loading.
 */
import { StyleSheet, View } from 'react-native'
import { isOn, type MePreferenceChange } from '@/core/session/me'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { RadioButtonItem, RadioGroup } from '@/ui/RadioGroup/RadioGroup'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { SettingsCard } from '../shared/SettingsCard'
import type { Control } from './preferenceControls'
import { usePreferenceChoice } from './usePreferenceChoice'

/**
 * These values are the ids of the radio buttons and also the state sent with the event, so
 * changing one changes what is logged.
 */
enum Radio_Button_Option {
  off = 'off',
  on = 'on',
}

/**
 * PreferencePage turns texts into label and description before it renders this, so the key itself
 * is not passed on.
 */
type Props = Omit<Control, 'texts'> & {
  label: string
  /** May hold markup. */
  description: string
  offText?: string
  onText?: string
}

/** One kind of notification: whether it comes, or how. */
export function NotificationControlItem({
  label,
  description,
  prefName,
  preference,
  isOnByDefault = false,
  offText = getMessage('SettingsNotification.NotificationControlItem.off'),
  onText = getMessage('SettingsNotification.NotificationControlItem.on'),
}: Props) {
  const { value, isKnown, isSaving, choose } = usePreferenceChoice(preference, label)
  // The default steps in only when isOn gives null or undefined. A stored "off" gives false and
  // stays off, even where isOnByDefault is true.
  const held = (isOn(value) ?? isOnByDefault) ? Radio_Button_Option.on : Radio_Button_Option.off

  const updatePref = (option: string | number) => {
    // The cast is needed because TypeScript widens an object with a computed key and no longer
    // sees which preference it holds. Any option but 'on' is saved as false.
    choose({ [preference]: option === Radio_Button_Option.on } as MePreferenceChange)
    // Sent without waiting for the save, so it tells of the press and not of its success.
    sendEvent('settings_notification__radio_item', { preference: prefName, state: option })
  }
  return (
    <View style={styles.item}>
      <Text font="bodyMedium1_Bold">{label}</Text>
      <SettingsCard>
        <RadioGroup
          aria-label={label}
          selectedOptionId={isKnown ? held : null}
          isLoading={isSaving || !isKnown}
          handleRadioButtonsOnPress={updatePref}
        >
          <RadioButtonItem id={Radio_Button_Option.off} text={offText} />
          <RadioButtonItem id={Radio_Button_Option.on} text={onText} />
        </RadioGroup>
        <TagStyleText font="bodySmall" color="Gray02" style={styles.description}>
          {description}
        </TagStyleText>
      </SettingsCard>
    </View>
  )
}

const styles = StyleSheet.create({
  item: { gap: spacing.spacing_10 },
  description: { paddingVertical: spacing.spacing_15, paddingHorizontal: spacing.spacing_20 },
})
