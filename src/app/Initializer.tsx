import { useEffect } from 'react'
import { SECOND } from '@/core/config/time'
import { useAllCurrencies, useCurrencyUpdate } from '@/core/display/currencies'
import { useAllExchanges } from '@/core/exchanges/exchanges'
import { getAPIEndPoint } from '@/core/http/endPoint'
import { tellWidgetOfAccounts } from '@/core/session/accounts'
import {
  useCallMeAndHandleResponse,
  useCallMyProfileAndHandleResponse,
  useInitUserKey,
} from '@/core/session/userStartUp'
import { configureDataDog } from '@/core/telemetry/monitoring'
import { updateServerVersions, updateStoreVersion } from '@/core/versions/boot'
import { setServerForWidget } from '@/core/widget/widget'
import { useQueryGetCopierPrevious } from '@/features/copy/bots/queries/copierPrevious'
import { useCopyBots } from '@/features/copy/bots/queries/copyBots'
import { useBookmarkedLeader } from '@/features/copy/leaders/queries/bookmarkedLeader'
import { useCopyLeader } from '@/features/copy/leaders/queries/copyLeader'
import { useBlockUser } from '@/features/people/queries/blockUser'
import { useUpdateCountries } from '@/features/people/queries/countries'
import { useFollowingUser } from '@/features/people/queries/followingUser'
import { useOpenPaymentChecks } from '@/features/rewards/queries/checkOpenPayments'
import { useQueryGetPoint } from '@/features/rewards/queries/point'
import { useFiguresOfKeys } from './useFiguresOfKeys'
import { useNetworkCheck } from './useNetworkCheck'

function tellWidget() {
  setServerForWidget(getAPIEndPoint())
  tellWidgetOfAccounts()
}

/** Loads what the whole app reads, and keeps it fresh while the app runs. Shows nothing. */
export function Initializer() {
  // The monitoring hears of nobody before it has been started.
  useEffect(configureDataDog, [])
  useInitUserKey()
  useCallMeAndHandleResponse()
  useCallMyProfileAndHandleResponse()
  useBlockUser()
  useFollowingUser()
  useBookmarkedLeader()
  useCopyLeader()
  useCopyBots()
  useQueryGetCopierPrevious()
  useFiguresOfKeys()
  useNetworkCheck()
  useAllExchanges()
  useCurrencyUpdate()
  useAllCurrencies()
  useUpdateCountries()
  useQueryGetPoint()
  useOpenPaymentChecks()

  useEffect(() => {
    void updateServerVersions()
    void updateStoreVersion()
    // The widget shows what it has until then.
    const waiting = requestIdleCallback(tellWidget, { timeout: 3 * SECOND })
    return () => cancelIdleCallback(waiting)
  }, [])

  return null
}
