import type { TextStyle } from 'react-native'
import { BaseText, type BaseTextProps } from '@/ui/platform/BaseText'

/** From the first letter of the Korean alphabet to its last syllable. */
const KOREAN = /[\u3131-\uD7A3]/

/** A card mixes fonts text by text, all of them `cardFonts`. */
export function getFontFamilyStyle(text: string, isBold = false): TextStyle {
  const family = KOREAN.test(text) ? 'NotoSansKR' : 'Roboto'
  return { fontFamily: `${family}-${isBold ? 'Bold' : 'Regular'}` }
}

type Props = Omit<BaseTextProps, 'children'> & {
  text: string
  size: number
  lineHeight: number
  color: string
  isBold?: boolean
}

/** A text on the card, in the same size on every phone. */
export const CardText = ({ text, size, lineHeight, color, isBold, style, ...props }: Props) => (
  <BaseText
    {...props}
    style={[getFontFamilyStyle(text, isBold), { fontSize: size, lineHeight, color }, style]}
  >
    {text}
  </BaseText>
)
