/*
 * Asks the leader to confirm resigning and carries it out. `StopLeaderModal` holds the sheet and
 * hands its `close` to `Question`, which words the consequences and runs the stop. After the
 * service agrees, the order is: success message, `onStop`, then closing the sheet. The user is
 * compared before the request and after it, as the session may change in between.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { tellOfSuccess } from '@/core/feedback/tellOfSuccess'
import { rememberUser } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { KeyLine } from '@/features/apikeys/shared/KeyLine'
import { getMessage } from '@/i18n/getMessage'
import { ActionButtons } from '@/ui/ActionButtons/ActionButtons'
import { breakTouches } from '@/ui/platform/TouchBreak'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { useCacheGetLeaderSpecs } from '../queries/leading'
import { stopLeading, useIsLeadingEnding } from '../queries/startAndStop'
import { LeaderDrawing } from '../shared/LeaderDrawing'

type Props = {
  leaderID: string
  name?: string
  exchange?: string
  /** How many copy the leader; unknown until it is loaded. */
  copiers?: number
  /** Runs once the service has confirmed the stop. */
  onStop: () => void
}

/** Says what resigning does to the leader and to those who copy, and asks for it. */
export function StopLeaderModal({ sheet, ...props }: Props & { sheet: Sheet }) {
  // The days have to be there when the sheet opens.
  useCacheGetLeaderSpecs()
  // `Question` is a child of the sheet and gets everything but the sheet itself, of which it needs
  // only `close`.
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Stop copy leader"
      title={getMessage('LeaderControl.StopLeadModal.stopLeadingBtn.title')}
      contentStyle={styles.content}
      // The second tap of a slow finger would close what the copiers hold.
      onOpen={() => breakTouches()}
    >
      <Question {...props} close={sheet.close} />
    </ZelBottomSheetModal>
  )
}

function Question({
  leaderID,
  name,
  exchange,
  copiers,
  onStop,
  close,
}: Props & { close: () => void }) {
  const { data: specs } = useCacheGetLeaderSpecs()
  // Comes from the query layer by leader id and keeps the button busy while the stop is under way.
  const isStopping = useIsLeadingEnding(leaderID)
  // `rememberUser` is passed uncalled, so React runs it once on mount; the check it returns
  // compares later moments with the user of that time.
  const [isSameUser] = useState(rememberUser)

  const resign = async () => {
    if (!isSameUser()) return
    sendEvent('stop_copy_leader__confirm_stop')
    // A stop that didn't succeed ends here: the sheet stays open and the leader can try again.
    if (!(await stopLeading(leaderID, name))) return
    tellOfSuccess(getMessage('LeaderControl.LeaderControl.stop.success.toast'), name)
    // The success has been told by now, but a page that belongs to another user must be neither
    // left nor closed on behalf of the former one.
    if (!isSameUser()) return
    onStop()
    close()
  }

  // Until the specs are loaded, the first sentence uses a wording without the number of days. The
  // second appears for 0 copiers too, but not while the count is unknown.
  return (
    <>
      <LeaderDrawing isLeading={false} />
      <KeyLine keyId={leaderID} title={name} exchange={exchange} />
      <TagStyleText font="bodyMedium1" color="Gray01">
        {specs
          ? getMessage('LeaderControl.StopLeaderModal.stop.remain.desc1.title', {
              days_locked: specs.days_locked_before_lead_again,
            })
          : getMessage('LeaderControl.StopLeaderModal.stop.remain.desc1.unknown')}
      </TagStyleText>
      {copiers !== undefined && (
        <TagStyleText font="bodyMedium1" color="Gray01">
          {getMessage('LeaderControl.StopLeaderModal.stop.remain.desc2.title', { copier: copiers })}
        </TagStyleText>
      )}
      <ActionButtons
        isWide
        cancelText={getMessage('LeaderControl.StopLeaderModal.cancel.button.title')}
        onCancel={close}
        type="danger"
        text={getMessage('LeaderControl.StopLeaderModal.resign.button.title')}
        isBusy={isStopping}
        onPress={() => void resign()}
      />
    </>
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing.spacing_15, padding: spacing.spacing_20 },
})
