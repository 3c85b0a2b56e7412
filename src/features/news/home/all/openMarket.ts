import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'

export const openMarket = () => navigate(signedInId() ? SCREEN.Market : SCREEN.Login)
