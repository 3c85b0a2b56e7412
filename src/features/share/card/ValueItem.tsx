import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { signOf } from '@/core/display/decimals'
import { displayBalance } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import { useMyProfile } from '@/core/session/useMyProfile'
import type { UserGraphRow } from '@/features/portfolio/api/graph'
import { getMessage } from '@/i18n/getMessage'
import { GradientStyleText } from '@/ui/GradientStyleText/GradientStyleText'
import { useCardField } from './card'
import { CardText } from './CardText'
import type { SnsCardFormat } from './designs'
import { SnsDateBadge } from './SnsDateBadge'
import { SnsLineChart } from './SnsLineChart'
import { useCardGraph } from './useCardGraph'

type Props = {
  title: string
  text: string
  /** Decides about the colours; a value that has none is neither good nor bad. */
  sign?: number
  /** Each day's value. */
  course: (number | undefined)[]
  lineColor: string
  /** Stands large at the top, with its course. */
  isFirst: boolean
  /** Above it, when it stands there. */
  paddingTop?: number
}

/** The colours of a large number, by its sign. */
function getGradientColor({ id }: SnsCardFormat, sign = 0) {
  const family = id === 'second' ? 'snsSecond' : 'snsDefault'
  if (sign === 0) return family
  return `${family}${sign > 0 ? 'Plus' : 'Minus'}`
}

function ValueItem({ title, text, sign, course, lineColor, isFirst, paddingTop = 20 }: Props) {
  const type = useCardField('type')
  if (isFirst) {
    return (
      <View style={[styles.headline, { paddingTop }]}>
        <View style={styles.group}>
          <CardText text={title} size={15} lineHeight={21} color={type.textPrimaryColor} isBold />
          <GradientStyleText shouldTruncate numberOfLine={1} style={styles.number}>
            {`<gradient color=${getGradientColor(type, sign)} size=snsMainNumber>${text}</gradient>`}
          </GradientStyleText>
          <SnsDateBadge />
        </View>
        <SnsLineChart values={course} width={230} height={100} customColor={lineColor} />
      </View>
    )
  }
  const ofSign = (sign ?? 0) > 0 ? type.textValuePlusColor : type.textValueMinusColor
  return (
    <View style={styles.row}>
      <CardText text={title} size={13} lineHeight={18} color={type.textLabelColor} />
      <CardText
        text={text}
        size={15}
        lineHeight={21}
        color={sign ? ofSign : type.textPrimaryColor}
        isBold
      />
    </View>
  )
}

type ItemProps = { isFirst: boolean }

const latestOf = (rows: readonly UserGraphRow[] = []) => rows.at(-1)

/** A result as it is written, with the plus and the colours that go with that. */
function useResult(latest: number | undefined, written: string) {
  const { graphLinePlusColor, graphLineMinusColor } = useCardField('type')
  const sign = signOf(written)
  const isPlus = latest !== undefined && sign >= 0
  return {
    text: sign > 0 ? `+ ${written}` : written,
    sign,
    lineColor: isPlus ? graphLinePlusColor : graphLineMinusColor,
  }
}

export function SnsProfit({ isFirst }: ItemProps) {
  const { data: rows = [] } = useCardGraph()
  const latest = latestOf(rows)?.score
  return (
    <ValueItem
      {...useResult(latest, `${displayPercent(latest)}%`)}
      title={getMessage('SnsCard.Common.profit.text')}
      course={rows.map(({ score }) => score)}
      isFirst={isFirst}
      paddingTop={0}
    />
  )
}

export function SnsEarnings({ isFirst }: ItemProps) {
  const { data: rows = [] } = useCardGraph()
  const { currency } = useCurrency()
  const latest = latestOf(rows)?.earn
  return (
    <ValueItem
      {...useResult(latest, displayBalance(currency, latest))}
      title={getMessage('SnsCard.Common.earnings.text')}
      course={rows.map(({ earn }) => earn)}
      isFirst={isFirst}
    />
  )
}

export function SnsBalance({ isFirst }: ItemProps) {
  const { data: rows = [] } = useCardGraph()
  const { currency } = useCurrency()
  const { myProfile } = useMyProfile()
  return (
    <ValueItem
      title={getMessage('SnsCard.Common.balance.text')}
      text={displayBalance(currency, myProfile?.total_value)}
      course={rows.map(({ balance }) => balance)}
      lineColor={useCardField('type').graphLineBalanceColor}
      isFirst={isFirst}
    />
  )
}

const styles = StyleSheet.create({
  headline: { alignSelf: 'stretch', alignItems: 'center', gap: 10, paddingBottom: 20 },
  group: { alignSelf: 'stretch', alignItems: 'center', gap: 5 },
  number: { alignSelf: 'stretch', textAlign: 'center' },
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
  },
})
