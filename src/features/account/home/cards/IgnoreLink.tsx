import { signedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { breakTouches } from '@/ui/platform/TouchBreak'
import { TextLink } from '@/ui/TextLink/TextLink'
import type { ImportantAlertRecord } from '../../shared/alerts/importantAlerts'
import { ignoreAlert } from '../../shared/alerts/useImportantAlerts'

type Props = { alert: ImportantAlertRecord; isInModal?: boolean }

/** The way to put an alert aside, for the kinds that allow it. */
export function IgnoreLink({ alert, isInModal = false }: Props) {
  // Whoever keeps a key as it is needn't be told again. The others are about money and the way to sign in.
  if (!('exchange' in alert)) return null
  const handleIgnore = () => {
    sendEvent(`account__important_alert_ignore_pressed${isInModal ? '_in_modal' : ''}`, {
      type: alert.type,
    })
    // The next alert comes up under the finger, and would be put aside for good too.
    breakTouches()
    ignoreAlert(signedInId(), alert.id)
  }
  return (
    <TextLink
      color="Gray02"
      text={getMessage(`Account.ImportantAlert.common.${isInModal ? 'modal.ignore' : 'ignore'}`)}
      onPress={handleIgnore}
    />
  )
}
