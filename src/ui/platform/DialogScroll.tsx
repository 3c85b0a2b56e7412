import { useState, type ReactNode } from 'react'
import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native'

type Props = { children: ReactNode; contentStyle?: StyleProp<ViewStyle> }

/**
 * The texts of a dialog, which Android's screen reader says in one as soon as it opens. A touch on them goes to
 * the window, unless it is needed to scroll.
 */
export function DialogScroll({ children, contentStyle }: Props) {
  const [height, setHeight] = useState(0)
  const [contentHeight, setContentHeight] = useState(0)
  const isLong = contentHeight > height + 1
  return (
    <ScrollView
      tabIndex={isLong ? 0 : undefined}
      style={{ flexGrow: 0 }}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onContentSizeChange={(_, next) => setContentHeight(next)}
    >
      <View screenReaderFocusable style={contentStyle} onStartShouldSetResponder={() => isLong}>
        {children}
      </View>
    </ScrollView>
  )
}
