import { useEffect, useEffectEvent } from 'react'
import { useStoredBoolean } from '@/core/storage/bindings'
import { userStore } from '@/core/storage/store'
import { hasOwnRank, type Owner } from '../shared/rows/ownRank'

/**
 * Whether a row is still to come for the user: until their record is there, it takes one who had a row
 * the last time. With its place kept free, nothing moves under a finger when it arrives.
 */
export function useAwaitsOwnRow(owner: Owner) {
  const { userId, me, myProfile } = owner
  const [hadRow, setHadRow] = useStoredBoolean('leaderboard.ownRow', userStore(userId))
  const isKnown = Boolean(userId && me && myProfile)
  const hasRow = hasOwnRank(owner)

  const remember = useEffectEvent(() => {
    if (isKnown && hadRow !== hasRow) setHadRow(hasRow)
  })
  useEffect(() => remember(), [isKnown, hasRow])

  return userId !== '' && !isKnown && hadRow === true
}
