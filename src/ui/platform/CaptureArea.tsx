import { createContext, useImperativeHandle, useRef, type ReactNode, type Ref } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { viewPicture } from '@/core/device/viewPicture'

/** Whether a picture is drawn where a picture may be made of it. */
export const CaptureContext = createContext(false)

export type CaptureHandle = {
  /** The address of a PNG file that shows the area as it is now. */
  capture: () => Promise<string>
}

type Props = {
  ref: Ref<CaptureHandle>
  /** Of the file, in pixels; as on the screen without it. */
  size?: { width: number; height: number }
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A part of the screen that can be shared as a picture. */
export function CaptureArea({ ref, size, style, children }: Props) {
  const area = useRef<View>(null)
  useImperativeHandle(ref, () => ({
    async capture() {
      if (!area.current) throw new Error('Nothing is drawn yet.')
      return viewPicture.take(area.current, size)
    },
  }))
  return (
    <CaptureContext value>
      {/* Android would leave out a view that only holds others. */}
      <View ref={area} collapsable={false} style={style}>
        {children}
      </View>
    </CaptureContext>
  )
}
