import type { ProfileAsset } from '@/core/profiles/profile'
import { Look } from '@/ui/gallery/Look'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { AssetModal } from './AssetModal'

const coin: ProfileAsset = {
  symbol: 'ETH',
  name: 'Ethereum',
  logo: '',
  wallet: 'Spot',
  amount: 0.85,
  current_value: 2409.92,
  initial_value: 2563.74,
  pnl: -153.82,
  unrealised_pnl: -153.82,
  profit: -6,
  current_price: 2835.2,
  avg_buy_price: 3016.17,
  avg_entry_price: 3016.17,
  price_in_base: 2835.2,
  leverage: 1,
  cross_margin: false,
  is_position: false,
  is_margin: false,
  is_base: false,
  is_edit: false,
  key_id: 'k1',
  key_name: 'Main',
  exchange: 'binance',
}
const long = { ...coin, wallet: 'Futures', is_position: true, is_margin: true, leverage: 10 }

const ASSETS: Record<string, ProfileAsset> = {
  'a coin': coin,
  'with a changed price': { ...coin, is_edit: true },
  'the money of the account': { ...coin, symbol: 'USDT', name: 'Tether', is_base: true },
  'a long position': long,
  'a short one, cross margin': { ...long, amount: -0.85, cross_margin: true, pnl: 153.82 },
  'a position in the money of the account': { ...long, is_base: true },
  'very small and very long': {
    ...coin,
    symbol: '1000000MOGWHATEVER',
    name: 'A coin whose name goes on and on',
    wallet: 'Isolated margin wallet',
    amount: 123_456_789_012.345,
    current_price: 0.00000000846,
    avg_buy_price: 0.00000000512,
    current_value: 9_876_543_210.12,
  },
}

export function Gallery() {
  const own = useBottomSheetModal<ProfileAsset>()
  const others = useBottomSheetModal<ProfileAsset>()
  return (
    <>
      <Look name="the user's own">
        {Object.entries(ASSETS).map(([name, asset]) => (
          <ZelButton key={name} type="border" text={name} onPress={() => own.open(asset)} />
        ))}
      </Look>
      <Look name="somebody else's">
        <ZelButton type="border" text="theirs" onPress={() => others.open(long)} />
      </Look>
      <AssetModal sheet={own} isMe />
      <AssetModal sheet={others} isMe={false} />
    </>
  )
}
