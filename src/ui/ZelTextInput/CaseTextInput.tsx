import { BottomSheetTextInput } from '@gorhom/bottom-sheet'
import type { ComponentProps, Ref } from 'react'
import { TextInput, type TextInputProps } from 'react-native'

/** Where a field lives: in a sheet, the sheet has to know of it to stay above the keyboard. */
export type TextInputCase = 'default' | 'bottomSheet'

type Props = TextInputProps & { inputCase: TextInputCase; ref?: Ref<TextInput> }
type SheetInputRef = ComponentProps<typeof BottomSheetTextInput>['ref']

export function CaseTextInput({ inputCase, ref, ...props }: Props) {
  if (inputCase === 'default') return <TextInput ref={ref} allowFontScaling={false} {...props} />
  if (inputCase !== 'bottomSheet') return null
  return <BottomSheetTextInput ref={ref as SheetInputRef} allowFontScaling={false} {...props} />
}
