import type { ScreenProps } from '@/app/routes'
import { useUserKey } from '@/core/session/currentUser'
import { useLogEnterPage } from '@/core/telemetry/events'
import { MyPortfolio } from './MyPortfolio'
import { SignedOut } from './SignedOut'
import { useNavigate } from './useNavigate'

/** The user's own profile: what they own, and how it has done. */
export function ProfileMine({ route }: ScreenProps<'ProfileMine'>) {
  const { isLogin } = useUserKey()
  useLogEnterPage('Profile(Mine)')
  useNavigate(route)
  return isLogin ? <MyPortfolio keyId={route.params?.keyId} /> : <SignedOut />
}
