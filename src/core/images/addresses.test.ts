import { IMAGE_URI_END_POINT } from '@/core/config/constants'
import { getImageUrl, getSymbolUrl, getThumbnailUrl } from './addresses'

const picture = `${IMAGE_URI_END_POINT}posts/1.png`
const sized = (width: number) => `type=webp&width=${width}&nocrop=true&quality=95&action=resize`

test.each([
  [getImageUrl(picture), `${picture}?${sized(800)}`],
  [getThumbnailUrl(`${picture}?v=2&type=a`), `${picture}?v=2&type=a&${sized(250)}`],
  [getSymbolUrl('https://elsewhere.example/btc.png'), 'https://elsewhere.example/btc.png'],
  [getThumbnailUrl('123456789'), ''],
  [getThumbnailUrl(undefined), ''],
])('%p is %p', (address, expected) => expect(address).toBe(expected))
