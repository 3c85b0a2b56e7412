import { renderHook } from '@testing-library/react-native'
import { deviceInfo } from '@/core/device/deviceInfo'
import { StorageKeys } from './storageKeys'
import { kvGetObj, kvRemove } from './store'
import { KOREAN_CHANNEL, usePreferences } from './usePreferences'

test('a first start settles on the defaults, which every reader shares', () => {
  const failures = jest.spyOn(console, 'error')
  jest.spyOn(deviceInfo, 'locales').mockReturnValue([{ languageCode: 'ko' }])
  Object.values(StorageKeys).forEach(key => kvRemove(key))

  const seen: ReturnType<typeof usePreferences>[] = []
  const reader = renderHook(() => seen.push(usePreferences()))
  const other = renderHook(usePreferences).result
  expect(seen[0]).toMatchObject({
    Channel: { channel: { code: 'en' } },
    KeySort: { keySort: undefined },
  })
  expect(seen.at(-1)).toMatchObject({
    Channel: { channel: KOREAN_CHANNEL },
    KeySort: { keySort: 'currentbalance' },
    AssetSortDirection: { assetSortDirection: 'desc' },
    HideSmallBalances: { hideSmallBalances: undefined },
  })
  expect(kvGetObj(StorageKeys.Channel)).toEqual(KOREAN_CHANNEL)
  reader.unmount()
  expect(other.current.KeysListViewMode.keysListViewMode).toBe('Keys')
  expect(failures).not.toHaveBeenCalled()
})
