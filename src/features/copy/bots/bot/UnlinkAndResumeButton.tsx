import { StyleSheet, View } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { useQueryGetCopier } from '../queries/copyBot'
import { unlinkCopyBot, useIsUnlinkUnderWay } from '../queries/stopAndUnlink'
import { resumeStateOf } from '../shared/copyWizardState'
import { LossPolicyNote } from '../shared/LossPolicy'
import { actionsOf } from './botState'
import { LossRecoveryModal } from './LossRecoveryModal'

type Props = Pick<ScreenProps<'Copybot'>, 'navigation'> & { copyBotId: string }

/** Ends a stopped bot that owes nothing, or lets it go on. */
export function UnlinkAndResumeButton({ navigation, copyBotId }: Props) {
  const { data: bot = {} } = useQueryGetCopier(copyBotId)
  const { id, next_owed_earning: lostAmount = 0 } = bot
  const isUnlinking = useIsUnlinkUnderWay(id)
  const { canUnlink, canResume } = actionsOf(bot)
  if (!id || !canUnlink) return null

  const unlink = async () => {
    sendEvent('copyTrading_detail__unlink_btn_pressed')
    if ((await unlinkCopyBot(id)) && navigation.isFocused()) navigation.goBack()
  }
  const resume = () => {
    sendEvent('copyTrading_detail__resume_btn_pressed')
    const lossRecoveryPolicy = { hasLostMoney: lostAmount > 0, lostAmount }
    navigation.navigate(SCREEN.StartCopyReview, { state: resumeStateOf(bot, lossRecoveryPolicy) })
  }
  return (
    <View style={styles.buttons}>
      <ZelButton
        type="border"
        text={getMessage('Copybot.Copybot.unlinkBotBtn.title')}
        isLoading={isUnlinking}
        onPress={isUnlinking ? undefined : () => void unlink()}
      />
      <ZelButton
        type="blue"
        text={getMessage('Copybot.Copybot.resumeBotBtn.title')}
        disabled={!canResume || isUnlinking}
        onPress={canResume && !isUnlinking ? resume : undefined}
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
