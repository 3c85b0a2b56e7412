import { useRef, useState, type ReactNode } from 'react'
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Pressable } from '../platform/Pressable'
import { useArrowKeys } from '../platform/useArrowKeys'
import { Text } from '../Text/Text'

const ROW = 40
/** So many rows can be seen on either side of the chosen one. */
const AROUND = 2
const SHRINKING = 0.86

type Props = {
  texts: string[]
  /** Where it begins. */
  initialIndex: number
  /** Gets each row that comes to stand in the band. */
  onChange: (index: number) => void
  'aria-label'?: string
}

/** Rows on a wheel: the one in the band is chosen. */
export function WheelPicker({ texts, initialIndex, onChange, 'aria-label': label }: Props) {
  const { colors } = useAppTheme()
  const [index, setIndex] = useState(initialIndex)
  const wheel = useRef<Animated.ScrollView>(null)
  const rows = useArrowKeys('radio')
  const place = useSharedValue(initialIndex)

  const choose = (next: number) => {
    if (next === index || next < 0 || next >= texts.length) return
    setIndex(next)
    onChange(next)
  }
  const follow = useAnimatedScrollHandler(({ contentOffset }) => {
    const before = Math.round(place.get())
    place.set(contentOffset.y / ROW)
    const now = Math.round(place.get())
    if (now !== before) scheduleOnRN(choose, now)
  })

  return (
    <View style={styles.wheel}>
      <View style={[styles.band, { backgroundColor: colors.Primary_Tint02 }]} />
      <Animated.ScrollView
        ref={wheel}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW}
        contentOffset={{ x: 0, y: initialIndex * ROW }}
        onScroll={follow}
        scrollEventThrottle={16}
        onLayout={() => wheel.current?.scrollTo({ y: initialIndex * ROW, animated: false })}
        style={snapping.list}
      >
        <View ref={rows} role="radiogroup" aria-label={label} style={styles.rows}>
          {texts.map((text, at) => (
            <Row key={text} place={place} at={at}>
              <Pressable
                role="radio"
                aria-checked={at === index}
                onPress={() => wheel.current?.scrollTo({ y: at * ROW, animated: true })}
                style={styles.row}
              >
                <Text font="headline" color={at === index ? 'Primary_Shade' : 'Gray03'}>
                  {text}
                </Text>
              </Pressable>
            </Row>
          ))}
        </View>
      </Animated.ScrollView>
    </View>
  )
}

type RowProps = { place: SharedValue<number>; at: number; children: ReactNode }

function Row({ place, at, children }: RowProps) {
  const size = useAnimatedStyle(() => ({
    transform: [{ scale: SHRINKING ** Math.abs(place.get() - at) }],
  }))
  return <Animated.View style={[size, snapping.row]}>{children}</Animated.View>
}

// A browser knows no interval: there the rows themselves say where the list may rest.
const snapping =
  Platform.OS === 'web'
    ? {
        list: { scrollSnapType: 'y mandatory' } as ViewStyle,
        row: { scrollSnapAlign: 'center' } as ViewStyle,
      }
    : { list: undefined, row: undefined }

const styles = StyleSheet.create({
  wheel: { height: ROW * (2 * AROUND + 1) },
  band: {
    position: 'absolute',
    top: ROW * AROUND,
    left: 0,
    right: 0,
    height: ROW,
    borderRadius: rounded.radius_05,
  },
  rows: { paddingVertical: ROW * AROUND },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center' },
})
