import { StyleSheet, View } from 'react-native'
import Svg, { Circle, G } from 'react-native-svg'
import { displayPercent } from '@/core/display/numbers'
import { useMyProfile } from '@/core/session/useMyProfile'
import { getMessage } from '@/i18n/getMessage'
import { useCardField } from './card'
import { CardText } from './CardText'
import { portfolioTokens, type SnsPortfolioToken } from './portfolioTokens'
import { SnsDateBadge } from './SnsDateBadge'

/** What the user holds, by its share: with a ring and a title where it stands first. */
export function SnsPortfolio({ isFirst }: { isFirst: boolean }) {
  const { textPrimaryColor, viewPortfolioOtherColor } = useCardField('type')
  const { myProfile } = useMyProfile()
  const tokens = portfolioTokens(myProfile?.token_distribution ?? [], {
    token: getMessage('SnsCard.SnsCardFront.portfolio.other.text'),
    color: viewPortfolioOtherColor,
  })
  const list =
    tokens.length > 0 ? (
      <SnsPortfolioList portfolioTokenList={tokens} />
    ) : (
      <CardText
        text={getMessage('SnsCard.SnsCardFront.empty.portfolio.text')}
        size={13}
        lineHeight={18}
        color={textPrimaryColor}
        style={styles.none}
      />
    )
  if (!isFirst) return list
  return (
    <View style={styles.headline}>
      <CardText
        text={getMessage('SnsCard.Common.portfolio.text')}
        size={15}
        lineHeight={21}
        color={textPrimaryColor}
        isBold
      />
      <SnsPortfolioGraph portfolioTokenList={tokens} />
      {list}
      <SnsDateBadge isPortfolio />
    </View>
  )
}

type Props = { portfolioTokenList: SnsPortfolioToken[] }

const RADIUS = 55
const STROKE = 25
const SIDE = 2 * RADIUS + 20
const MIDDLE = RADIUS + 10
const PATH = RADIUS - STROKE / 2
const LENGTH = 2 * Math.PI * PATH

function SnsPortfolioGraph({ portfolioTokenList }: Props) {
  const { viewPortfolioOtherColor } = useCardField('type')
  const arc = { cx: MIDDLE, cy: MIDDLE, r: PATH, fill: 'none', strokeWidth: STROKE }
  // Its round ends would make a dot of an arc without a length.
  const arcs = portfolioTokenList.filter(({ end }) => end > 0).reverse()
  return (
    <Svg width={SIDE} height={SIDE} aria-hidden>
      <Circle {...arc} stroke={viewPortfolioOtherColor} />
      <G rotation={-90} origin={`${MIDDLE}, ${MIDDLE}`}>
        {arcs.map(({ token, color, end }, at) => {
          const part = {
            ...arc,
            strokeLinecap: 'round',
            strokeDasharray: `${(LENGTH * end) / 100} ${LENGTH}`,
          } as const
          return (
            <G key={token}>
              {/* The largest lies on top and throws a shadow on the others. */}
              {at === arcs.length - 1 && arcs.length > 1 && (
                <Circle {...part} x={1} y={-3} stroke="#000000" strokeOpacity={0.25} />
              )}
              <Circle {...part} stroke={color} />
            </G>
          )
        })}
      </G>
    </Svg>
  )
}

function SnsPortfolioList({ portfolioTokenList }: Props) {
  const { textPrimaryColor } = useCardField('type')
  return (
    <View style={styles.list}>
      {portfolioTokenList.map(({ token, percent, color }) => (
        <View key={token} style={styles.row}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <CardText
            text={token}
            size={13}
            lineHeight={18}
            color={textPrimaryColor}
            numberOfLines={1}
            style={styles.token}
          />
          <CardText
            text={`${displayPercent(percent)}%`}
            size={14}
            lineHeight={20}
            color={textPrimaryColor}
          />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  headline: { alignSelf: 'stretch', alignItems: 'center' },
  none: { marginVertical: 10, textAlign: 'center' },
  list: { alignSelf: 'stretch', gap: 5, paddingVertical: 15, paddingHorizontal: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  dot: { width: 7, height: 7, borderRadius: 3.5 },
  token: { flex: 1 },
})
