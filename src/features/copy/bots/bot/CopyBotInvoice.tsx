import { StyleSheet, View } from 'react-native'
import { daysOfWeekEn, daysOfWeekKo, formatDate } from '@/core/display/dates'
import { displayUSDBalance } from '@/core/display/money'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { usePaymentPage } from '@/features/copy/shared/usePaymentPage'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { getMessage } from '@/i18n/getMessage'
import { Card } from '@/ui/Card/Card'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { BotStatus, type CopyBotDetail } from '../api/copyBots'
import { useQueryGetCopier } from '../queries/copyBot'
import { InvoiceInfoModal } from './InvoiceInfoModal'

/** When the bot stopped, or when it is billed next and for how much. */
export function CopyBotInvoice({ copyBotId }: { copyBotId: string }) {
  const { colors } = useAppTheme()
  const { data: bot = {} } = useQueryGetCopier(copyBotId)
  const infoSheet = useBottomSheetModal()
  const openInfo = () => {
    sendEvent('copyTrading_detail__invoice_info_icon_pressed')
    infoSheet.open()
  }
  const title = getMessage('Copybot.Copybot.trading.invoice.title')
  return (
    <View style={styles.section}>
      <View style={styles.line}>
        <Text font="bodyMedium2_Bold">{title}</Text>
        <Pressable hitSlop={8} aria-label={title} onPress={openInfo}>
          <Icon name="info" size={16} color={colors.Gray01} />
        </Pressable>
      </View>
      <Card>
        {bot.status === BotStatus.paused && bot.pause_at ? (
          <Text style={styles.stopped}>
            {getMessage('Copybot.Copybot.trading.paused.time', {
              date: formatDate(
                bot.pause_at,
                getMessage('utils.common.getRelativeTime.dateWithTime.withoutDateType.format'),
              ),
            })}
          </Text>
        ) : (
          <NextInvoice bot={bot} />
        )}
      </Card>
      <InvoiceInfoModal sheet={infoSheet} />
    </View>
  )
}

function NextInvoice({ bot }: { bot: CopyBotDetail }) {
  const { openPaymentPage } = usePaymentPage()
  const { next_payment_date: date, next_payment_amount: amount = 0 } = bot
  const prePay = () => {
    sendEvent('copyTrading_detail__pre_pay_text_pressed')
    void openPaymentPage('account/wallet')
  }
  return (
    <>
      <View style={styles.line}>
        <TagStyleText font="bodyMedium2" color="Gray01" style={styles.text}>
          {date ? weeklyTimeOf(date) : ''}
        </TagStyleText>
        <TextLink
          weight="bold"
          text={getMessage('Copybot.Copybot.trading.invoice.charge')}
          onPress={prePay}
        />
      </View>
      {amount > 0 && (
        <TagStyleText font="bodyMedium2" color="Gray01" style={[styles.text, styles.amount]}>
          {getMessage('Copybot.Copybot.trading.invoice.amount', {
            value: displayUSDBalance(amount),
          })}
        </TagStyleText>
      )}
    </>
  )
}

/** Bots are billed once a week, each at its own time. */
function weeklyTimeOf(date: string) {
  const days = currentLanguageCode() === 'ko' ? daysOfWeekKo : daysOfWeekEn
  const [hours = '', minutes = ''] = formatDate(date, 'HH:mm').split(':')
  const day = days[new Date(date).getDay()] ?? ''
  return day && getMessage('Copybot.Copybot.trading.invoice.date', { day, hours, minutes })
}

const styles = StyleSheet.create({
  section: { gap: spacing.spacing_05 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  text: { flex: 1 },
  stopped: { textAlign: 'center' },
  amount: { textAlign: 'right' },
})
