import type { IPStatus } from '@/core/exchanges/apiKeys'
import type { CopyBotDetail } from '../api/copyBots'

/** Percentages are 0 for off. */
export type CopySettingsState = {
  isEnableMirror: boolean
  isEnableStopLoss: boolean
  stopLossPercentage: number
  isEnableTakeProfit: boolean
  takeProfitPercentage: number
}

/** What the steps to a copy hand on: each holds its own copy, so that going back finds it unchanged. */
export type CopyWizardState = {
  /** A new copy, a stopped bot that goes on, or the options of a running one. */
  type: 'create' | 'resume' | 'edit'
  copy: {
    /** The user's key and its whitelisting, name and exchange. */
    keyId: string
    ipStatus?: IPStatus
    keyName?: string
    exchange: string
    /** The leader's key. */
    copyId: string
    leaderName: string
    leaderThumbnail?: string
    /** In US dollars, as is the next. */
    copierBalance?: number
    copyLeaderBalance?: number
  }
  settings: CopySettingsState
  /** What was lost with this leader before, in US dollars. */
  lossRecoveryPolicy?: { hasLostMoney: boolean; lostAmount: number }
}

/** The way back into a copy that stands still, with the options that it had. */
export function resumeStateOf(
  bot: CopyBotDetail,
  lossRecoveryPolicy?: CopyWizardState['lossRecoveryPolicy'],
): CopyWizardState {
  const { mirror = false, stop_loss = 0, take_profit = 0 } = bot.settings ?? {}
  return {
    type: 'resume',
    copy: {
      keyId: bot.key_id ?? '',
      ipStatus: bot.ip_status,
      keyName: bot.original_key_name,
      exchange: bot.exchange ?? '',
      copyId: bot.copy_key_id ?? '',
      leaderName: bot.copy_key?.copy_lead_name ?? '',
      leaderThumbnail: bot.copy_key?.thumbnail,
      copierBalance: bot.balance,
    },
    settings: {
      isEnableMirror: mirror,
      isEnableStopLoss: stop_loss > 0,
      stopLossPercentage: stop_loss,
      isEnableTakeProfit: take_profit > 0,
      takeProfitPercentage: take_profit,
    },
    lossRecoveryPolicy,
  }
}
