import { act, render, screen } from '@testing-library/react-native'
import { WebView } from 'react-native-webview'
import { serviceLinks } from '@/core/config/serviceLinks'
import { appState } from '@/core/device/appState'
import { openPage } from '@/core/links/openPage'
import { WebPage } from './WebPage'

jest.mock('react-native-webview', () => ({
  WebView: class extends jest.requireActual<typeof import('react')>('react').Component {
    override render = () => null
  },
}))
jest.mock('@/core/links/openPage', () => ({ openPage: jest.fn() }))

test("only the service's own pages open in place of one another", () => {
  render(<WebPage url={`${serviceLinks.web}/en/terms/privacy`} />)
  const { originWhitelist, onShouldStartLoadWithRequest } = screen.UNSAFE_getByType(WebView).props
  const follow = (url: string) => onShouldStartLoadWithRequest?.({ url } as never)
  expect(follow(`${serviceLinks.web}/en/terms/refund`)).toBe(true)
  expect(openPage).not.toHaveBeenCalled()
  const others = ['https://evil.example/', `${serviceLinks.web}.evil.example/`, 'market://details']
  expect(others.map(follow)).toEqual([false, false, false])
  expect(jest.mocked(openPage).mock.calls).toEqual(others.map(address => [address]))
  // The library asks only about what is listed, and hands the rest to the system.
  expect(originWhitelist).toEqual(['*'])
})

test('a page that Android has ended, or replaced by a strange one, opens anew', async () => {
  jest.spyOn(appState, 'current').mockReturnValue('active')
  render(<WebPage url={`${serviceLinks.web}/en/terms/privacy`} />)
  const page = () => screen.UNSAFE_getByType(WebView)
  const load = (url: string) =>
    act(() => page().props.onLoadStart?.({ nativeEvent: { url } } as never))
  const first = page().instance
  load(`${serviceLinks.web}/en/terms/refund`)
  expect(page().instance).toBe(first)
  load('https://evil.example/')
  const second = page().instance
  expect(second).not.toBe(first)
  await act(async () => page().props.onRenderProcessGone?.({} as never))
  expect(page().instance).not.toBe(second)
})
