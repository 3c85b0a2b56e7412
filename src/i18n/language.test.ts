import { act, renderHook } from '@testing-library/react-native'
import { deviceInfo } from '@/core/device/deviceInfo'
import { apiPost } from '@/core/http/api'
import { httpClient } from '@/core/http/client'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvGetString, kvRemove, kvSetString } from '@/core/storage/store'
import { widget } from '@/core/widget/nativeWidget'
import { fakeService } from '@/testing/fakeService'
import { currentLanguageCode } from './currentLanguage'
import { getMessage } from './getMessage'
import { getLanguageName, reloadGlobalLanguage, updateLanguage, useLanguage } from './language'

const speak = (...languages: string[]) =>
  jest
    .spyOn(deviceInfo, 'locales')
    .mockReturnValue(languages.map(languageCode => ({ languageCode })) as never)

beforeEach(() => kvRemove(StorageKeys.Language))

test.each([
  [['ko', 'en'], 'ko'],
  [['en', 'ko'], 'en'],
  [['ja'], 'en'],
  [[], 'en'],
])('a device that speaks %j has the app in "%s", which is kept', (languages, code) => {
  speak(...languages)
  expect(currentLanguageCode()).toBe(code)
  // Already at the first drawing: whatever is cached by language would be asked for twice.
  const drawn: string[] = []
  renderHook(() => drawn.push(useLanguage().language))
  expect([...new Set(drawn)]).toEqual([code])
  speak('fr')
  expect(currentLanguageCode()).toBe(code)
})

test('a switch reaches the texts, the requests, the widget and every reader at once', async () => {
  httpClient.setHeader('language', currentLanguageCode)
  speak('ko')
  kvSetString(StorageKeys.Language, 'en')
  reloadGlobalLanguage('en')
  const setLanguageForWidget = jest.spyOn(widget, 'setLanguageCodeForWidget')
  const { seen } = fakeService()
  const { result } = renderHook(useLanguage)
  const state = async () => {
    await apiPost('/x')
    const { headers } = seen.at(-1)!
    const { language } = result.current
    return [language, getMessage('Alert.confirm.button.title'), headers.language]
  }
  const switchTo = (code?: string) => act(() => updateLanguage(result.current.setLanguage, code))

  switchTo('ja')
  expect(await state()).toEqual(['en', 'Confirm', 'en'])
  expect(setLanguageForWidget).not.toHaveBeenCalled()
  // Without a code it is the device's, which is stored like any other.
  switchTo()
  expect(await state()).toEqual(['ko', '확인', 'ko'])
  expect(setLanguageForWidget).toHaveBeenCalledWith('ko')
  expect(kvGetString(StorageKeys.Language)).toBe('ko')
})

test.each([
  [undefined, ''],
  ['', ''],
  ['ko', '한국어'],
  ['fr', undefined],
])('the language %p is called %p', (code, name) => expect(getLanguageName(code)).toBe(name))
