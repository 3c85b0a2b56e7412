import { wait } from '@/core/config/time'
import { numberOf } from '@/core/display/decimals'
import { apiEditKey } from '@/core/exchanges/apiKeys'
import { tellOfSuccess } from '@/core/feedback/tellOfSuccess'
import { ApiFailure, successOnly, type About } from '@/core/http/results'
import type { ProfileAsset } from '@/core/profiles/profile'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { askOnce } from '@/core/query/reload'
import { whenCurrent } from '@/core/session/currentUser'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { myProfileOf } from '@/core/session/useMyProfile'
import { getMessage } from '@/i18n/getMessage'
import { apiClosePosition } from '../../api/positions'
import { isSameAsset } from './latestOf'

/** An exchange needs a moment until an account shows what was traded on it. */
const SETTLING = 1500
/** The sheet has left by then. */
const AFTER_SHEET = 500

const sideOf = ({ amount }: ProfileAsset) => (amount < 0 ? 'short' : 'long')

/** What lies on a key of the user's at this moment. */
async function assetsOn(keyId: string, userId: string) {
  const profile = await askOnce(myProfileOf(userId))
  const assets = profile?.key_summary?.find(({ key_id }) => key_id === keyId)?.assets
  // An absent list is not an empty one.
  if (!assets) throw new ApiFailure()
  return assets
}

/** Wherever the user's portfolio is shown, it is asked for anew. */
function showChanges(userId: string) {
  const { mine, profileOther } = QueryCacheKeys
  const keys = [
    mine.getMe(userId),
    mine.getProfile(userId),
    profileOther.getProfileOther(userId, userId),
  ]
  for (const queryKey of keys) void queryClient.invalidateQueries({ queryKey })
}

/** Tells that a change was made, as soon as the user for whom it was made is there. */
async function tellAfter(time: number, userId: string, symbol: string, text: string) {
  await wait(time)
  await whenCurrent(userId)
  tellOfSuccess(text, symbol)
}

const aboutAsset = ({ symbol }: ProfileAsset) => ({
  name: symbol,
  place: getMessage('navigation.Main.profile'),
})

const closingOf = (position: ProfileAsset) =>
  `close ${sideOf(position)} ${position.symbol} on ${position.key_id}`

export const useIsClosing = (position: ProfileAsset) => useIsUnderWay(closingOf(position))

export function closePosition(position: ProfileAsset) {
  const { key_id, symbol } = position
  const side = sideOf(position)
  const isThisOne = (other: ProfileAsset) =>
    other.is_position &&
    other.symbol === symbol &&
    sideOf(other) === side &&
    // Without an amount nobody knows that it is closed.
    Number(other.amount) !== 0
  const isGone = async (userId: string) => {
    await wait(SETTLING)
    return (await assetsOn(key_id, userId)).every(other => !isThisOne(other))
  }

  return sendOnce({
    what: closingOf(position),
    about: aboutAsset(position),
    call: () => successOnly(apiClosePosition(key_id, symbol, side)),
    mayBeLate: true,
    // Of an empty position nothing would show whether it was closed.
    look: isThisOne(position) ? isGone : undefined,
    apply(userId) {
      const text = getMessage('Profile.KeysList.AssetModal.marketClose.success.desc')
      void tellAfter(SETTLING, userId, symbol, text).then(() => showChanges(userId))
    },
  })
}

const entryPriceOf = ({ symbol, key_id }: ProfileAsset) => `entry price of ${symbol} on ${key_id}`

export const useIsEntryPriceUnderWay = (asset: ProfileAsset) => useIsUnderWay(entryPriceOf(asset))

/** Sets what was paid for a coin, in US dollars; "0" goes back to the market price. */
export function changeEntryPrice(
  asset: ProfileAsset,
  price: string,
  tell?: (failure: unknown, about?: About) => void,
) {
  const { key_id, symbol } = asset
  // The same coin in another wallet may never have had a price of its own.
  const isThisOne = isSameAsset(asset)
  const isChanged = (other: ProfileAsset) =>
    isThisOne(other) &&
    (price === '0'
      ? !other.is_edit
      : other.is_edit && numberOf(other.avg_buy_price) === Number(price))

  return sendOnce({
    what: entryPriceOf(asset),
    about: aboutAsset(asset),
    call: () => successOnly(apiEditKey({ id: key_id, buy_average: price, symbol })),
    look: async userId => (await assetsOn(key_id, userId)).some(isChanged),
    apply(userId) {
      showChanges(userId)
      const text = getMessage('Profile.KeysList.AssetModal.editBuyPrice.success.desc')
      void tellAfter(AFTER_SHEET, userId, symbol, text)
    },
    tell,
  })
}
