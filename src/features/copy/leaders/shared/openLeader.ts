import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'

type Leader = { id?: string; name?: string; thumbnail?: string }

/** Shows a leader; whoever leads as them sees how that goes instead. */
export function openLeader({ id = '', name, thumbnail }: Leader, isMine: boolean) {
  if (isMine) navigate(SCREEN.LeaderControl, { id, type: 'leader_detail' })
  else navigate(SCREEN.CopyLeader, { id, name, thumbnail })
}
