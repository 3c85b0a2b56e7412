import { IMAGE_URI_END_POINT } from '@/core/config/constants'

export enum ImageKind {
  Thumbnail = 'thumbnail',
  Image = 'image',
  Symbol = 'symbol',
}

const WIDTHS: Record<ImageKind, string> = { thumbnail: '250', image: '800', symbol: '50' }

type Address = string | null | undefined

const SHORTEST_ADDRESS = 10

/** The address of a copy of the picture so many pixels wide; pictures from elsewhere come as they are. */
export function getImageUrlSized(address: Address, width: string) {
  if (!address || address.length < SHORTEST_ADDRESS) return ''
  if (!address.includes(IMAGE_URI_END_POINT)) return address
  const separator = address.includes('?') ? '&' : '?'
  return `${address}${separator}type=webp&width=${width}&nocrop=true&quality=95&action=resize`
}

export const getImageUrl = (address: Address, kind: ImageKind = ImageKind.Image) =>
  getImageUrlSized(address, WIDTHS[kind])

export const getThumbnailUrl = (address: Address) => getImageUrl(address, ImageKind.Thumbnail)

export const getSymbolUrl = (address: Address) => getImageUrl(address, ImageKind.Symbol)
