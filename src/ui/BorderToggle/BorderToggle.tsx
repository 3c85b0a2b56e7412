/*
 * Turns a list of options into a single select of outlined items. The item whose id equals
 * `selectId` is marked, and a selection goes to the parent through `onSelect`; the mark moves only
 * when the parent passes a new `selectId`.
 */
import { memo } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { SingleSelect, type SelectOption } from '../SingleSelect/SingleSelect'
import { SingleSelectBorderItem } from '../SingleSelect/SingleSelectBorderItem'

type Props<Option extends ToggleOption> = {
  options: readonly Option[]
  /** A number and its text are the same id. */
  selectId?: ToggleOption['id']
  onSelect: (option: Option) => void
  disable?: boolean
  itemStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

export type ToggleOption = SelectOption & { text: string }

/**
 * Generic, so that `onSelect` gets the caller's own option type. `memo` drops the type parameter,
 * hence the cast at the export.
 */
function Toggle<Option extends ToggleOption>({
  options,
  selectId,
  onSelect,
  disable,
  itemStyle,
  textStyle,
}: Props<Option>) {
  // Ids have to differ as text, since they are React keys too: 7 and "7" would clash and both be
  // marked.
  return (
    <SingleSelect onSelectOption={onSelect}>
      {options.map(option => (
        <SingleSelectBorderItem
          key={option.id}
          item={option}
          isSelected={String(option.id) === String(selectId)}
          disable={disable}
          containerStyle={itemStyle}
          textStyle={textStyle}
        >
          {option.text}
        </SingleSelectBorderItem>
      ))}
    </SingleSelect>
  )
}

/** A short row of outlined buttons of which the screen shows one as chosen. */
export const BorderToggle = memo(Toggle) as typeof Toggle
