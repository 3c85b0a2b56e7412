import { useEffect, useEffectEvent, useRef } from 'react'
import { Alert } from '@/core/feedback/Alert'
import { moveToStore } from '@/core/versions/playStore'
import { getMessage } from '@/i18n/getMessage'
import { useEffectAfterMount } from '@/ui/shared/useEffectAfterMount'
import { EventSTEP } from './leaderboardEvents'
import { useEventStep, type LeaderboardEvents } from './useLeaderboardEvents'
import { hasNewerVersion, isUpdateRequired } from './versionCheck'

/**
 * The first step, and the first again with each other report that is to be shown. An app that is too old
 * gets no further. What the service says of its versions later doesn't begin everything anew.
 */
export function useCheckAppVersion(reportId: string, events: LeaderboardEvents) {
  const { onStartAtStep, onStopEvent, isInFront } = events
  const isTooOld = useRef(false)

  const check = useEffectEvent(() => {
    isTooOld.current = isUpdateRequired()
    if (!isInFront()) onStopEvent()
  })
  useEffect(() => check(), [reportId])
  useEffectAfterMount(() => onStartAtStep(EventSTEP.STEP_0), [reportId])

  const goOn = () => onStartAtStep(reportId ? EventSTEP.STEP_3 : EventSTEP.STEP_1)
  useEventStep(events, EventSTEP.STEP_0, () => {
    if (isTooOld.current) return
    if (!hasNewerVersion()) return goOn()
    Alert.show({
      pageName: 'leaderboard_app_update',
      type: 'optional',
      title: getMessage('Settings.AppManagement.update.alert.title'),
      message: getMessage('Settings.AppManagement.update.alert.message').trim(),
      isOutdated: () => !isInFront(),
      onDismiss: goOn,
      optionalButton: {
        confirmText: getMessage('Settings.AppManagement.update.alert.confirm.title').trim(),
        onPress: moveToStore,
      },
    })
  })
}
