/*
 * Draws the pressable flag and calling code that the phone screen passes to its number field as an
 * icon; which region it is and what a press opens are decided by that screen.
 */
import { StyleSheet, View } from 'react-native'
import { getSymbolUrl } from '@/core/images/addresses'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import type { Country } from '@/features/people/api/countries'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Picture } from '@/ui/platform/Picture'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'

/**
 * Without a `region` a globe stands in for the flag and no code is shown, even if `isCodeVisible`
 * is true. The phone screen sets that flag once something is typed.
 */
type Props = { region?: Country; isCodeVisible: boolean; onPress: () => void }

/** The region of a phone number, inside the field at its start. */
export function RegionButton({ region, isCodeVisible, onPress }: Props) {
  const styles = useThemeStyleSheet(createStyles)
  // `hitSlop` lets a touch up to 10 points outside the small button count as a press.
  return (
    <Pressable
      aria-label={getMessage('Spoken.callingCode', { code: region?.calling_code })}
      hitSlop={10}
      activeOpacity={0.6}
      onPress={onPress}
      style={styles.button}
    >
      {region ? (
        <Picture source={getSymbolUrl(region.url)} contentFit="cover" style={styles.flag} />
      ) : (
        <View style={styles.noFlag}>
          <Icon name="globe" size={20} />
        </View>
      )}
      {region && isCodeVisible && <Text font="bodyMedium1">{region.calling_code}</Text>}
    </Pressable>
  )
}

/**
 * `flag` and `noFlag` are both 24 by 24, so the number beside them doesn't move when a region
 * takes the place of the globe.
 */
const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    button: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
    flag: {
      width: 24,
      height: 24,
      borderWidth: 1,
      borderColor: colors.Gray06,
      borderRadius: rounded.radius_full,
    },
    noFlag: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  })
