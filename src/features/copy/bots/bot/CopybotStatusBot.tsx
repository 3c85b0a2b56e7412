import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { SECOND } from '@/core/config/time'
import { displayUSDBalance } from '@/core/display/money'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { useMayCopy } from '@/features/copy/leaders/shared/useMayCopy'
import { useCacheInvoiceList } from '@/features/copy/shared/queries/invoices'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { useMinute } from '@/ui/shared/useOverTime'
import { runsOf } from '@/ui/TagStyleText/markup'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { BotStatus } from '../api/copyBots'
import { useQueryGetCopier } from '../queries/copyBot'
import { resumeStateOf } from '../shared/copyWizardState'
import { statusOf } from './botState'
import { InvoiceInfoModal } from './InvoiceInfoModal'
import { useIsBotChanging } from './useIsBotChanging'

type Props = ReturnType<typeof useMayCopy> & { copyBotId: string }

/** Where the bot stands between two invoices, and the next step that there is. */
export function CopybotStatusBot({ copyBotId, isAsking, ifMayCopy }: Props) {
  const { colors } = useAppTheme()
  const { data: bot = {} } = useQueryGetCopier(copyBotId)
  const { invoiceList } = useCacheInvoiceList()
  const infoSheet = useBottomSheetModal()
  const isChanging = useIsBotChanging(bot)
  const { invoice, reason, ...status } = statusOf(bot, invoiceList, useMinute() / SECOND)
  const leadsTo = isChanging && status.leadsTo === 'resume' ? undefined : status.leadsTo
  if (!invoice && !reason) return null

  const isRunning = bot.status === BotStatus.running
  const title = getMessage(
    invoice?.state === 'paid'
      ? 'Copybot.Copybot.header.invoice.title'
      : 'Copybot.Copybot.header.invoice.date.title',
  )
  const resume = leadsTo === 'resume' ? getMessage('Copybot.Copybot.header.resume') : ''
  const explanation = resume
    ? `${reason} <tag bold=true underline=true>${resume}</tag>`
    : (reason ?? '')

  const open = () => {
    sendEvent(`copyTrading_detail__status_box(${resume ? 'resume' : 'invoice'})_pressed`)
    if (!resume) navigate(SCREEN.InvoiceList)
    else ifMayCopy(() => navigate(SCREEN.StartCopyReview, { state: resumeStateOf(bot) }))
  }
  const openInfo = () => {
    sendEvent('copyTrading_detail__status_box_invoice_info_icon_pressed')
    infoSheet.open()
  }
  const spoken = [invoice && title + invoice.text, reason && plain(reason), resume]
  return (
    <View
      style={[styles.box, { backgroundColor: isRunning ? colors.Blue_Tint02 : colors.Red_Tint02 }]}
    >
      {leadsTo && (
        // Lies under the texts: a button must hold no other one.
        <Pressable
          aria-label={spoken.filter(Boolean).join(' ')}
          underlayColor={isRunning ? colors.Blue_Tint01 : colors.Red_Tint01}
          onPress={open}
          style={styles.button}
        />
      )}
      {invoice && (
        <View style={styles.line}>
          <View
            aria-hidden={Boolean(leadsTo)}
            style={[styles.invoice, invoice.state === 'expected' && styles.whole]}
          >
            <Icon name="note" size={14} color={colors.Gray01} />
            <Text font="bodySmall" style={styles.text}>
              {title}
              <Text font="bodySmall" style={styles.value}>
                {invoice.text}
              </Text>
            </Text>
          </View>
          <Pressable
            hitSlop={10}
            aria-label={getMessage('Copybot.Copybot.trading.invoiceInfoModal.title')}
            onPress={openInfo}
          >
            <Icon name="info" size={12} color={colors.Gray02} />
          </Pressable>
          {invoice.state === 'expected' && (
            <TagStyleText font="bodySmall" color="Gray01" style={styles.amount}>
              {getMessage('Copybot.Copybot.header.invoice.next.payment', {
                value: displayUSDBalance(bot.next_payment_amount),
              })}
            </TagStyleText>
          )}
        </View>
      )}
      {reason && (
        <View aria-hidden={Boolean(leadsTo)} style={styles.reason}>
          <TagStyleText font="bodySmall" color="Gray01" style={isAsking && styles.faded}>
            {explanation}
          </TagStyleText>
          <Loading isLoading={isAsking} size={16} style={styles.spinner} />
        </View>
      )}
      <InvoiceInfoModal sheet={infoSheet} />
    </View>
  )
}

const plain = (text: string) =>
  runsOf(text)
    .map(run => run.text)
    .join('')

const styles = StyleSheet.create({
  box: {
    gap: spacing.spacing_05,
    padding: spacing.spacing_10,
    borderRadius: rounded.radius_05,
    overflow: 'hidden',
  },
  button: StyleSheet.absoluteFill,
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_05,
    pointerEvents: 'box-none',
  },
  invoice: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_05,
    pointerEvents: 'none',
  },
  // The days stay on one line with what they count to: the amount beside them gives way.
  whole: { flexShrink: 0 },
  text: { flexShrink: 1 },
  value: { fontWeight: '700' },
  amount: { flexShrink: 1, marginLeft: 'auto', textAlign: 'right' },
  reason: { justifyContent: 'center', pointerEvents: 'none' },
  faded: { opacity: 0.3 },
  spinner: { position: 'absolute' },
})
