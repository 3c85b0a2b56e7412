import {
  BottomSheetFlatList,
  BottomSheetScrollView,
  type BottomSheetFlatListMethods,
  type BottomSheetScrollViewMethods,
} from '@gorhom/bottom-sheet'
import { createContext, useContext, type ComponentProps, type Ref } from 'react'
import type { FlatListProps, StyleProp, ViewStyle } from 'react-native'

export {
  BottomSheetModalProvider as SheetHost,
  BottomSheetTextInput as SheetTextInput,
} from '@gorhom/bottom-sheet'

type InSheet = { roomForKeyboard: StyleProp<ViewStyle> }

/** Only what is drawn in a sheet finds something here. */
export const SheetContext = createContext<InSheet | undefined>(undefined)

const useRoom = () => useContext(SheetContext)?.roomForKeyboard

type ScrollViewProps = ComponentProps<typeof BottomSheetScrollView> & {
  ref?: Ref<BottomSheetScrollViewMethods>
}

/** What scrolls in a sheet with `snapPoints`. */
export function SheetScrollView({ contentContainerStyle, ...props }: ScrollViewProps) {
  const room = useRoom()
  return (
    <BottomSheetScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      contentContainerStyle={[contentContainerStyle, room]}
    />
  )
}

type ListProps<Item> = Omit<FlatListProps<Item>, 'CellRendererComponent'> & {
  ref?: Ref<BottomSheetFlatListMethods>
}

/** A long list in a sheet with `snapPoints`. */
export function SheetList<Item>({ contentContainerStyle, ...props }: ListProps<Item>) {
  const room = useRoom()
  return (
    <BottomSheetFlatList
      keyboardShouldPersistTaps="handled"
      {...props}
      contentContainerStyle={[contentContainerStyle, room]}
    />
  )
}
