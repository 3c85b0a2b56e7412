import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { useUserKey } from '@/core/session/currentUser'
import { getMessage } from '@/i18n/getMessage'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import type { LeaderPortfolio } from '../api/leader'
import { useMayCopy } from './useMayCopy'

type Props = {
  leader: LeaderPortfolio
  /** For users who have to pay an invoice before they may copy again. */
  openPayInvoice: () => void
  onPress?: () => void
}

/** Leads to copying a leader, unless nothing lies on the leader's key. It isn't for the leader. */
export function StartCopyButton({ leader, openPayInvoice, onPress }: Props) {
  const { isLogin } = useUserKey()
  const { isAsking, ifMayCopy } = useMayCopy(openPayInvoice)
  const canBeCopied = Boolean(leader.latest_balance?.total_amount_in_base)
  const openWizard = () => navigate(SCREEN.StartCopy, { id: leader.id, leader })
  const start = () => {
    onPress?.()
    if (!isLogin) navigate(SCREEN.Login)
    else if (canBeCopied) ifMayCopy(openWizard)
  }
  const title = canBeCopied ? 'title' : 'disable.title'
  return (
    <ZelButton
      type="blue"
      heightSize="small"
      text={getMessage(`CopyLeader.CopyLeader.header.copyBtn.${title}`)}
      isLoading={isAsking}
      disabled={!isLogin || !canBeCopied}
      onPress={start}
    />
  )
}
