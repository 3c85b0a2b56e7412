import { getImageUrlSized } from '@/core/images/addresses'
import type { CampaignRecord } from '@/features/news/api/campaigns'

/** Empty for a campaign without a picture. */
export const campaignPicture = ({ background_image }: CampaignRecord) =>
  background_image ? getImageUrlSized(background_image, '1200') : ''
