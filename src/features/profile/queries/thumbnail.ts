import { successOnly } from '@/core/http/results'
import { patch } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import type { MeRecord } from '@/core/session/me'
import { apiPostEditProfile, type UserProfile } from '@/core/session/profile'
import { changeOfUser } from '@/core/session/userQuery'

const { getMe, getProfile } = QueryCacheKeys.mine

/** Gives the signed-in user another picture, or none with an empty address. */
export const changeThumbnail = (thumbnail: string) =>
  changeOfUser(successOnly(apiPostEditProfile({ thumbnail })), userId => {
    patch<MeRecord>(getMe(userId), me => me && { ...me, thumbnail })
    patch<UserProfile>(getProfile(userId), profile => profile && { ...profile, thumbnail })
  })
