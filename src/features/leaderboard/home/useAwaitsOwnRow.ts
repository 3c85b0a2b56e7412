import { useEffect, useEffectEvent } from 'react'
import { useStoredBoolean } from '@/core/storage/bindings'
import { hasOwnRank, type Owner } from '../shared/rows/ownRank'

/**
 * Whether a row is still to come for the user: until their record is there, it takes one who had a row
 * the last time. With its place kept free, nothing moves under a finger when it arrives.
 */
export function useAwaitsOwnRow(userId: string, owner: Owner) {
  const [hadRow, setHadRow] = useStoredBoolean(`leaderboard_own_row_${userId}`)
  const isKnown = Boolean(owner.isLogin && owner.me && owner.myProfile)
  const hasRow = hasOwnRank(owner)

  const remember = useEffectEvent(() => {
    if (isKnown && hadRow !== hasRow) setHadRow(hasRow)
  })
  useEffect(() => remember(), [isKnown, hasRow])

  return owner.isLogin && !isKnown && hadRow === true
}
