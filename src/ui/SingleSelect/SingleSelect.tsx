import { createContext, use, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useArrowKeys } from '../platform/useArrowKeys'

export type SelectOption = { id: string | number }

type Context = {
  /** The option pressed last. */
  selectedValue?: SelectOption
  setSelectedValue: (option: SelectOption) => void
}

type Props<Option extends SelectOption> = {
  onSelectOption: (option: Option) => void
  children: ReactNode
}

const SelectContext = createContext<Context | undefined>(undefined)

/** What a group shares with its items. */
export const useSelectContext = () => use(SelectContext)!

/**
 * How an item of the group is pressed. A second press in a row says nothing new, unless the screen has
 * gone back to another choice in between.
 */
export function useSelectItem(item: SelectOption, isSelected: boolean) {
  const { selectedValue, setSelectedValue } = useSelectContext()
  return () => {
    // Screens build their options anew at each draw, so the id tells whether it is the same one.
    if (!isSelected || selectedValue?.id !== item.id) setSelectedValue(item)
  }
}

/** Reports each new press on one of its items. Which of them looks chosen is up to the screen. */
export function SingleSelect<Option extends SelectOption>({
  onSelectOption,
  children,
}: Props<Option>) {
  const [selectedValue, hold] = useState<SelectOption>()
  const setSelectedValue = (option: SelectOption) => {
    hold(option)
    onSelectOption(option as Option)
  }
  return (
    <SelectContext value={{ selectedValue, setSelectedValue }}>
      <View ref={useArrowKeys('radio')} role="radiogroup" style={styles.row}>
        {children}
      </View>
    </SelectContext>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: spacing.spacing_05 } })
