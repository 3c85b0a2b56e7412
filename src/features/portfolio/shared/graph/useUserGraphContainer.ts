import type { UserPrivacy } from '@/core/profiles/profile'
import type { GraphType } from '@/ui/ZelLineChart/types'
import type { GraphPeriod } from '../../api/graph'
import { showsEarnings } from '../visibility'
import {
  getMyGraphPeriod,
  getMyGraphType,
  getOtherGraphPeriod,
  getOtherGraphType,
} from './graphChoice'

export type GraphScreen = 'ProfileMine' | 'ProfileOther'

export type GraphViewed = {
  screenType: GraphScreen
  /** The ranking that led to another's profile, and its period. */
  accessType?: string
  accessPeriod?: string
  privacy_level?: UserPrivacy
  is_following?: boolean
  isMe: boolean
  isManager: boolean
}

/** What a viewer may see of a graph, and what it opens with. */
export function useUserGraphContainer({
  screenType,
  accessType,
  accessPeriod,
  privacy_level,
  is_following,
  isMe,
  isManager,
}: GraphViewed) {
  const shouldShowPrivacyInfo = showsEarnings({
    isMe,
    isManager,
    privacyLevel: privacy_level,
    isFollowing: is_following,
  })
  const isMine = screenType === 'ProfileMine'
  return {
    shouldShowPrivacyInfo,
    initGraphType: (): GraphType =>
      isMine ? getMyGraphType() : getOtherGraphType(accessType, shouldShowPrivacyInfo),
    initGraphPeriod: (): GraphPeriod =>
      isMine
        ? getMyGraphPeriod()
        : getOtherGraphPeriod(accessType, accessPeriod, shouldShowPrivacyInfo),
  }
}
