import { G, Rect } from 'react-native-svg'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { GuideLine } from './GuideLine'
import { GuidePicture, LiftedCard, Words } from './GuidePicture'

const exchanges = [
  { name: 'Binance', mark: 'B', color: '#E5A800', balance: '$42,180.10', share: 0.5 },
  { name: 'Bybit', mark: 'Y', color: '#3F4A63', balance: '$27,905.75', share: 0.33 },
  { name: 'Upbit', mark: 'U', color: '#2A63C8', balance: '$14,129.45', share: 0.17 },
]
const days = [0.1, 0.2, 0.16, 0.34, 0.3, 0.42, 0.38, 0.56, 0.5, 0.7, 0.66, 0.82, 0.78, 0.96]

/** What the user has in all, and in front of it the exchanges where it lies. */
export function PortfolioPicture() {
  const { colors } = useAppTheme()
  return (
    <GuidePicture
      title={getMessage('navigation.Main.profile')}
      front={
        <LiftedCard x={25} y={188} width={310} height={138}>
          {exchanges.map(({ name, mark, color, balance, share }, at) => (
            <G key={name} y={9 + at * 40}>
              <Rect x={16} y={6} width={28} height={28} rx={8} fill={color} />
              <Words x={30} y={25} size={14} bold anchor="middle" color={colors.White}>
                {mark}
              </Words>
              <Words x={56} y={19} size={13} bold>
                {name}
              </Words>
              <Words x={294} y={19} size={13} bold anchor="end">
                {balance}
              </Words>
              <Rect x={56} y={27} width={238} height={4} rx={2} fill={colors.Gray07} />
              <Rect x={56} y={27} width={238 * share} height={4} rx={2} fill={colors.Primary} />
            </G>
          ))}
        </LiftedCard>
      }
    >
      <Words x={82} y={74} size={10} color={colors.Gray03}>
        {getMessage('Copybot.Copybot.assets.totalBalance')}
      </Words>
      <Words x={82} y={98} size={22} bold>
        $84,215.30
      </Words>
      <Words x={82} y={115} size={11} color={colors.Primary_Shade}>
        +$9,120.44 (12.15%)
      </Words>
      <GuideLine x={82} y={124} width={196} height={76} values={days} />
    </GuidePicture>
  )
}
