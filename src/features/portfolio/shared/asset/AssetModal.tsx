import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import type { ProfileAsset, ProfileKeySummary } from '@/core/profiles/profile'
import { rememberUser } from '@/core/session/currentUser'
import { spacing } from '@/core/theme/theme'
import { writePrice } from '@/ui/PriceInput/priceText'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { AssetDetail } from './AssetDetail'
import { EntryPriceForm } from './EntryPriceForm'
import { latestOf } from './latestOf'

type Props = {
  /** Opened with the asset that was pressed. */
  sheet: Sheet<ProfileAsset>
  /** The portfolio that it belongs to: while the sheet is open, its figures move along. */
  keys?: readonly ProfileKeySummary[]
  /** The portfolio is the user's own, who may change something about it. */
  isMe: boolean
  /** Shows the asset as a card to share; only the own profile can. */
  openShareModal?: (asset: ProfileAsset) => void
}

/** One holding or position in detail, always with exact figures. */
export const AssetModal = ({ sheet, keys, ...owner }: Props) => (
  <ZelBottomSheetModal sheet={sheet} name="Asset" isBarVisible contentStyle={styles.content}>
    {pressed => <AssetPages sheet={sheet} {...latestOf(pressed, keys)} {...owner} />}
  </ZelBottomSheetModal>
)

type PagesProps = Omit<Props, 'keys'> & {
  asset: ProfileAsset
  /** Only its last figures are known. */
  isGone: boolean
}

function AssetPages({ sheet, asset, isGone, isMe, openShareModal }: PagesProps) {
  const [isSameUser] = useState(rememberUser)
  const [isEditing, setIsEditing] = useState(false)
  // The typed price is read at the rate at which the old one was written into the field.
  const [currency] = useState(useCurrency().currency)
  const [oldPrice] = useState(() => writePrice(asset.avg_buy_price, currency))
  const [price, setPrice] = useState(oldPrice)
  const shared = { sheet, asset, isSameUser }

  return isEditing && !isGone ? (
    <EntryPriceForm
      {...shared}
      currency={currency}
      oldPrice={oldPrice}
      price={price}
      onChangePrice={setPrice}
      onLeave={() => setIsEditing(false)}
    />
  ) : (
    <AssetDetail
      {...shared}
      isGone={isGone}
      isMe={isMe}
      openShareModal={openShareModal}
      onEditPrice={() => setIsEditing(true)}
    />
  )
}

const styles = StyleSheet.create({
  content: {
    gap: spacing.spacing_15,
    paddingHorizontal: spacing.spacing_20,
    paddingBottom: spacing.spacing_30,
  },
})
