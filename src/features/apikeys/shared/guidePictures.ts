import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import { getImageUrlSized } from '@/core/images/addresses'

/** Pictures of an exchange's own pages that show which permissions a key needs, as the image viewer takes them. */
export const guidePicturesOf = (exchange?: ExchangeRecord) =>
  (exchange?.guide_screenshot ?? []).map(({ image }) => ({ uri: getImageUrlSized(image, '1600') }))
