import type { Ref } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'

type Props = Omit<ScrollViewProps, 'horizontal'> & { ref?: Ref<ScrollView> }

/** A row that scrolls, as high as what it holds: by itself it would take all the room in its column. */
export const SidewaysScroll = ({ style, ...props }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    {...props}
    style={[{ flexGrow: 0 }, style]}
  />
)
