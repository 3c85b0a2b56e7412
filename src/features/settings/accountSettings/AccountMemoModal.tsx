import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { MemoSheet } from '@/features/people/shared/memo/MemoSheet'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'

type Props = { sheet: Sheet; id?: string; name?: string; thumbnail?: string; status?: string }

/** The whole status message. */
export const AccountMemoModal = ({ status, ...props }: Props) => (
  <MemoSheet
    {...props}
    pageName="Profile Memo"
    title={getMessage('AccountSettings.memoModal.title')}
    isBarVisible
    memo={status}
    onEdit={() => navigate(SCREEN.ProfileEditor)}
  />
)
