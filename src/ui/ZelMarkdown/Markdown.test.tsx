import { act, render, screen, userEvent } from '@testing-library/react-native'
import { serviceLinks } from '@/core/config/serviceLinks'
import { openWeb } from '@/core/links/openWeb'
import { FitFastImage } from '../FitFastImage/FitFastImage'
import { Markdown } from './Markdown'

jest.mock('@/core/links/openWeb', () => ({ openWeb: jest.fn() }))

test('a link without a host leads to the web site, also when its picture has failed', async () => {
  render(<Markdown text="[![](https://a.example/gone.png)](/en/announce/45)" />)
  act(() => screen.UNSAFE_getByType(FitFastImage).props.onError())
  await userEvent.press(screen.getByText('/en/announce/45'))
  expect(openWeb).toHaveBeenCalledWith(`${serviceLinks.web}/en/announce/45`)
})
