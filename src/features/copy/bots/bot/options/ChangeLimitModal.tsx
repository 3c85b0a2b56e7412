/*
 * Lets the user change the stop loss or take profit of a bot in a bottom sheet. The form shows the
 * limit the service has until the user edits it, then checks, reports and sends the new
 * percentage. Whether a save is under way is asked by bot and limit name, and while it is, both
 * the field and the button are held. A save that ends with the form gone is announced by a message
 * instead.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { tellOfSuccess } from '@/core/feedback/tellOfSuccess'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage, textsOf } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { useIsMounted } from '@/ui/shared/useIsMounted'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { changeLimit, useIsLimitUnderWay } from '../../queries/changeLimit'
import { useQueryGetCopier } from '../../queries/copyBot'
import { useSentLimit } from '../../queries/limitOrders'
import { LimitField, limitLabels } from '../../shared/LimitField'
import { isSettled, limitOf, type Limit, type LimitName } from '../../shared/limits'

type Props = { sheet: Sheet; copyBotId: string; name: LimitName }

const text = textsOf('CopierControl.ChangeCopyTradingModal')

/** Changes at what a running bot stops by itself. */
export const ChangeLimitModal = ({ sheet, ...props }: Props) => (
  <ZelBottomSheetModal
    sheet={sheet}
    name={props.name === 'stop_loss' ? 'Change Stop Loss' : 'Change Take Profit'}
    title={getMessage('CopierControl.ChangeCopyTradingModal.title')}
    contentStyle={styles.content}
  >
    <Form {...props} onClose={sheet.close} />
  </ZelBottomSheetModal>
)

type FormProps = Omit<Props, 'sheet'> & { onClose: () => void }

function Form({ copyBotId, name, onClose }: FormProps) {
  const { data: bot = {} } = useQueryGetCopier(copyBotId)
  const { id = '', balance, settings } = bot
  // Until something is changed, the form follows what the service has.
  const [entry, setEntry] = useState<Limit>()
  const isSaving = useIsLimitUnderWay(id, name)
  const sent = useSentLimit(bot, name)
  const isOpen = useIsMounted()
  // The user's own entry wins. Without one, a form shown during a save gives the limit that was
  // sent, not the old one the bot's settings may still hold.
  const limit = entry ?? limitOf(isSaving ? sent : settings?.[name])

  const save = async () => {
    // Nothing is reported or sent until isSettled accepts the limit. It is handed setEntry too, so
    // it can change what the form shows.
    if (!isSettled(name, limit, setEntry)) return
    const { percentage } = limit
    sendEvent(`change_${name}__confirm`, { [name]: percentage })
    // A falsy answer ends it here: the form stays open with its entry, ready for another try.
    if (!(await changeLimit({ ...bot, id }, name, percentage))) return
    // Has to be asked after the wait, since the user may have closed the sheet meanwhile. Where
    // the form is still there, its closing is the only sign of success; otherwise the message
    // below names the setting, its new percentage and the bot.
    if (isOpen()) return onClose()
    const setting = getMessage(limitLabels[name]).trim()
    tellOfSuccess(text('saved', { setting, percentage }), bot.name)
  }
  return (
    <>
      <Text color="Gray02">{text('title.desc')}</Text>
      <LimitField
        name={name}
        limit={limit}
        onChange={setEntry}
        balance={balance}
        disabled={isSaving}
      />
      <ZelButton
        type="primary"
        text={text('save.button')}
        isLoading={isSaving}
        onPress={isSaving ? undefined : () => void save()}
      />
    </>
  )
}

const styles = StyleSheet.create({
  content: {
    gap: spacing.spacing_20,
    paddingTop: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
    paddingBottom: spacing.spacing_20,
  },
})
