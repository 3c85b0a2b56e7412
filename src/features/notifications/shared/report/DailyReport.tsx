import { useState, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import appLogo from '@/assets/image/app_logo.png'
import { APP_MAX_WIDTH } from '@/core/config/constants'
import { useCurrency } from '@/core/display/currencies'
import { numberOf } from '@/core/display/decimals'
import { displayBalance } from '@/core/display/money'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'
import { CaptureArea, type CaptureHandle } from '@/ui/platform/CaptureArea'
import { Picture } from '@/ui/platform/Picture'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import type { DailyReportRecord } from '../../api/dailyReport'
import { reportTexts } from './reportTexts'

type Props = {
  report: DailyReportRecord
  /** Makes a picture of it. */
  ref?: Ref<CaptureHandle>
  /** Each time that the title has been laid out: it may become smaller once. */
  onTitleLayout?: () => void
}

/** A daily report, as it is read and shared. */
export function DailyReport({ report, ref = null, onTitleLayout }: Props) {
  const { colors } = useAppTheme()
  const { currency } = useCurrency()
  const [isLong, setIsLong] = useState(false)
  const texts = reportTexts(report, currency)
  return (
    <CaptureArea ref={ref} style={[styles.card, { backgroundColor: colors.BottomSheet }]}>
      <Text style={styles.emoji}>{texts.emoji}</Text>
      <Text font="caption1" color="Gray02" style={styles.centred}>
        {texts.asOf}
      </Text>
      <TagStyleText
        font={isLong ? 'headline' : 'display2'}
        color="Gray01"
        style={styles.centred}
        onTextLayout={({ nativeEvent: { lines } }) => {
          if (lines.length > 2) setIsLong(true)
          onTitleLayout?.()
        }}
      >
        {texts.title}
      </TagStyleText>
      <Text font="bodySmall" color="Gray02" style={styles.centred}>
        {texts.tip}
      </Text>
      <View style={[styles.figures, { backgroundColor: colors.Gray08 }]}>
        <LabelValueRow
          label={getMessage('Rank.DailyReport.totalvalue.title')}
          value={texts.balance}
        />
        <LabelValueRow
          label={getMessage('Rank.DailyReport.pnl.title')}
          value={
            <Text font="bodyMedium2_Bold" color={texts.earningColor} style={styles.earning}>
              {texts.earning}
            </Text>
          }
        />
        {numberOf(report.deposits) !== 0 && (
          <LabelValueRow
            label={getMessage('Rank.DailyReport.deposit.title')}
            value={displayBalance(currency, report.deposits)}
          />
        )}
        {numberOf(report.withdraws) !== 0 && (
          <LabelValueRow
            label={getMessage('Rank.DailyReport.withdraw.title')}
            value={displayBalance(currency, report.withdraws)}
          />
        )}
      </View>
      <View style={styles.brand}>
        <Picture source={appLogo} style={styles.logo} />
        <Text font="bodyTitle">Quillorn</Text>
      </View>
    </CaptureArea>
  )
}

const styles = StyleSheet.create({
  card: {
    width: APP_MAX_WIDTH,
    maxWidth: '100%',
    alignSelf: 'center',
    gap: spacing.spacing_10,
    padding: spacing.spacing_20,
  },
  emoji: { fontSize: 48, lineHeight: 60, textAlign: 'center' },
  centred: { textAlign: 'center' },
  figures: {
    gap: spacing.spacing_10,
    marginTop: spacing.spacing_10,
    padding: spacing.spacing_15,
    borderRadius: rounded.radius_10,
  },
  earning: { flexShrink: 1, textAlign: 'right' },
  brand: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing_05,
    paddingTop: spacing.spacing_10,
  },
  logo: { width: 26, height: 26 },
})
