import { useEffect } from 'react'
import { isValidRouteName, SCREEN, type ScreenProps } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'

const isOwn = (screen: string) => screen === SCREEN.ProfileMine || screen === SCREEN.Profile

/** Opens the screen that whoever led here wants on top. Links may name any, or none. */
export function useNavigate({ params }: ScreenProps<'ProfileMine'>['route']) {
  useEffect(() => {
    const screen = params?.screen
    if (isValidRouteName(screen) && !isOwn(screen)) navigate(screen)
  }, [params])
}
