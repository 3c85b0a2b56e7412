/*
 * Shows a titled explanation in a bubble with a close button, for as long as the shared progress
 * is not 0. The caller owns the progress and the target's place; BubbleFrame measures the bubble
 * and writes its size, and from these placeExplanation works out where bubble and pointer go.
 * Closing only calls handleDismiss, and the bubble leaves when the caller brings the progress back
 * to 0.
 */
import { StyleSheet, useWindowDimensions } from 'react-native'
import { useDerivedValue } from 'react-native-reanimated'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { CloseButton } from '../platform/CloseButton'
import { useLayout } from '../shared/geometry'
import { Text } from '../Text/Text'
import { BubbleFrame, useIsShown, type BubbleProps } from './BubbleFrame'
import { placeExplanation } from './placement'

type Props = BubbleProps & { isAlwaysTop?: boolean }

/** An explanation that shows itself beside its target and is closed by a button. */
export function ZelToolTipAuto(props: Props) {
  // The inner component is mounted only while there is something to see, so a hidden tooltip
  // measures and places nothing. It stays through the fade-out, since the progress reaches 0 only
  // at its end.
  return useIsShown(props.progress) && <Explanation {...props} />
}

function Explanation({
  progress,
  absoluteCoordinate,
  targetLayout,
  handleDismiss,
  title,
  content,
  isAlwaysTop = false,
}: Props) {
  const { width, height } = useWindowDimensions()
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const { Blue, Blue_Shade, White } = theme.colors

  const size = useLayout()
  // Worked out again when the target moves or the bubble's size arrives, without a render of this
  // component.
  const placement = useDerivedValue(() => {
    const target = { coordinate: absoluteCoordinate.get(), layout: targetLayout.get() }
    return placeExplanation(target, size.get(), { width, height }, isAlwaysTop)
  })
  return (
    <BubbleFrame
      progress={progress}
      size={size}
      placement={placement}
      pointer={{ fillColor: Blue, borderColor: Blue_Shade, springsUp: false }}
      style={styles.bubble}
    >
      {title ? <Text color="White">{title}</Text> : null}
      <Text color="White">{content}</Text>
      <CloseButton size={10} color={White} onPress={handleDismiss} style={styles.close} />
    </BubbleFrame>
  )
}

/**
 * The bubble is 320 wide unless the maxWidth that BubbleFrame adds is smaller. The close button
 * lies over the bubble and takes no room in the layout, so the padding on the right keeps the text
 * from running under it.
 */
const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    bubble: {
      width: 320,
      padding: spacing.spacing_15,
      paddingRight: spacing.spacing_30,
      borderWidth: 1,
      borderRadius: rounded.radius_05,
      borderColor: colors.Blue_Shade,
      backgroundColor: colors.Blue,
    },
    close: { position: 'absolute', top: spacing.spacing_15, right: spacing.spacing_15 },
  })
