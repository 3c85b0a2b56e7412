/*
 * Holds a draft of the filters inside a bottom sheet. The form copies the confirmed choice into
 * its own state, hands that draft to the caller's render function and merges in whatever is chosen
 * there. Confirming reports the draft if it differs, then closes the sheet. FilterOptions is a
 * ready-made section for that render function: a title above a row of toggles.
 */
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { BorderToggle } from '../BorderToggle/BorderToggle'
import type { Sheet } from '../shared/bottomSheets'
import { Text } from '../Text/Text'
import { ZelBottomSheetModal } from '../ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '../ZelButton/ZelButton'

type FormProps<Choice> = {
  chosen: Choice
  /** Only called for a choice that differs from `chosen`. */
  onChange: (choice: Choice) => void
  /** Draws the options of a choice that isn't confirmed yet. */
  children: (pending: Choice, choose: (change: Partial<Choice>) => void) => ReactNode
}

type Props<Choice> = FormProps<Choice> & { sheet: Sheet; name: string }

/** A sheet of filters. What is chosen in it counts only once it is confirmed. */
export function FilterSheet<Choice extends object>({ sheet, name, ...form }: Props<Choice>) {
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name={name}
      title={getMessage('Rank.RankFilterModal.title')}
      contentStyle={styles.content}
    >
      <FilterForm {...form} onClose={sheet.close} />
    </ZelBottomSheetModal>
  )
}

function FilterForm<Choice extends object>({
  chosen,
  onChange,
  onClose,
  children,
}: FormProps<Choice> & { onClose: () => void }) {
  // The confirmed choice is only the starting value: while the form stays mounted, a new `chosen`
  // doesn't change the draft, but confirm compares against the new one. A change is merged into
  // the draft of the current render, so {a: 1, b: 2} with {b: 3} becomes {a: 1, b: 3}; keys that
  // change together belong in one call.
  const [pending, setPending] = useState(chosen)
  const names = Object.keys(pending) as (keyof Choice)[]

  // Values are compared by identity, so a list or object rebuilt with the same content counts as a
  // change. A filter that was switched and switched back doesn't, and then the sheet just closes.
  const confirm = () => {
    if (names.some(name => pending[name] !== chosen[name])) onChange(pending)
    onClose()
  }

  return (
    <>
      {children(pending, change => setPending({ ...pending, ...change }))}
      <ZelButton
        type="primary"
        text={getMessage('Rank.RankFilterModal.confirm')}
        onPress={confirm}
      />
    </>
  )
}

type OptionsProps<Id extends string> = {
  title: string
  options: { id: Id; text: string }[]
  selectId?: string
  disable?: boolean
  onSelect: (id: Id) => void
}

/** One of the choices in a sheet of filters. */
export function FilterOptions<Id extends string>({ title, onSelect, ...row }: OptionsProps<Id>) {
  const { typography } = useAppTheme()
  return (
    <View style={styles.section}>
      <Text font="bodyMedium2_Bold">{title}</Text>
      <BorderToggle
        {...row}
        onSelect={({ id }) => onSelect(id)}
        itemStyle={styles.option}
        textStyle={typography.bodyMedium2_Bold}
      />
    </View>
  )
}

/**
 * flex 1 gives the options of a section equal widths.
 */
const styles = StyleSheet.create({
  content: { padding: spacing.spacing_20, gap: spacing.spacing_30 },
  section: { gap: spacing.spacing_10 },
  option: { flex: 1, height: 50 },
})
