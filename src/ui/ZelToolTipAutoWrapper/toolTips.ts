import { isNoted, note } from '@/core/storage/notes'

export type ToolTipAutoType = 'default' | 'LP' | 'simple'

/** The tooltips that several screens know; others have ids of their own. */
export const TooltipIDs = {
  AdjustProfit: 'adjust_profit',
  AdjustPnL: 'adjust_pnl',
  /** Followed by the id of the key. */
  NewKey: 'new_key_',
  TimelinePromotion: 'timeline_promotion',
} as const

/** What this device has shown, each under its bare id. Nothing forgets it, not even signing out. */
export const manageToolTip = () => ({
  checkHaveShown: (id: string) => id !== '' && isNoted(id),
  saveShownHistory: (id: string) => {
    if (id) note(id)
  },
})
