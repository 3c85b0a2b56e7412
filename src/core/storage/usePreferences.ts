import { useEffect } from 'react'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { useStoredBoolean, useStoredJson, useStoredString } from './bindings'
import { StorageKeys } from './storageKeys'

/** The language channel of the community's posts. */
export type Channel = { name: string; code: string }

export const ENGLISH_CHANNEL: Channel = { name: 'English', code: 'en' }
export const KOREAN_CHANNEL: Channel = { name: '대한민국', code: 'ko' }
export const CHANNELS = [ENGLISH_CHANNEL, KOREAN_CHANNEL]

export enum KeySort {
  Name = 'name',
  Exchange = 'exchange',
  CurrentBalance = 'currentbalance',
  PNL = 'pnl',
}

export enum AssetSort {
  Name = 'name',
  InvestedAmount = 'investedAmount',
  CurrentAmount = 'currentAmount',
  PNL = 'pnl',
  ProfitRate = 'profit_rate',
}

export enum KeysListViewMode {
  Keys = 'Keys',
  Assets = 'Assets',
}

export type SortDirection = 'asc' | 'desc'

type Binding<T> = readonly [value: T | undefined, setValue: (value: T | undefined) => void]

/** Stores the default as soon as an empty value has been read; the next reading sees it. */
function useDefault<T>([value, setValue]: Binding<T>, getDefault: () => T) {
  const isEmpty = !value
  useEffect(() => {
    if (isEmpty) setValue(getDefault())
  })
}

function useChoice<T extends string>(key: string, first: T) {
  const choice = useStoredString(key) as unknown as Binding<T>
  useDefault(choice, () => first)
  return choice
}

const currentChannel = () => (currentLanguageCode() === 'ko' ? KOREAN_CHANNEL : ENGLISH_CHANNEL)

/** How this device shows its lists, whichever account is current. */
export function usePreferences() {
  const [stored, setChannel] = useStoredJson<Channel>(StorageKeys.Channel)
  const known = CHANNELS.find(({ code }) => code === stored?.code)
  useDefault([known, setChannel], currentChannel)
  const channel = known ?? ENGLISH_CHANNEL
  const [keySort, setKeySort] = useChoice<KeySort>(StorageKeys.KeySort, KeySort.CurrentBalance)
  const [assetSort, setAssetSort] = useChoice<AssetSort>(
    StorageKeys.AssetSort,
    AssetSort.CurrentAmount,
  )
  const [keySortDirection, setKeySortDirection] = useChoice<SortDirection>(
    StorageKeys.KeySortDirection,
    'desc',
  )
  const [assetSortDirection, setAssetSortDirection] = useChoice<SortDirection>(
    StorageKeys.AssetSortDirection,
    'desc',
  )
  const [hideSmallBalances, setHideSmallBalances] = useStoredBoolean(StorageKeys.HideSmallBalances)
  const [keyHideSmall, setKeyHideSmall] = useStoredBoolean(StorageKeys.KeyHideSmall)
  const [assetHideSmall, setAssetHideSmall] = useStoredBoolean(StorageKeys.AssetHideSmall)
  const [keysListViewMode, setKeysListViewMode] = useChoice<KeysListViewMode>(
    StorageKeys.KeysListViewMode,
    KeysListViewMode.Keys,
  )
  const [showDetailedAssets, setShowDetailedAssets] = useStoredBoolean(
    StorageKeys.ShowDetailedAssets,
  )
  return {
    Channel: { channel, setChannel },
    KeySort: { keySort, setKeySort },
    AssetSort: { assetSort, setAssetSort },
    KeySortDirection: { keySortDirection, setKeySortDirection },
    AssetSortDirection: { assetSortDirection, setAssetSortDirection },
    HideSmallBalances: { hideSmallBalances, setHideSmallBalances },
    KeyHideSmall: { keyHideSmall, setKeyHideSmall },
    AssetHideSmall: { assetHideSmall, setAssetHideSmall },
    KeysListViewMode: { keysListViewMode, setKeysListViewMode },
    ShowDetailedAssets: { showDetailedAssets, setShowDetailedAssets },
  }
}
