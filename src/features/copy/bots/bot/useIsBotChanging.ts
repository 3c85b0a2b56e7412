import { useIsCopyStarting } from '@/core/exchanges/copyStart'
import type { CopyBotDetail } from '../api/copyBots'
import { useIsCopyStopping, useIsUnlinkUnderWay } from '../queries/stopAndUnlink'

/** Whether a bot is being stopped, unlinked or resumed: nothing that would undo that may set out meanwhile. */
export function useIsBotChanging({ id, key_id = '' }: CopyBotDetail) {
  const isStopping = useIsCopyStopping(id)
  const isUnlinking = useIsUnlinkUnderWay(id)
  const isStarting = useIsCopyStarting(key_id)
  return isStopping || isUnlinking || isStarting
}
