import type { TextStyle } from 'react-native'
import { BaseText } from '../platform/BaseText'
import type { GradientTextProps } from './GradientText'

/** A browser can paint a background through the letters itself. */
export const GradientText = ({ colors, style, ...props }: GradientTextProps) => (
  <BaseText
    {...props}
    style={[
      style,
      {
        display: 'inline-block',
        marginBottom: -4,
        color: 'transparent',
        backgroundImage: `linear-gradient(to right, ${colors.join()})`,
        backgroundClip: 'text',
      } as object as TextStyle,
    ]}
  />
)
