import { StyleSheet, View } from 'react-native'
import { displayPercent } from '@/core/display/numbers'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'

type Props = {
  day?: number
  month?: number
  allTime?: number
  /** Without an exchange that has been read a score of 0 is none. */
  isTrading: boolean
}

/** What somebody has gained, in percent. */
export function Scores({ day, month, allTime, isTrading }: Props) {
  const unknown = isTrading ? 0 : undefined
  return (
    <View style={styles.scores}>
      <Score
        title={getMessage('Profile.ProfileHeaderContainer.score.24hour.title')}
        score={day || unknown}
      />
      <Score
        title={getMessage('Profile.ProfileHeaderContainer.score.30days.title')}
        score={month || unknown}
      />
      <Score
        title={getMessage('Profile.ProfileHeaderContainer.score.allTime.title')}
        score={allTime || unknown}
      />
    </View>
  )
}

function Score({ title, score }: { title: string; score?: number }) {
  const theme = useAppTheme()
  return (
    <View screenReaderFocusable style={styles.score}>
      <Text font="caption1" color="Gray02" numberOfLines={1}>
        {title}
      </Text>
      <Text
        font="bodyTitle"
        numberOfLines={1}
        adjustsFontSizeToFit
        style={{ color: getPriceUpDownColorMode(theme, score) }}
      >
        {score === undefined ? '-' : `${displayPercent(score)}%`}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  scores: { flex: 1, flexDirection: 'row', gap: spacing.spacing_05 },
  score: { flex: 1, alignItems: 'center', gap: spacing.spacing_05 },
})
