import { UserPrivacy } from '@/core/profiles/profile'
import { Look } from '@/ui/gallery/Look'
import { TokenDistribution } from './TokenDistribution'

const tokens = ['BTC', 'ETH', 'USDT', 'SOL', 'A TOKEN WITH A LONG NAME', 'DOGE', 'XRP'].map(
  (symbol, at) => ({ symbol, logo: '', percentage: [38.2, 21.5, 14, 10.3, 8, 5, 3][at]! }),
)
const viewer = { isMe: false, isManager: false }

export const Gallery = () => (
  <>
    <Look name="exact">
      <TokenDistribution {...viewer} token_distribution={tokens} total_value={1_284_312.5} />
    </Look>
    <Look name="approximate">
      <TokenDistribution
        {...viewer}
        token_distribution={tokens.slice(0, 2)}
        total_value={1_284_312.5}
        privacy_level={UserPrivacy.Private}
      />
    </Look>
    <Look name="a single token">
      <TokenDistribution
        {...viewer}
        token_distribution={[{ symbol: 'BTC', logo: '', percentage: 100 }]}
        total_value={0.4}
      />
    </Look>
    <Look name="no token">
      <TokenDistribution {...viewer} total_value={0} />
    </Look>
  </>
)
