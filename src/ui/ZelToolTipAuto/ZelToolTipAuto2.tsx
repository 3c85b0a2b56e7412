/*
 * Shows a short text in a bright label for as long as the shared progress is not 0. It takes the
 * same path as the explanation, with BubbleFrame measuring and moving it, but is placed by
 * placeLabel, bobs, and has no way to be closed by itself: handleDismiss arrives with the props
 * and is left unused, so the caller has to end it.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useDerivedValue } from 'react-native-reanimated'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon } from '../Icon/Icon'
import { useLayout } from '../shared/geometry'
import { Text } from '../Text/Text'
import { BubbleFrame, useIsShown, type BubbleProps } from './BubbleFrame'
import { placeLabel } from './placement'

/**
 * Shared by the label, its pointer and the star, so that the pointer looks like one piece with the
 * label.
 */
const BRIGHT = '#A0FF5A'

type Props = BubbleProps & {
  /** Shows the mark of the league points before the text. */
  isLP?: boolean
  /**
   * Left out or undefined, it becomes 90, so a wrapper can pass its own optional value straight
   * on.
   */
  minWidth?: number
  isAlwaysTop?: boolean
}

/** A small bright label that shows itself beside its target and bobs towards it. */
export function ZelToolTipAuto2(props: Props) {
  // Mounts the label, and with it the bobbing, only while the progress is away from 0.
  return useIsShown(props.progress) && <Label {...props} />
}

function Label({
  progress,
  absoluteCoordinate,
  targetLayout,
  content,
  isLP = false,
  minWidth = 90,
  isAlwaysTop = false,
}: Props) {
  const { width, height } = useWindowDimensions()
  const { cardHor, colors } = useAppTheme()

  const size = useLayout()
  // Follows the target and the measured size. A label 90 wide on a target 24 wide hangs over by
  // (90 - 24) / 2 = 33 on each side, so with room it moves 33 to the left of the target's edge.
  const placement = useDerivedValue(() => {
    const target = { coordinate: absoluteCoordinate.get(), layout: targetLayout.get() }
    return placeLabel(target, size.get(), { width, height }, isAlwaysTop)
  })
  return (
    <BubbleFrame
      bobs
      progress={progress}
      size={size}
      placement={placement}
      pointer={{ fillColor: BRIGHT, springsUp: true }}
      style={[styles.bubble, { minWidth }]}
    >
      <View style={[cardHor, styles.content]}>
        {isLP && (
          <View style={[styles.mark, { backgroundColor: colors.Black }]}>
            <Icon name="star" filled size={10} color={BRIGHT} />
          </View>
        )}
        <Text font="caption3" color="Black" style={styles.text}>
          {content}
        </Text>
      </View>
    </BubbleFrame>
  )
}

/**
 * The mark is a circle, its radius of 7 being half of its 14, and the star of 10 leaves 2 free on
 * each side.
 */
const styles = StyleSheet.create({
  bubble: {
    paddingVertical: spacing.spacing_05,
    paddingHorizontal: spacing.spacing_07,
    borderRadius: rounded.radius_05,
    backgroundColor: BRIGHT,
    boxShadow: '0 1px 3px #00000033',
    // There is nothing to press on it, and it may cover what there is.
    pointerEvents: 'none',
  },
  content: { gap: 4, justifyContent: 'center' },
  mark: {
    width: 14,
    height: 14,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontWeight: '700', textAlign: 'center' },
})
