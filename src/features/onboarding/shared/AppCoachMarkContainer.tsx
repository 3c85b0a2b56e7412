import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { note } from '@/core/storage/notes'
import { StorageKeys } from '@/core/storage/storageKeys'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { breakTouches } from '@/ui/platform/TouchBreak'
import { AppCoachMark } from '../coachMark/AppCoachMark'

type Props = { id?: string; thumbnail?: string; isLogin: boolean }

/** For whoever is signed in when the board opens. Once that is left, it never comes again. */
export function AppCoachMarkContainer({ id, thumbnail, isLogin }: Props) {
  const navigation = useNavigation()
  const [isShown, setIsShown] = useState(isLogin)
  useLogEnterPage('New Account CoachMark(Overlay)')
  useEffect(
    () => navigation.addListener('blur', () => note(StorageKeys.CoachMarkNewAccount)),
    [navigation],
  )

  const close = () => {
    sendEvent('coachMark_newAccount__close_icon_pressed')
    setIsShown(false)
    breakTouches()
  }
  return isShown && <AppCoachMark id={id} thumbnail={thumbnail} onClose={close} />
}
