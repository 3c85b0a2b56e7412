import { Circle, Path, Rect } from 'react-native-svg'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { GuideFace, type FaceLook } from './GuideFace'
import { GuideLine } from './GuideLine'
import { GuidePicture, LiftedCard, Words } from './GuidePicture'

const days = [0.05, 0.14, 0.1, 0.24, 0.36, 0.3, 0.48, 0.44, 0.62, 0.74, 0.68, 0.95]

/** A copy leader, whose order is followed by the same one of the user. */
export function CopyTradingPicture() {
  const { colors } = useAppTheme()
  return (
    <GuidePicture
      title={getMessage('navigation.Main.copyTrading')}
      front={
        <>
          <Order
            x={25}
            y={186}
            look="bun"
            who={getMessage('StartCopy.StartCopyOptionReview.review.leader')}
            amount="1.2 BTC"
          />
          <Order
            x={75}
            y={262}
            look="cap"
            who={getMessage('StartCopy.StartCopyOptionReview.review.me')}
            amount="0.012 BTC"
          />
          <Path
            d="M48 252v28a12 12 0 0 0 12 12h6M60 286l6 6-6 6"
            fill="none"
            stroke={colors.Primary}
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </>
      }
    >
      <GuideFace x={101} y={81} size={38} look="bun" />
      <Words x={128} y={79} size={13} bold>
        Tidewater
      </Words>
      <Words x={128} y={94} size={10} color={colors.Gray03}>
        {getMessage('CopyTrading.CopyTradingGuide.copyleader.header')}
      </Words>
      <Words x={278} y={87} size={15} bold anchor="end" color={colors.Primary_Shade}>
        9.8%
      </Words>
      <GuideLine x={82} y={110} width={196} height={84} values={days} />
    </GuidePicture>
  )
}

type OrderProps = { x: number; y: number; look: FaceLook; who: string; amount: string }

function Order({ x, y, look, who, amount }: OrderProps) {
  const { colors } = useAppTheme()
  return (
    <LiftedCard x={x} y={y} width={260} height={60}>
      <GuideFace x={34} y={30} size={36} look={look} />
      <Words x={62} y={27} size={11} color={colors.Gray03}>
        {who}
      </Words>
      <Words x={62} y={44} size={14} bold>
        {amount}
      </Words>
      <Rect x={172} y={18} width={44} height={24} rx={12} fill={colors.Primary_Tint01} />
      <Words x={194} y={34} size={12} bold anchor="middle" color={colors.Primary_Shade}>
        {getMessage('constants.order.type.buy')}
      </Words>
      <Circle cx={234} cy={30} r={9} fill={colors.Primary} />
      <Path
        d="M230 30.5l3 3 5.5-6"
        fill="none"
        stroke={colors.White}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </LiftedCard>
  )
}
