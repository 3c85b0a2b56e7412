import type { RouteProp } from '@react-navigation/native'
import { createContext, use, type RefObject } from 'react'
import type { ScrollView } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import type { AppParams } from '@/app/routes'
import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import type { Coordinate } from '@/ui/shared/geometry'

export type ApiCreateContextValue = {
  route: RouteProp<AppParams, 'ApiCreateContainer'>
  exchange: ExchangeRecord
  /** With which an exchange's authorization page came back; it registers one key. */
  authCode?: string
  resetAuthCode: () => void
  /** Whether the key is made on the exchange's own page, not typed in. */
  isQuickLogin: boolean
  setIsQuickLogin: (isQuickLogin: boolean) => void
  /** The exchange lets a key in from the addresses only that it was told. */
  isExistExchangeIp: boolean
  scrollViewRef: RefObject<ScrollView | null>
  /** How far the screen is scrolled, for the app tour's marks on the guide and on the key fields. */
  scrollGuideDoc: SharedValue<Coordinate>
  scrollGuideInput: SharedValue<Coordinate>
}

/** What the registration of a key shares with everything on its screen. */
export const ApiCreateContext = createContext<ApiCreateContextValue | undefined>(undefined)

export const useApiCreate = () => use(ApiCreateContext)
