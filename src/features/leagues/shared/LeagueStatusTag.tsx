import { StyleSheet, View } from 'react-native'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { ZelTextBadge } from '@/ui/ZelTextBadge/ZelTextBadge'
import { getTagBackgroundColor, getTagBorderColor, getTagTextColor } from './leagueTagStyles'
import type { LeagueStatus } from './leagueTime'

/** Whether a league is on. */
export function LeagueStatusTag({ status }: { status: LeagueStatus }) {
  const styles = useThemeStyleSheet(createStyles)
  return (
    <ZelTextBadge
      text={getMessage(`Common.text.badge.${status}`)}
      leftIcon={status === 'live' && <View style={styles.dot} />}
      containerStyle={[styles.tag, getTagBackgroundColor(status), getTagBorderColor(status)]}
      textStyle={[styles.text, getTagTextColor(status)]}
    />
  )
}

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    tag: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing_03,
      borderRadius: rounded.radius_10,
      borderColor: '#C8CACD',
    },
    text: typography.badge2,
    dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colors.White },
  })
