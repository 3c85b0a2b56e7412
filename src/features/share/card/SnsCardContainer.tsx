import { useState, type ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { useInert } from '@/ui/platform/useInert'
import { Text } from '@/ui/Text/Text'
import { changeCard, useCard, useCardField } from './card'
import { CARD } from './CardFace'
import { SnsCardBack } from './SnsCardBack'
import { SnsCardFront } from './SnsCardFront'

const TURN = { duration: 450 }
/** From here on a drag turns the card. */
const FAR_ENOUGH = 40

/** So much of the window the sheet of the settings takes, with some air above it. */
const SHEET_HEIGHT = { front: 405, back: 285 }
/** Above the card. */
export const HEADER = 56

/** The card itself: a swipe turns it, or the button below. It makes room for the sheet of its settings. */
export function SnsCardContainer() {
  const card = useCard()
  const isFront = useCardField('isFrontActive')
  const { foreground } = useCardField('type')
  const { height: windowHeight } = useWindowDimensions()
  const insets = useSafeAreaInsets()
  const [room, setRoom] = useState({ y: 0, ...CARD })
  /** In half turns, to either side. */
  const turn = useSharedValue(0)
  const touchedAt = useSharedValue(0)

  const turnBy = (halfTurns: number) => {
    const next = Math.round(turn.get()) + halfTurns
    turn.set(withTiming(next, TURN))
    changeCard(card, 'isFrontActive', next % 2 === 0)
  }
  const swipe = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .onBegin(({ absoluteX }) => {
      touchedAt.set(absoluteX)
    })
    .onEnd(({ absoluteX }) => {
      // The gesture's own way only counts from its first move, which is all that a quick finger makes.
      const way = absoluteX - touchedAt.get()
      if (Math.abs(way) >= FAR_ENOUGH) scheduleOnRN(turnBy, Math.sign(way))
    })

  const { editModalStatus: status } = card
  const fit = Math.min(1, room.width / CARD.width, room.height / CARD.height)
  const [wantedUp, wanted] = isFront ? [windowHeight / 5, 0.55] : [windowHeight / 8, 0.7]
  const sheetTop = windowHeight - insets.bottom - SHEET_HEIGHT[isFront ? 'front' : 'back']
  // On a small phone the sheet leaves less room above it, on a low one next to none.
  const left = sheetTop - insets.top - HEADER
  const small = Math.min(wanted, Math.max(0.2, left / CARD.height))
  const lowerEdge = room.y + (room.height + small * CARD.height) / 2
  const up = Math.max(wantedUp, lowerEdge - sheetTop)
  const lift = useAnimatedStyle(() => {
    return {
      transform: [
        { translateY: interpolate(status.get(), [-1, 0], [0, -up], 'clamp') },
        { scale: interpolate(status.get(), [-1, 0], [fit, small], 'clamp') },
      ],
    }
  })
  // The sides change half way: a phone doesn't always hide the back of a turned view.
  const front = useAnimatedStyle(() => {
    const half = turn.get() % 2
    const isSeen = Math.abs(half) < 0.5 || Math.abs(half) > 1.5
    return {
      opacity: isSeen ? 1 : 0,
      transform: [{ perspective: 1000 }, { rotateY: `${turn.get() * 180}deg` }],
    }
  })
  const back = useAnimatedStyle(() => {
    const half = Math.abs(turn.get() % 2)
    return {
      opacity: half >= 0.5 && half <= 1.5 ? 1 : 0,
      transform: [{ perspective: 1000 }, { rotateY: `${(turn.get() + 1) * 180}deg` }],
    }
  })

  return (
    <>
      <View style={styles.room} onLayout={({ nativeEvent: { layout } }) => setRoom(layout)}>
        <GestureDetector gesture={swipe}>
          <Animated.View style={[CARD, lift]}>
            <Side isShown={isFront} style={front}>
              <SnsCardFront />
            </Side>
            <Side isShown={!isFront} style={back}>
              <SnsCardBack />
            </Side>
          </Animated.View>
        </GestureDetector>
      </View>
      <Pressable hitSlop={12} activeOpacity={0.6} onPress={() => turnBy(1)} style={styles.hint}>
        <Text font="bodySmall" style={{ color: foreground }}>
          {getMessage('SnsCard.SnsBackground.swipe.text')}
        </Text>
        <Icon name="arrows-clockwise" size={18} color={foreground} />
      </Pressable>
    </>
  )
}

type SideProps = { isShown: boolean; style: object; children: ReactNode }

/** The side out of sight is there for nobody. */
function Side({ isShown, style, children }: SideProps) {
  const view = useInert(!isShown)
  return (
    <Animated.View style={[styles.side, style, { pointerEvents: isShown ? 'auto' : 'none' }]}>
      <View ref={view} aria-hidden={!isShown}>
        {children}
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  room: {
    flexBasis: CARD.height,
    flexShrink: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
  },
  side: { position: 'absolute', top: 0, left: 0 },
  hint: { flexDirection: 'row', alignItems: 'center', gap: 7, marginTop: 20 },
})
