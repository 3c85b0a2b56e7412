import { useState } from 'react'
import { useWindowDimensions, type TextLayoutEvent } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { BaseText } from '@/ui/platform/BaseText'
import { Text } from '@/ui/Text/Text'

/** What the link to the whole text takes of the second line. */
const LINK_ROOM = 130
const LETTERS_FOR_LINK = 10

/** Two lines of a text, with room for the link at their end if the second one leaves none. */
function shorten(twoLines: string, hasRoom: boolean) {
  const text = twoLines.trimEnd()
  // Letter by letter, since an emoji must not be cut in two.
  return `${hasRoom ? text : [...text].slice(0, -LETTERS_FOR_LINK).join('')}...`
}

type Preview = { status: string; width: number; text: string }

/** The status message, as far as it fits in two lines. */
export function StatusPreview({ status, onViewAll }: { status: string; onViewAll: () => void }) {
  const { colors, typography } = useAppTheme()
  const { width } = useWindowDimensions()
  const [preview, setPreview] = useState<Preview>()
  const style = [typography.bodySmall, { color: colors.Gray02, textAlign: 'center' as const }]

  const measure = ({ nativeEvent: { lines } }: TextLayoutEvent) => {
    const [first, second, third] = lines
    if (!first || !second || !third) return
    const room = width - 2 * spacing.spacing_20 - second.width
    setPreview({ status, width, text: shorten(first.text + second.text, room > LINK_ROOM) })
  }

  if (preview?.status !== status || preview.width !== width) {
    return (
      // The third line only tells that there is more.
      <Text numberOfLines={3} onTextLayout={measure} style={style}>
        {status}
      </Text>
    )
  }
  return (
    <Text style={style}>
      {preview.text}{' '}
      <BaseText
        suppressHighlighting
        onPress={onViewAll}
        style={{ color: colors.Primary_Shade, textDecorationLine: 'underline' }}
      >
        {getMessage('AccountSettings.header.viewAll')}
      </BaseText>
    </Text>
  )
}
