import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { CloseButton } from '../platform/CloseButton'
import type { Area } from '../shared/geometry'
import { TagStyleText } from '../TagStyleText/TagStyleText'
import { Text } from '../Text/Text'
import { placeBubble, widestBubble } from './placeBubble'
import { TRIANGLE, TriangleSVG } from './TriangleSVG'

const WIDTH = 320
const BORDER = 1

export type CloseAction = 'touch_closeButton' | 'touch_background' | 'touch_hardwareBackButton'

type Props = {
  /** The element that the bubble explains, in the window. */
  area: Area
  title?: string
  content: string
  style?: StyleProp<ViewStyle>
  onClose: (action: CloseAction) => void
  onGone?: () => void
}

/** The bubble on a layer of its own, which closes it at the first touch. */
export function TooltipBubble({ area, title, content, style, onClose, onGone }: Props) {
  const window = useWindowDimensions()
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const [height, setHeight] = useState(0)

  const gone = useEffectEvent(() => onGone?.())
  useEffect(() => () => gone(), [])

  const maxWidth = widestBubble(window.width)
  const { x, y } = placeBubble(area, window, Math.min(WIDTH, maxWidth))
  const isAbove = area.y > y
  const pointerLeft = area.x - x + area.width / 2 - TRIANGLE.width / 2 - BORDER
  return (
    <>
      <View
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponder={() => true}
        onResponderGrant={() => onClose('touch_background')}
        // A browser presses what lies under the finger when it lifts: by then, the screen below.
        onTouchEnd={event => event.preventDefault()}
      />
      <View style={[styles.place, { left: x }, isAbove ? { height: y } : { top: y }]}>
        <View
          style={[styles.bubble, style, { maxWidth }]}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        >
          {title ? <Text style={styles.title}>{title}</Text> : null}
          <TagStyleText font="bodyMedium2" color="Gray01">
            {content}
          </TagStyleText>
          <CloseButton
            size={10}
            onPress={() => onClose('touch_closeButton')}
            style={styles.close}
          />
          <View
            style={[
              styles.pointer,
              { left: pointerLeft },
              isAbove
                ? { top: height - 2 * BORDER, transform: [{ rotate: '180deg' }] }
                : { top: -TRIANGLE.height },
            ]}
          >
            <TriangleSVG
              fillColor={styles.bubble.backgroundColor}
              borderColor={theme.colors.Gray06}
            />
          </View>
        </View>
      </View>
    </>
  )
}

const createStyles = ({ colors, isDark }: AppTheme) =>
  StyleSheet.create({
    place: { position: 'absolute', justifyContent: 'flex-end', pointerEvents: 'box-none' },
    bubble: {
      width: WIDTH,
      gap: spacing.spacing_10,
      paddingVertical: 15,
      paddingLeft: 15,
      paddingRight: 30,
      borderWidth: BORDER,
      borderRadius: rounded.radius_05,
      borderColor: colors.Gray06,
      backgroundColor: isDark ? colors.Gray09 : colors.Background,
    },
    title: { fontWeight: '700' },
    close: { position: 'absolute', top: spacing.spacing_15, right: spacing.spacing_15 },
    pointer: { position: 'absolute' },
  })
