import {
  createContext,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { MINUTE, SECOND, wait } from '@/core/config/time'
import { viewPicture } from '@/core/device/viewPicture'

/** Where a picture may be made of what is drawn: the pictures in it that are still to be loaded. */
export const CaptureContext = createContext<Set<object> | undefined>(undefined)

const STEP = 50
const LONGEST_WAIT = 5 * SECOND

/** A picture that doesn't come leaves its place empty, as on the screen. */
async function allLoaded(awaited: ReadonlySet<object>) {
  for (let waited = 0; awaited.size > 0 && waited < LONGEST_WAIT; waited += STEP) await wait(STEP)
}

/** So long an upload or another app may be reading a picture. */
const IN_USE = 2 * MINUTE
const taken: { uri: string; at: number }[] = []

/** Makes a picture, and deletes those that have served. */
async function take(...picture: Parameters<typeof viewPicture.take>) {
  while (taken[0] && performance.now() - taken[0].at > IN_USE)
    void viewPicture.drop(taken.shift()!.uri)
  const uri = await viewPicture.take(...picture)
  taken.push({ uri, at: performance.now() })
  return uri
}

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
  const [awaited] = useState(() => new Set<object>())
  useImperativeHandle(ref, () => ({
    async capture() {
      await allLoaded(awaited)
      if (!area.current) throw new Error('Nothing is drawn yet.')
      return take(area.current, size)
    },
  }))
  return (
    <CaptureContext value={awaited}>
      {/* Android would leave out a view that only holds others. */}
      <View ref={area} collapsable={false} style={style}>
        {children}
      </View>
    </CaptureContext>
  )
}
