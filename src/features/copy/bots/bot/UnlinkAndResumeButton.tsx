import { StyleSheet, View } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { useIsCopyStarting } from '@/core/exchanges/copyStart'
import { useExchange } from '@/core/exchanges/exchanges'
import { rememberUser } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { useMayCopy } from '@/features/copy/leaders/shared/useMayCopy'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { useQuestion } from '@/ui/shared/useQuestion'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { useQueryGetCopier } from '../queries/copyBot'
import { unlinkCopyBot, useIsCopyStopping, useIsUnlinkUnderWay } from '../queries/stopAndUnlink'
import { resumeStateOf } from '../shared/copyWizardState'
import { LossPolicyNote } from '../shared/LossPolicy'
import { actionsOf } from './botState'
import { LossRecoveryModal } from './LossRecoveryModal'
import { positionsToClose } from './positionsToClose'
import { useIsBotChanging } from './useIsBotChanging'

type Props = Pick<ScreenProps<'Copybot'>, 'navigation'> &
  ReturnType<typeof useMayCopy> & { copyBotId: string }

/** Ends a stopped bot that owes nothing, or lets it go on. */
export function UnlinkAndResumeButton({ navigation, copyBotId, isAsking, ifMayCopy }: Props) {
  const { data: bot = {} } = useQueryGetCopier(copyBotId)
  const { id, name = '', next_owed_earning: lostAmount = 0 } = bot
  const { colors } = useAppTheme()
  const exchange = useExchange(bot.exchange)?.display_name ?? ''
  const isUnlinking = useIsUnlinkUnderWay(id)
  const isStopping = useIsCopyStopping(id)
  const isStarting = useIsCopyStarting(bot.key_id ?? '')
  const isChanging = useIsBotChanging(bot)
  const { canUnlink, canResume } = actionsOf(bot)
  const closing = positionsToClose(bot)
  const ask = useQuestion(canUnlink && closing)
  if (!id || !canUnlink || isStopping) return null

  const askToUnlink = () => {
    sendEvent('copyTrading_detail__unlink_btn_pressed')
    const isSameUser = rememberUser()
    const key = bot.copier_name || exchange
    ask({
      pageName: 'copyTrading_unlink_confirm',
      title: getMessage('Copybot.Copybot.unlink.question', { name }),
      message: [getMessage('Copybot.Copybot.unlink.key', { key }), closing].join('\n\n'),
      optionalButton: {
        confirmText: getMessage('Copybot.Copybot.unlinkBotBtn.title'),
        confirmTextStyle: { color: colors.Red },
        // The page closes by itself once its bot is gone.
        onPress: () => void (isSameUser() && unlinkCopyBot({ ...bot, id })),
      },
    })
  }
  const resume = () => {
    sendEvent('copyTrading_detail__resume_btn_pressed')
    const lossRecoveryPolicy = { hasLostMoney: lostAmount > 0, lostAmount }
    const state = resumeStateOf(bot, lossRecoveryPolicy)
    ifMayCopy(() => navigation.navigate(SCREEN.StartCopyReview, { state }))
  }
  return (
    <View style={styles.buttons}>
      <ZelButton
        type="border"
        text={getMessage('Copybot.Copybot.unlinkBotBtn.title')}
        isLoading={isUnlinking}
        disabled={isStarting || isAsking}
        onPress={isChanging || isAsking ? undefined : askToUnlink}
      />
      <ZelButton
        type="blue"
        text={getMessage('Copybot.Copybot.resumeBotBtn.title')}
        isLoading={isStarting || isAsking}
        disabled={!canResume || isUnlinking}
        onPress={canResume && !isChanging ? resume : undefined}
      />
      {lostAmount > 0 && <LossNote lostAmount={lostAmount} />}
    </View>
  )
}

/** That a resumed copy makes good its losses before the leader is paid. */
function LossNote({ lostAmount }: { lostAmount: number }) {
  const sheet = useBottomSheetModal()
  const open = () => {
    sendEvent('copyTrading_detail__open_LossRecovery_modal(paused)')
    sheet.open()
  }
  return (
    <>
      <Pressable hitSlop={{ bottom: 10 }} activeOpacity={0.6} onPress={open}>
        <LossPolicyNote />
      </Pressable>
      <LossRecoveryModal sheet={sheet} lostAmount={lostAmount} />
    </>
  )
}

const styles = StyleSheet.create({ buttons: { gap: spacing.spacing_10 } })
