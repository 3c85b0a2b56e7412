import { render, screen, userEvent } from '@testing-library/react-native'
import { PUBLIC_WEB_URL } from '@/core/config/constants'
import { trace } from '@/core/device/trace'
import { openWeb } from '@/core/links/openWeb'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvSetString } from '@/core/storage/store'
import { lightTheme } from '@/core/theme/theme'
import { TagStyleText } from './TagStyleText'

jest.mock('@/core/links/openWeb', () => ({ openWeb: jest.fn(), openIntercom: jest.fn() }))

test('a press counts on the marked words only', async () => {
  const onPress = jest.fn()
  render(
    <TagStyleText onPress={onPress}>
      {'No key yet. <tag underline=true>Connect one</tag> <tag color=green>now</tag>'}
    </TagStyleText>,
  )
  await userEvent.press(screen.getByText(/No key yet/))
  expect(onPress).not.toHaveBeenCalled()
  await userEvent.press(screen.getByText('Connect one'))
  await userEvent.press(screen.getByText('now'))
  expect(onPress).toHaveBeenCalledTimes(2)
})

test('marked words are bold, coloured and underlined', () => {
  render(<TagStyleText>{'<tag bold=true color=red underline=true>Warning</tag>'}</TagStyleText>)
  expect(screen.getByText('Warning')).toHaveStyle({
    fontWeight: 'bold',
    color: lightTheme.colors.Red_Shade,
    textDecorationLine: 'underline',
  })
})

test('a link opens its page in the language of the app', async () => {
  kvSetString(StorageKeys.Language, 'ko')
  const events: unknown[] = []
  trace.listen(({ values }) => events.push(values))
  render(<TagStyleText>{'<tag underline=true link=privacy>개인정보</tag>'}</TagStyleText>)
  await userEvent.press(screen.getByText('개인정보'))
  expect(events).toEqual([
    ['(action) common__open_url', { type: 'privacy' }],
    ['(action) tag_style_text__website_privacy'],
  ])
  expect(openWeb).toHaveBeenCalledWith(`${PUBLIC_WEB_URL}/ko/terms/privacy`)
})
