import { successOnly } from '@/core/http/results'
import type { UserProfile } from '@/core/profiles/profile'
import { patch } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { askOnce } from '@/core/query/reload'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { meOf, patchMe } from '@/core/session/useMe'
import { showWriter } from '@/features/community/queries/changePost'
import { getMessage } from '@/i18n/getMessage'
import { apiPostEditProfile } from '../api/editing'

// One name for all pictures: a slow save would otherwise bring one back that was deleted meanwhile.
const CHANGE = 'change picture'
export const useIsThumbnailUnderWay = () => useIsUnderWay(CHANGE)

/** Gives the signed-in user another picture, or none with an empty address. */
export const changeThumbnail = (thumbnail: string) =>
  sendOnce({
    what: CHANGE,
    about: {
      name: getMessage('Spoken.changePicture'),
      place: getMessage('AccountSettings.title'),
    },
    call: () => successOnly(apiPostEditProfile({ thumbnail })),
    look: async userId => ((await askOnce(meOf(userId)))?.thumbnail ?? '') === thumbnail,
    apply(userId) {
      patchMe(userId, { thumbnail })
      patch<UserProfile>(
        QueryCacheKeys.mine.getProfile(userId),
        profile => profile && { ...profile, thumbnail },
      )
      showWriter(userId)
    },
  })
