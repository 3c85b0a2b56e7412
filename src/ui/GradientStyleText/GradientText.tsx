import MaskedView from '@react-native-masked-view/masked-view'
import type { TextProps } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { BaseText } from '../platform/BaseText'
import { HorizontalGradient } from '../shared/HorizontalGradient'

export type GradientTextProps = TextProps & { colors: readonly [string, string, ...string[]] }

/** A text filled with a gradient from its left to its right edge. */
export function GradientText({ colors, style, ...props }: GradientTextProps) {
  const { Black } = useAppTheme().colors
  return (
    <MaskedView
      style={{ marginBottom: -4 }}
      androidRenderingMode="software"
      maskElement={<BaseText {...props} style={[style, { color: Black }]} />}
    >
      <HorizontalGradient colors={colors}>
        {/* Gives the gradient the size of the text. */}
        <BaseText {...props} style={[style, { opacity: 0 }]} aria-hidden />
      </HorizontalGradient>
    </MaskedView>
  )
}
