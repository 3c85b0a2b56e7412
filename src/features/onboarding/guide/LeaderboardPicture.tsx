import { Circle, G, Path } from 'react-native-svg'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { GuideFace, type FaceLook } from './GuideFace'
import { GuidePicture, LiftedCard, Words } from './GuidePicture'

type Trader = { look: FaceLook; name: string; exchange: string; profit: string }

const first: Trader = {
  look: 'short',
  name: 'NorthStar',
  exchange: 'Binance',
  profit: '12.4%',
}
const others: Trader[] = [
  { look: 'bun', name: 'Tidewater', exchange: 'OKX', profit: '9.8%' },
  { look: 'beard', name: 'SlowHand', exchange: 'Bybit', profit: '8.1%' },
  { look: 'long', name: 'Marigold', exchange: 'Upbit', profit: '6.5%' },
  { look: 'cap', name: 'Evergreen', exchange: 'Bitget', profit: '5.2%' },
]

/** The ranking, with its first trader in front. */
export function LeaderboardPicture() {
  const { colors } = useAppTheme()
  return (
    <GuidePicture
      title={getMessage('navigation.Main.leaderboard')}
      front={
        <LiftedCard x={25} y={66} width={310} height={68}>
          <Words x={22} y={39} size={14} bold anchor="middle">
            1
          </Words>
          <GuideFace x={60} y={34} size={42} look={first.look} />
          <Words x={92} y={31} size={15} bold>
            {first.name}
          </Words>
          <Words x={92} y={48} size={11} color={colors.Gray03}>
            {first.exchange}
          </Words>
          <Words x={256} y={39} size={15} bold anchor="end" color={colors.Primary_Shade}>
            {first.profit}
          </Words>
          <Circle cx={283} cy={34} r={13} fill={colors.Primary} />
          <Path
            d="M277.5 34h11M283 28.5v11"
            stroke={colors.White}
            strokeWidth={2}
            strokeLinecap="round"
          />
        </LiftedCard>
      }
    >
      {others.map(({ look, name, exchange, profit }, at) => (
        <G key={name} y={146 + at * 48}>
          <Words x={83} y={28} size={11} anchor="middle" color={colors.Gray02}>
            {String(at + 2)}
          </Words>
          <GuideFace x={111} y={24} size={30} look={look} />
          <Words x={134} y={22} size={12} bold>
            {name}
          </Words>
          <Words x={134} y={35} size={9} color={colors.Gray03}>
            {exchange}
          </Words>
          <Words x={280} y={28} size={12} bold anchor="end" color={colors.Primary_Shade}>
            {profit}
          </Words>
        </G>
      ))}
    </GuidePicture>
  )
}
