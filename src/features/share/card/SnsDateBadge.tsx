import { StyleSheet, View } from 'react-native'
import { getMessage } from '@/i18n/getMessage'
import { useCardField } from './card'
import { CardText } from './CardText'
import { useCardGraph } from './useCardGraph'

/** How many days the card tells of: fewer than chosen, where there are fewer. */
export function getDuringDate(period: string, rows: number) {
  const days = Number(period)
  // The first row is the state from which the days begin.
  return rows === days + 1 ? days : rows
}

/** `isPortfolio` draws a line on both sides, and nothing where the portfolio stands alone. */
export function SnsDateBadge({ isPortfolio = false }: { isPortfolio?: boolean }) {
  const { badgeColor, badgeLineColor, headerColor } = useCardField('type')
  const period = useCardField('duringDate')
  const items = useCardField('activeItem')
  const { data: rows } = useCardGraph()
  if (!rows || (isPortfolio && items.length === 1)) return null
  const line = isPortfolio && <View style={[styles.line, { backgroundColor: badgeLineColor }]} />
  return (
    <View style={styles.row}>
      {line}
      <View style={[styles.badge, { backgroundColor: badgeColor }]}>
        <CardText
          text={getMessage('SnsCard.Common.period.text', {
            day: getDuringDate(period, rows.length),
          })}
          size={11}
          lineHeight={13}
          color={headerColor}
        />
      </View>
      {line}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  line: { flex: 1, height: 1 },
  badge: { paddingVertical: 3, paddingHorizontal: 7, borderRadius: 15 },
})
