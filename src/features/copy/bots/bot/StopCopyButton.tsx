import type { ScreenProps } from '@/app/routes'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { useQueryGetCopier } from '../queries/copyBot'
import { useIsCopyStopping } from '../queries/stopAndUnlink'
import { actionsOf } from './botState'
import { StopCopyTradingModal } from './StopCopyTradingModal'

type Props = Pick<ScreenProps<'Copybot'>, 'navigation'> & { copyBotId: string }

/** Stops a running bot, after asking what becomes of its positions. */
export function StopCopyButton({ navigation, copyBotId }: Props) {
  const { colors } = useAppTheme()
  const { data: bot = {} } = useQueryGetCopier(copyBotId)
  const sheet = useBottomSheetModal<string>()
  const { id } = bot
  const isStopping = useIsCopyStopping(id)
  // While its positions are being closed, the bot has stopped already.
  if (!id || !(isStopping || actionsOf(bot).canStop)) return null

  const ask = () => {
    const { profit, earning, exchange, balance } = bot
    sheet.open(id)
    sendEvent('copyTrading_detail__stop_bot', {
      profit,
      earning,
      exchange,
      balance,
    })
  }
  const leave = () => {
    if (navigation.isFocused()) navigation.goBack()
  }
  return (
    <>
      <ZelButton
        type="border"
        text={getMessage('Copybot.Copybot.stopBotBtn.title')}
        textStyle={{ color: colors.Red_Shade }}
        isLoading={isStopping}
        onPress={isStopping ? undefined : ask}
      />
      <StopCopyTradingModal copyBotId={copyBotId} sheet={sheet} onSuccess={leave} />
    </>
  )
}
