import { render, screen } from '@testing-library/react-native'
import { WebView } from 'react-native-webview'
import { serviceLinks } from '@/core/config/serviceLinks'
import { openPage } from '@/core/links/openPage'
import { WebPage } from './WebPage'

jest.mock('react-native-webview', () => ({ WebView: () => null }))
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
