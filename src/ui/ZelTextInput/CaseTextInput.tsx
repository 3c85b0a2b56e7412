import { use, type ComponentProps, type Ref } from 'react'
import { TextInput, type TextInputProps } from 'react-native'
import { SheetContext, SheetTextInput } from '../ZelBottomSheetModal/SheetParts'

/** Where a field lives: in a sheet, the sheet has to know of it to stay above the keyboard. */
export type TextInputCase = 'default' | 'bottomSheet'

type Props = TextInputProps & { inputCase?: TextInputCase; ref?: Ref<TextInput> }
type SheetInputRef = ComponentProps<typeof SheetTextInput>['ref']

/** Fields find out by themselves that they are in a sheet. */
export function useTextInputCase(given?: TextInputCase) {
  const isInSheet = use(SheetContext)
  return given ?? (isInSheet ? 'bottomSheet' : 'default')
}

export function CaseTextInput({ inputCase, ref, ...props }: Props) {
  const drawnCase = useTextInputCase(inputCase)
  if (drawnCase === 'default') return <TextInput ref={ref} allowFontScaling={false} {...props} />
  if (drawnCase !== 'bottomSheet') return null
  return <SheetTextInput ref={ref as SheetInputRef} allowFontScaling={false} {...props} />
}
