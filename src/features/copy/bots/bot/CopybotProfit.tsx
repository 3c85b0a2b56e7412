import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import { sendEvent } from '@/core/telemetry/events'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { BotStatus } from '../api/copyBots'
import { useQueryGetCopier } from '../queries/copyBot'
import { LossRecoveryModal } from './LossRecoveryModal'

/** What the bot is worth and has earned, and whether earlier losses are made good first. */
export function CopybotProfit({ copyBotId }: { copyBotId: string }) {
  const { colors } = useAppTheme()
  const { currency } = useCurrency()
  const { data: bot = {} } = useQueryGetCopier(copyBotId)
  const lossSheet = useBottomSheetModal()
  const { end_balance, earning, profit_rate } = bot.summary ?? {}
  const lostAmount = bot.owed_earning ?? 0
  const openLoss = () => {
    sendEvent('copyTrading_detail__open_LossRecovery_modal(running)')
    lossSheet.open()
  }
  return (
    <View style={styles.block}>
      <Text color="Gray02">{getMessage('Copybot.Copybot.header.current.balance')}</Text>
      <Text font="display1" numberOfLines={1} adjustsFontSizeToFit style={styles.balance}>
        {end_balance === undefined ? '-' : displayBalance(currency, end_balance)}
      </Text>
      <Earned
        label={getMessage('Copybot.Copybot.header.total.earnings')}
        earning={earning}
        rate={profit_rate}
      />
      <Earned
        label={getMessage('Copybot.Copybot.header.today.earnings')}
        earning={bot.last_24_h_earning}
        rate={bot.last_24_h_profit}
      />
      {bot.status === BotStatus.running && lostAmount > 0 && (
        <Pressable hitSlop={10} activeOpacity={0.6} onPress={openLoss} style={styles.loss}>
          <Text font="bodyMedium2_Bold" color="Blue_Shade">
            {getMessage('Copybot.Copybot.loss.policy.applied')}
          </Text>
          <Icon name="info" size={12} color={colors.Blue_Shade} />
        </Pressable>
      )}
      <LossRecoveryModal sheet={lossSheet} lostAmount={lostAmount} />
    </View>
  )
}

type EarnedProps = { label: string; earning?: number; rate?: number }

function Earned({ label, earning, rate }: EarnedProps) {
  const theme = useAppTheme()
  const { currency } = useCurrency()
  const earned = earning === undefined ? '-' : displayBalance(currency, earning)
  const colorOf = (figure: number | string) => ({ color: getPriceUpDownColorMode(theme, figure) })
  return (
    <View style={styles.earned}>
      <Text color="Gray02">{label}</Text>
      <Text font="bodyMedium2_Bold" style={[styles.figure, colorOf(earned)]}>
        {earned}
      </Text>
      {rate !== undefined && (
        <Text style={[styles.figure, colorOf(rate)]}>{displayPercent(rate)}%</Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: spacing.spacing_05 },
  balance: { maxWidth: '100%' },
  earned: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: spacing.spacing_05,
  },
  figure: { fontVariant: ['tabular-nums'] },
  loss: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_05,
    marginTop: spacing.spacing_05,
  },
})
