import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { MemoSheet } from './MemoSheet'

type Props = {
  sheet: Sheet
  id?: string
  name?: string
  thumbnail?: string
  flags?: readonly string[]
  status?: string
  isMine: boolean
}

const edit = () => {
  sendEvent('memo(mine)__edit_pressed')
  navigate(SCREEN.ProfileEditor)
}

/** The memo of a profile: the own one leads to its form. */
export const MemoModal = ({ status, isMine, ...props }: Props) => (
  <MemoSheet
    {...props}
    pageName={isMine ? 'Memo(Mine)' : 'Leader Memo'}
    title={getMessage('Profile.MemoModal.title')}
    memo={status}
    emptyText={getMessage('Profile.MemoModal.header.memo.empty')}
    onEdit={isMine ? edit : undefined}
    onTranslate={pressed => sendEvent(`memo(mine)__${pressed}_pressed`)}
  />
)
