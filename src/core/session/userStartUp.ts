import { useQuery } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useRef } from 'react'
import { SCREEN } from '@/app/routes'
import { CACHE_KEY_DEVICE_RANDOM_ID } from '@/core/config/constants'
import { updates } from '@/core/device/updates'
import { navigate } from '@/core/navigation/navigation'
import { cellStore, isVisibleGuide } from '@/core/state/cells'
import { kvGetString } from '@/core/storage/store'
import { sendEventError } from '@/core/telemetry/events'
import {
  initDataDogUser,
  initIntercom,
  removeUserCrashlytics,
  setAttributesCrashlytics,
  setLogUserLogout,
  setLogUserProperty,
  setNotificationPermissionProperty,
  setUserMeProperty,
  setUserSingleProperty,
  updateDataDogAttribute,
  updateDataDogUser,
  updateProfileIntercom,
  updateUserCrashlytics,
  updateUserIntercom,
} from '@/core/telemetry/user'
import { storedAccounts, updateAccount, useAccounts } from './accounts'
import { currentUser, setCurrentUser, useSignedInId, useUserKey } from './currentUser'
import type { MeRecord } from './me'
import { LoginNetwork } from './signIn'
import { meOf } from './useMe'
import { useMyProfile } from './useMyProfile'

function tellDevice() {
  const { id, createdAt } = updates.running()
  const device = {
    ota_id: id,
    ota_time: createdAt?.toISOString() ?? '',
    device_id: kvGetString(CACHE_KEY_DEVICE_RANDOM_ID) ?? '',
  }
  Object.entries(device).forEach(([name, value]) => setUserSingleProperty(name, value))
  setAttributesCrashlytics(device)
  updateDataDogAttribute(device)
}

function tellSignedIn(id: string) {
  setLogUserProperty(id)
  initIntercom(id)
  initDataDogUser(id)
  void setNotificationPermissionProperty()
}

/** Tells of each new current user. Without one, the first account of the list takes over. */
export function useInitUserKey() {
  const { userKey } = useUserKey()
  useEffect(() => {
    tellDevice()
    if (userKey) {
      if (!userKey.accessToken) return
      tellSignedIn(userKey.id)
      cellStore.set(isVisibleGuide, false)
      return
    }
    const [first] = storedAccounts()
    if (first?.id && first.accessToken) {
      setCurrentUser({ id: first.id, accessToken: first.accessToken })
    } else if (!first) {
      setLogUserLogout()
      removeUserCrashlytics()
    }
  }, [userKey])
}

// What watches the app may fail without the app.
function guarded(tell: () => void) {
  try {
    tell()
  } catch (error) {
    sendEventError('setUserMeProperty', { error: String(error) })
  }
}

const tellUser = (id: string, me: MeRecord) =>
  guarded(() => {
    updateUserCrashlytics(id)
    setUserMeProperty(me)
    updateUserIntercom(id, me, updates.running())
    updateDataDogUser({ id, name: me.name, email: me.email })
  })

/** Keeps the current user's record fresh, and carries it to whoever else has to know. */
export function useCallMeAndHandleResponse() {
  const { userKey, isMe } = useUserKey()
  const { accounts } = useAccounts()
  const { data: me, isStale } = useQuery(meOf(useSignedInId()))
  const isCurrent = isMe(me?.id)

  useEffect(() => {
    const { id, accessToken } = currentUser() ?? {}
    if (!me || !id || id !== me.id || !accessToken) return
    const { name, thumbnail, network, email } = me
    updateAccount(id, { accessToken, name, thumbnail, network, email })
  }, [accounts, me])

  useEffect(() => {
    if (me?.id && isCurrent) tellUser(me.id, me)
  }, [me, isCurrent])

  // Whoever has gone on without confirming their address isn't stopped again, and gets no second code: neither
  // when their record changes, nor when they come back from another account.
  const decided = useRef(new Set<string>())
  useEffect(() => {
    // A stale record is from before the sign-in, which may have confirmed the address.
    if (!me?.email || isStale) return
    const { email } = me
    const signIn = `${userKey?.accessToken} ${email}`
    if (decided.current.has(signIn)) return
    decided.current.add(signIn)
    if (me.network !== LoginNetwork.Email || me.email_confirmed) return
    navigate(SCREEN.Login, {
      initialRoute: SCREEN.CodeConfirm,
      initialParams: { type: 'login', email, isUnconfirmed: true },
    })
  }, [me, isStale, userKey])
}

/** Keeps the own profile fresh, and tells of its balance. */
export function useCallMyProfileAndHandleResponse() {
  const { isMe } = useUserKey()
  const { myProfile } = useMyProfile()
  const tellBalance = useEffectEvent(() =>
    guarded(() => {
      const balance = myProfile?.total_value ?? 0
      setUserSingleProperty('balance', balance)
      updateProfileIntercom(balance)
    }),
  )
  const id = isMe(myProfile?.id) ? myProfile?.id : undefined
  useEffect(() => {
    if (id) tellBalance()
  }, [id])
}
