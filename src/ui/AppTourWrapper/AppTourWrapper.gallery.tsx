/*
 * Lets the registration of tour elements be watched and driven by hand. Two wrapped elements, one
 * of them in a scrolling form, write their places to `guideNodes` and their handlers to
 * `guideActions`, and `Registered` prints the nodes as they change. The form's offset reaches its
 * wrapper through a shared value, so the printed y follows the scrolling. The buttons turn the
 * tour on, ask whether to leave it, and call the registered next handlers.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { GuideId } from '@/core/state/appTour'
import { cellStore, guideActions, guideNodes, isVisibleGuide } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import type { Coordinate } from '../shared/geometry'
import { Text } from '../Text/Text'
import { ZelButton } from '../ZelButton/ZelButton'
import { AppTourWrapper } from './AppTourWrapper'
import { useAppTour } from './useAppTour'

/** What a tour would know of the elements below. */
function Registered() {
  // The cell holds a shared value, whose changes cause no render by themselves; the reaction below
  // carries them over into React state.
  const nodes = useCell(guideNodes)
  const [lines, setLines] = useState<string[]>([])
  useAnimatedReaction(
    () =>
      nodes.get().map(({ id, maskType, target: { x, y, width, height } }) => {
        // Rounding keeps tiny moves out of the text: an x of 12.3 and one of 12.4 both give 12, so
        // the line stays equal and no render follows.
        const numbers = [x, y, width, height].map(value => Math.round(value))
        return `${id} ${maskType} ${numbers.join(' ')}`
      }),
    (next, last) => {
      // Compared as text, because `map` makes a new array on each run. The reaction runs on the UI
      // thread, while a React setter has to be called on the RN thread, hence `scheduleOnRN`.
      if (next.join() !== last?.join()) scheduleOnRN(setLines, next)
    },
  )
  // The line can be its own key: it begins with the id, and `addNode` replaces a node with a known
  // id instead of adding a second one.
  return lines.map(line => <Text key={line}>{line}</Text>)
}

export function Gallery() {
  const { colors } = useAppTheme()
  const { showAlert } = useAppTour()
  const isTourOn = useCell(isVisibleGuide)
  // Only the round element passes an `onNextPress`; the entry of the one in the form has none,
  // which is why the Next button calls it optionally.
  const actions = useCell(guideActions)
  const scrollTo = useSharedValue<Coordinate>({ x: 0, y: 0 })
  // The wrapper takes this offset out of the measured place and subtracts the new one later:
  // measured at y 300 with an offset of 50, the element stands at 350 in its form, and at an
  // offset of 80 it is registered at 270 without another measurement.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollTo.set(contentOffset))
  const box = [styles.box, { backgroundColor: colors.Gray08 }]
  return (
    <>
      <Look name="registered: id, mask, x, y, width, height">
        <View style={styles.lines}>
          <Registered />
        </View>
      </Look>
      <Look name="a round one">
        <AppTourWrapper
          id={GuideId.TimelineWrite}
          maskType="circle"
          onPreviousPress={logged('onPreviousPress')}
          onNextPress={logged('onNextPress')}
        >
          <View style={[box, styles.round]}>
            <Text>Write</Text>
          </View>
        </AppTourWrapper>
      </Look>
      <Look name="in a scrolling form">
        <Animated.ScrollView
          onScroll={onScroll}
          scrollEventThrottle={16}
          style={[styles.form, { borderColor: colors.Gray06 }]}
          testID="form"
          tabIndex={0}
        >
          <View style={styles.space} />
          <AppTourWrapper id={GuideId.ApiRegisterGuideInput} scrollTo={scrollTo}>
            <View style={box}>
              <Text>Public key, private key</Text>
            </View>
          </AppTourWrapper>
          <View style={styles.space} />
        </Animated.ScrollView>
      </Look>
      <Look name={`the tour is ${isTourOn ? 'on' : 'off'}`}>
        <View style={styles.buttons}>
          <ZelButton
            type="border"
            heightSize="small"
            widthSize="full"
            text="Start"
            onPress={() => cellStore.set(isVisibleGuide, true)}
          />
          <ZelButton
            type="border"
            heightSize="small"
            widthSize="full"
            text="Leave it"
            onPress={showAlert}
          />
          <ZelButton
            type="border"
            heightSize="small"
            widthSize="full"
            text="Next"
            onPress={() => actions.forEach(({ onNextPress }) => onNextPress?.())}
          />
        </View>
      </Look>
    </>
  )
}

/**
 * Two spaces of 140 around the element make the content higher than the form's 160, so there is
 * something to scroll.
 */
const styles = StyleSheet.create({
  lines: { minHeight: 40 },
  box: { padding: 15, borderRadius: 5, alignItems: 'center' },
  round: { width: 70, height: 70, borderRadius: 35, justifyContent: 'center' },
  form: { height: 160, borderWidth: 1, borderRadius: 5 },
  space: { height: 140 },
  buttons: { flexDirection: 'row', gap: 8 },
})
