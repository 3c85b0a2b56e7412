import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { getSymbolUrl } from '@/core/images/addresses'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { Picture } from '@/ui/platform/Picture'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import type { Country } from '../api/countries'

/** What a country is picked for. */
export enum Mode {
  SelectFlag,
  SelectDialCode,
}

type Props = Country & { selectMode: Mode; onPress: (code: string) => void }

/** A country in a long list: only its own change draws it anew. */
export const CountryItem = memo(function CountryItem({
  name,
  code,
  calling_code,
  url,
  selectMode,
  onPress,
}: Props) {
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  return (
    <Pressable
      focusInside
      underlayColor={theme.colors.Gray07}
      onPress={() => onPress(code)}
      style={styles.row}
    >
      <Picture source={getSymbolUrl(url)} contentFit="cover" style={styles.flag} />
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {selectMode === Mode.SelectDialCode && <Text weight="bold">{calling_code}</Text>}
    </Pressable>
  )
})

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing_15,
      height: 50,
      paddingHorizontal: spacing.spacing_15,
      borderRadius: rounded.radius_05,
      backgroundColor: colors.Container,
    },
    flag: {
      width: 30,
      height: 30,
      borderWidth: 1,
      borderColor: colors.Gray07,
      borderRadius: rounded.radius_03,
    },
    name: { flex: 1 },
  })
