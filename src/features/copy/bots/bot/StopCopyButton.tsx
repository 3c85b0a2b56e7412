import type { ScreenProps } from '@/app/routes'
import { showToast } from '@/core/feedback/showToast'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { useQueryGetCopier } from '../queries/copyBot'
import { actionsOf } from './botState'
import { StopCopyTradingModal } from './StopCopyTradingModal'

type Props = Pick<ScreenProps<'Copybot'>, 'navigation'> & { copyBotId: string }

/** Stops a running bot, after asking what becomes of its positions. */
export function StopCopyButton({ navigation, copyBotId }: Props) {
  const { colors } = useAppTheme()
  const { data: bot = {} } = useQueryGetCopier(copyBotId)
  const sheet = useBottomSheetModal<string>()
  const { id, name = '' } = bot
  if (!id || !actionsOf(bot).canStop) return null

  const ask = () => {
    const { profit, summary, exchange, balance } = bot
    sheet.open(id)
    sendEvent('copyTrading_detail__stop_bot', {
      profit,
      earning: summary?.earning,
      exchange,
      balance,
    })
  }
  // By then the service may have told that the bot has stopped, and the button is gone.
  const leave = () => {
    const isInFront = navigation.isFocused()
    const text = getMessage('Copybot.Copybot.stop.success.toast')
    showToast({
      type: 'default',
      iconType: 'success',
      // Elsewhere, on another bot's page say, it would seem to be about what is seen there.
      text: isInFront || !name ? text : `${name}: ${text}`,
    })
    if (isInFront) navigation.goBack()
  }
  return (
    <>
      <ZelButton
        type="border"
        text={getMessage('Copybot.Copybot.stopBotBtn.title')}
        textStyle={{ color: colors.Red_Shade }}
        onPress={ask}
      />
      <StopCopyTradingModal copyBotId={copyBotId} sheet={sheet} onSuccess={leave} />
    </>
  )
}
