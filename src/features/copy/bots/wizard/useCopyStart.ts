import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { useIsCopyStarting } from '@/core/exchanges/copyStart'
import { infoAlert } from '@/core/feedback/infoAlert'
import { tellOfSuccess, textAbout } from '@/core/feedback/tellOfSuccess'
import { navigate } from '@/core/navigation/navigation'
import { rememberUser } from '@/core/session/currentUser'
import { cellStore, hasSeenNewCopyTradingKey, isNewCopyMirrored } from '@/core/state/cells'
import { sendEvent } from '@/core/telemetry/events'
import { textsOf } from '@/i18n/getMessage'
import { useNoWayBack } from '@/ui/shared/useNoWayBack'
import { startCopy } from '../queries/startCopy'
import type { CopyWizardState } from '../shared/copyWizardState'

const text = textsOf('StartCopy.StartCopyTermsAndConditions')

/** The last step of the wizard: starts the copy that the steps before have put together, and leaves them. */
export function useCopyStart(
  navigation: ScreenProps<'StartCopyTermsConditions'>['navigation'],
  { copy, settings }: CopyWizardState,
  onRefused: () => void,
) {
  const isStarting = useIsCopyStarting(copy.keyId)
  const [isSameUser] = useState(rememberUser)
  const [isStarted, setIsStarted] = useState(false)

  // Other options, chosen now, would not be those of the copy.
  useNoWayBack(navigation, isStarting)
  // Whoever was elsewhere when the copy started finds no step to it on coming back.
  useFocusEffect(
    useCallback(() => {
      if (isStarted) navigation.popToTop()
    }, [isStarted, navigation]),
  )

  const start = async (termsVersion: string) => {
    if (!isSameUser()) return
    sendEvent('start_copy_confirm__confirm_start')
    const bot = await startCopy({
      key_id: copy.keyId,
      name: copy.leaderName,
      type: 'copybot',
      copy_key_id: copy.copyId,
      terms_version: termsVersion,
      settings: {
        mirror: settings.isEnableMirror,
        stop_loss: settings.stopLossPercentage,
        take_profit: settings.takeProfitPercentage,
      },
    })
    if (!bot) return isSameUser() ? onRefused() : undefined
    const isInView = isSameUser() && navigation.isFocused()
    if (isInView) {
      navigation.popToTop()
      if (bot.isFromBefore) navigate(SCREEN.Copybot, { id: bot.id })
      else navigate(SCREEN.CopyTrading)
    } else setIsStarted(true)

    if (bot.isFromBefore) {
      infoAlert('start_copy_runs_already', textAbout(text('runs.already'), copy.leaderName))
    } else if (!isInView) tellOfSuccess(text('started'), copy.leaderName)
    // The copy-trading tab greets whoever comes there next.
    cellStore.set(isNewCopyMirrored, bot.isMirrored ?? settings.isEnableMirror)
    cellStore.set(hasSeenNewCopyTradingKey, true)
  }
  return { isStarting, start }
}
