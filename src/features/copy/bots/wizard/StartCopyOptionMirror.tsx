/*
 * Lets the user switch mirror mode on or off and lists what the chosen mode entails. The screen
 * takes the wizard state from the route params and mounts `Step` with it. `Step` changes the state
 * through `useCopyStateControl` and gives the result to `OptionStep`, which carries it to the stop
 * loss step for a new copy or back to the review for a resumed one.
 */
import { StyleSheet, View } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { useLogEnterPage } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { useCopyStateControl } from '@/features/copy/shared/useCopyStateControl'
import { getMessage } from '@/i18n/getMessage'
import { LiText } from '@/ui/LiText/LiText'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { ZelSwitch } from '@/ui/ZelSwitch/ZelSwitch'
import type { CopyWizardState } from '../shared/copyWizardState'
import { OptionStep } from './OptionStep'

/**
 * Message keys in the order in which they are shown. `as const` keeps them as literal types, so
 * the full keys put together in `Step` stay exact instead of widening to any string.
 */
const effects = {
  on: ['on.desc.option1', 'on.desc.option2', 'on.desc.option3', 'on.desc.option4'],
  off: ['off.desc.option1', 'off.desc.option2'],
} as const
/** That it can't be changed later. */
const warnings = { on: 'on.desc.option5', off: 'off.desc.option3' } as const

/** Sets whether a copy begins with the positions that the leader holds already. */
export function StartCopyOptionMirror({ route }: ScreenProps<'StartCopyOptionMirror'>) {
  // Nothing is drawn without a state. `Step` is a component of its own so that its hooks can count
  // on a state, since a hook can't be called conditionally here.
  const state = route.params?.state
  useLogEnterPage('Copy Trading Set Up Mirror Mode')
  return state && <Step initial={state} />
}

function Step({ initial }: { initial: CopyWizardState }) {
  const { colors } = useAppTheme()
  // `initial` is only the starting point. What is shown and what goes to `OptionStep` must be the
  // hook's `state`; passing `initial` on would lose the user's switch.
  const { state, updateMirror } = useCopyStateControl(initial)
  const isOn = state.settings.isEnableMirror
  // Picks every text below. With mirror on, that is the label for `on`, four effects and
  // `on.desc.option5` in red; with it off, the label for `off`, two effects and `off.desc.option3`
  // in grey.
  const mode = isOn ? 'on' : 'off'
  return (
    <OptionStep
      state={state}
      item="option_mirror"
      isOn={isOn}
      next={SCREEN.StartCopyOptionStopLoss}
    >
      <Pressable
        role="switch"
        aria-checked={isOn}
        onPress={() => updateMirror(!isOn)}
        underlayColor={colors.Gray08}
        style={[styles.switch, { borderColor: colors.Gray06 }]}
      >
        <ZelSwitch isActive={isOn} />
        <Text font="bodyMedium1" style={styles.label}>
          {getMessage(`StartCopy.StartCopyOptionMirror.button.state.${mode}`)}
        </Text>
      </Pressable>
      <View style={styles.effects}>
        <Text role="heading" aria-level={2} font="bodyMedium1_Bold">
          {getMessage(`StartCopy.StartCopyOptionMirror.mirror.off.desc.${mode}`)}
        </Text>
        {effects[mode].map(effect => (
          <LiText
            key={effect}
            text={getMessage(`StartCopy.StartCopyOptionMirror.mirror.${effect}`)}
          />
        ))}
        <LiText
          text={getMessage(`StartCopy.StartCopyOptionMirror.mirror.${warnings[mode]}`)}
          font="bodyMedium2_Bold"
          color={isOn ? 'Red_Shade' : 'Gray02'}
        />
      </View>
    </OptionStep>
  )
}

const styles = StyleSheet.create({
  switch: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    padding: spacing.spacing_15,
    borderWidth: 1,
    borderRadius: rounded.radius_05,
  },
  label: { flexShrink: 1 },
  effects: { gap: spacing.spacing_07 },
})
