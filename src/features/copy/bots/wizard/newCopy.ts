import { numberOf } from '@/core/display/decimals'
import type { LeaderPortfolio } from '@/features/copy/leaders/api/leader'
import type { CopierKey } from '../api/copierKeys'
import type { CopyWizardState } from '../shared/copyWizardState'

/** What the steps to a new copy start with. The stop loss is on, for the user to set. */
export const newCopyOf = (key: CopierKey, leader: LeaderPortfolio): CopyWizardState => ({
  type: 'create',
  copy: {
    keyId: key.id,
    ipStatus: key.ip_status,
    keyName: key.name,
    exchange: key.exchange,
    copyId: leader.id,
    leaderName: leader.name,
    leaderThumbnail: leader.thumbnail,
    copierBalance: numberOf(key.current_balance),
    copyLeaderBalance: leader.latest_balance?.total_amount_in_base,
  },
  settings: {
    isEnableMirror: false,
    isEnableStopLoss: true,
    stopLossPercentage: 0,
    isEnableTakeProfit: false,
    takeProfitPercentage: 0,
  },
})
