import { StyleSheet } from 'react-native'
import { getSymbolUrl } from '@/core/images/addresses'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Picture } from '@/ui/platform/Picture'

/** The first flag of a profile; nothing for a profile without. */
export function RoundFlag({ flags, size }: { flags?: readonly string[]; size: number }) {
  const { colors } = useAppTheme()
  const source = getSymbolUrl(flags?.[0])
  if (!source) return null
  return (
    <Picture
      source={source}
      contentFit="cover"
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        // A white flag would be lost on the page.
        borderWidth: StyleSheet.hairlineWidth,
        borderColor: colors.Gray05,
      }}
    />
  )
}
