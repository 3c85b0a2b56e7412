import { StyleSheet, View } from 'react-native'
import type { About } from '@/core/http/results'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { ModalListButtonItem } from '@/ui/ModalListButtonItem/ModalListButtonItem'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'

type Choice<Value> = { value: Value; label: string; description?: string }

type Props<Value> = {
  sheet: Sheet
  /** The sheet's name in analytics. */
  pageName: string
  title: string
  /** The screen on which everybody finds how it is set. */
  place?: string
  choices: readonly Choice<Value>[]
  /** How it is set. */
  current?: Value
  /** The choice with the check mark, where that isn't simply how it is set. */
  marked?: Value
  /** Each press, also on the choice that is in force. */
  onPress?: (value: Value) => void
  /** Another choice than the one in force. Nothing waits for it, so a failure has to say what it is about. */
  onChange: (value: Value, about: About) => unknown
}

/** One setting, with what each choice means. Any press closes it. */
export function ChoiceSheet<Value extends number | boolean>({
  sheet,
  pageName,
  title,
  place = getMessage('Settings.Settings.title'),
  choices,
  current,
  marked = current,
  onPress,
  onChange,
}: Props<Value>) {
  const choose = (value: Value) => {
    onPress?.(value)
    if (value !== current) void onChange(value, { name: title, place })
    sheet.close()
  }
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name={pageName}
      title={title}
      isBarVisible
      contentStyle={styles.content}
    >
      <View role="radiogroup" aria-label={title}>
        {choices.map(({ value, label, description }) => (
          <View key={String(value)}>
            <ModalListButtonItem
              label={label}
              isSelected={value === marked}
              onPress={() => choose(value)}
            />
            {description ? (
              <Text font="bodySmall" color="Gray02" style={styles.description}>
                {description}
              </Text>
            ) : null}
          </View>
        ))}
      </View>
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: spacing.spacing_20 },
  description: { paddingHorizontal: spacing.spacing_20, paddingBottom: spacing.spacing_10 },
})
