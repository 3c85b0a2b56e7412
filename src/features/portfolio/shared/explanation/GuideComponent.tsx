/*
 * Renders an info icon whose press reports an event and writes its kind to the shared cell, which
 * is what makes the explanation sheet open. The icon needs no handle on the sheet and can stand
 * anywhere in the app.
 */
import { memo } from 'react'
import type { ColorValue, StyleProp, ViewStyle } from 'react-native'
import { cellStore } from '@/core/state/cells'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { explainModalKind, type Kind } from './explainModalKind'

type Props = {
  kind?: Kind
  size?: number
  fill?: ColorValue
  /**
   * An object written inline by the caller is new on each render, and then memo cannot skip this
   * component.
   */
  containerStyle?: StyleProp<ViewStyle>
}

/** An information icon that opens the explanation of what it stands beside. */
export const GuideComponent = memo(function GuideComponent({
  kind,
  size = 16,
  fill,
  containerStyle,
}: Props) {
  const { colors } = useAppTheme()
  const explain = () => {
    sendEvent('common__guide', { kind })
    // Without a kind the press is still reported, but no sheet opens.
    if (kind) cellStore.set(explainModalKind, kind)
  }
  return (
    <Pressable
      aria-label={getMessage('Spoken.explanation')}
      hitSlop={8}
      activeOpacity={0.5}
      onPress={explain}
      style={containerStyle}
    >
      <Icon name="info" size={size} color={fill ?? colors.Gray01} />
    </Pressable>
  )
})
