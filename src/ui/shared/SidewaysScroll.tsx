import { useImperativeHandle, useRef, type Ref } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'
import { useMouseScroll } from '../platform/useMouseScroll'

type Props = Omit<ScrollViewProps, 'horizontal'> & { ref?: Ref<ScrollView> }

/** A row that scrolls, as high as what it holds: by itself it would take all the room in its column. */
export function SidewaysScroll({ ref, style, ...props }: Props) {
  const row = useRef<ScrollView>(null)
  useImperativeHandle(ref, () => row.current!)
  useMouseScroll(row)
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      {...props}
      style={[{ flexGrow: 0 }, style]}
    />
  )
}
