/*
 * Shows the day's report as a card with a button that opens the full report in a bottom sheet, and
 * under it a line about a streak if there is one. The card is drawn from the report handed in, put
 * into words by reportTexts in the user's currency. The streak comes from elsewhere: it reads the
 * daily earnings of the signed-in user by itself, so it can appear later than the card or not at
 * all.
 */
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { numberOf } from '@/core/display/decimals'
import { useSignedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { useCacheUserDailyEarning } from '@/features/copy/shared/queries/earnings'
import type { DailyReportRecord } from '@/features/notifications/api/dailyReport'
import { DailyReportModal } from '@/features/notifications/shared/report/DailyReportModal'
import { reportTexts } from '@/features/notifications/shared/report/reportTexts'
import { getMessage } from '@/i18n/getMessage'
import { Card } from '@/ui/Card/Card'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

/** Today's report in brief. */
export function AccountDailyReport({ report }: { report: DailyReportRecord }) {
  const { colors } = useAppTheme()
  const { currency } = useCurrency()
  const sheet = useBottomSheetModal<string>()
  // Worked out on each render, so the words follow a change of currency. The emoji found here
  // stands in when the report brings none, or an empty one.
  const texts = reportTexts(report, currency)

  const open = () => {
    sendEvent('account__dailyReport__pressed')
    sheet.open('')
  }
  return (
    <>
      <Card style={[styles.card, { backgroundColor: colors.Blue_Tint01 }]}>
        <Text style={styles.emoji}>{report.emoji || texts.emoji}</Text>
        <View style={styles.texts}>
          <Text font="caption2" color="Gray02">
            {texts.asOf}
          </Text>
          <TagStyleText font="bodySmall" color="Gray01">
            {texts.title}
          </TagStyleText>
        </View>
        <ZelButton
          type="fill"
          heightSize="small"
          widthSize="content"
          text={getMessage('Account.dailyReport.btn')}
          onPress={open}
        />
      </Card>
      <Streak />
      <DailyReportModal sheet={sheet} />
    </>
  )
}

/**
 * Both how many days are looked at and how many there must be: with two days of earnings no streak
 * is claimed.
 */
const DAYS_IN_A_ROW = 3

/** What three good days, or three bad ones, suggest. */
function Streak() {
  // Until the earnings are there the empty list stands in for them, which is too short for a
  // streak and so draws nothing.
  const { earnings = [] } = useCacheUserDailyEarning(useSignedInId())
  // Takes the front of the list, so it counts on the newest day coming first. The earnings become
  // numbers here, before they are compared with zero.
  const latest = earnings.slice(0, DAYS_IN_A_ROW).map(({ earning }) => numberOf(earning))
  if (latest.length < DAYS_IN_A_ROW) return null
  // Strictly above zero: 4, 1 and 2 make a rise, while 4, 0 and 2 make neither a rise nor a fall.
  const isRise = latest.every(earning => earning > 0)
  // Not being a rise doesn't yet mean a fall. Mixed days such as 4, -1 and 2 leave here, so below
  // this line a false isRise stands for three losses.
  if (!isRise && !latest.every(earning => earning < 0)) return null
  return (
    <TagStyleText font="bodySmall" color="Gray02" style={styles.streak}>
      {getMessage(`Account.dailyreport.seq.${isRise ? 'plus' : 'minus'}`)}
    </TagStyleText>
  )
}

/**
 * The texts take the width that emoji and button leave, and wrap there instead of pushing the
 * button out.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  // As wide as the sign of an alert: the texts of both cards begin in line.
  emoji: { width: 28, textAlign: 'center', fontSize: 22, lineHeight: 28 },
  texts: { flex: 1, gap: spacing.spacing_03 },
  streak: { textAlign: 'center' },
})
