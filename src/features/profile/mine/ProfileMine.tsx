import type { ScreenProps } from '@/app/routes'
import { useMe } from '@/core/session/useMe'
import { useMyProfile } from '@/core/session/useMyProfile'
import { useLogEnterPage } from '@/core/telemetry/events'
import { useSimpleRequestReview } from '@/features/onboarding/shared/useSimpleRequestReview'
import { isPostsOnly } from '../official/isPostsOnly'
import { ProfileTimelineContainersContainer } from '../official/ProfileTimelineContainersContainer'
import { MyPortfolio } from './MyPortfolio'
import { SignedOut } from './SignedOut'
import { useNavigate } from './useNavigate'

/** The user's own profile: what they own, and how it has done. */
export function ProfileMine({ route }: ScreenProps<'ProfileMine'>) {
  const { isLogin, me, getName } = useMe()
  const { myProfile } = useMyProfile()
  useLogEnterPage('Profile(Mine)')
  useNavigate(route)
  useSimpleRequestReview('2024.09.12.10:00')
  if (isLogin && me?.id && isPostsOnly(myProfile)) {
    return <ProfileTimelineContainersContainer id={me.id} name={getName()} />
  }
  return isLogin ? <MyPortfolio keyId={route.params?.keyId} /> : <SignedOut />
}
