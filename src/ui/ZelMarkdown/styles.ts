/*
 * Names the elements of markdown that can be styled and builds the set they are drawn with.
 * stylesFor lays one of two sets over the base styles: the caller's if there is one, else the
 * theme's. Every entry is optional, so code that reads a style has to cope with undefined.
 */
import type { TextStyle, ViewStyle } from 'react-native'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { boldWeight } from '@/core/theme/typography'

type TextElement =
  | 'body'
  | 'heading1'
  | 'heading2'
  | 'heading3'
  | 'heading4'
  | 'heading5'
  | 'heading6'
  | 'ordered_list'
  | 'bullet_list'
  | 'strong'
  | 'em'
  | 's'
  | 'link'
  | 'code_inline'
  | 'code_block'
  | 'caption'
/**
 * A block of code is split over two entries: code_box has its ground and padding, code_block its
 * letters.
 */
type BoxElement =
  'list_item' | 'ordered_list_content' | 'bullet_list_content' | 'blockquote' | 'code_box' | 'image'

/** How markdown is drawn, element by element. A text has the styles of all elements that it is in. */
export type MarkdownStyles = Partial<Record<TextElement, TextStyle> & Record<BoxElement, ViewStyle>>

const CODE: TextStyle = { fontFamily: 'monospace', fontSize: 13 }

/** What holds under any set of styles. */
const baseStyles = ({ colors, typography }: AppTheme): MarkdownStyles => {
  const text = { ...typography.bodyMedium1, color: colors.Gray01 }
  const bold = { ...typography.bodyMedium1_Bold, color: colors.Gray01 }
  // The headings 1 to 3, both lists, image and caption have no entry here, so custom styles that
  // leave them out leave them undefined.
  return {
    body: text,
    heading4: bold,
    heading5: bold,
    heading6: bold,
    strong: { fontWeight: boldWeight },
    em: { fontStyle: 'italic' },
    s: { textDecorationLine: 'line-through' },
    link: { color: colors.Blue_Shade, textDecorationLine: 'underline' },
    code_inline: { ...CODE, backgroundColor: colors.Gray07 },
    code_block: CODE,
    code_box: {
      padding: spacing.spacing_10,
      borderRadius: rounded.radius_05,
      backgroundColor: colors.Gray08,
    },
    list_item: { flexDirection: 'row' },
    ordered_list_content: { flex: 1, gap: spacing.spacing_05 },
    bullet_list_content: { flex: 1, gap: spacing.spacing_05 },
    blockquote: {
      paddingTop: spacing.spacing_10,
      paddingLeft: spacing.spacing_10,
      borderLeftWidth: 3,
      borderLeftColor: colors.Gray06,
    },
  }
}

/**
 * Its strong replaces the base entry, which sets only a weight, with a whole font and a color.
 */
const themeStyles = ({ colors, typography }: AppTheme): MarkdownStyles => {
  const text = { ...typography.bodyMedium1, color: colors.Gray01 }
  return {
    body: text,
    heading1: { ...typography.display3, color: colors.Gray01 },
    heading2: { ...typography.headline, color: colors.Gray01 },
    heading3: { ...typography.bodyTitle, color: colors.Gray01 },
    ordered_list: text,
    bullet_list: text,
    strong: { ...typography.bodyMedium1_Bold, color: colors.Gray01 },
    image: { marginBottom: spacing.spacing_20 },
    caption: { ...typography.bodySmall, color: colors.Gray03, marginTop: spacing.spacing_05 },
  }
}

/**
 * A later key replaces an earlier one whole, without merging properties: customStyles of { strong:
 * { color: 'red' } } lose the base's fontWeight. An empty object still keeps the theme's set out,
 * since ?? falls back only on null and undefined.
 */
export const stylesFor = (theme: AppTheme, customStyles?: MarkdownStyles): MarkdownStyles => ({
  ...baseStyles(theme),
  ...(customStyles ?? themeStyles(theme)),
})
