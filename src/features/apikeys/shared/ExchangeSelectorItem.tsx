import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import { navigate } from '@/core/navigation/navigation'
import { GuideId } from '@/core/state/appTour'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { AppTourWrapper } from '@/ui/AppTourWrapper/AppTourWrapper'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'

type Props = {
  exchange: ExchangeRecord
  selectedExchange?: ExchangeRecord
  handleSelect: (exchange: ExchangeRecord) => void
}

/** One cell of the grid. The tour of the registration shows the list by that of Binance. */
export function ExchangeSelectorItem(props: Props) {
  const cell = (
    <View style={styles.place}>
      <Cell {...props} />
    </View>
  )
  if (props.exchange.name !== 'binance') return cell
  return (
    <AppTourWrapper
      id={GuideId.ApiRegisterSelectExchange}
      onPreviousPress={() => navigate(SCREEN.ProfileMine)}
      onNextPress={() => navigate(SCREEN.ApiCreateContainer, { exchange: 'binance' })}
    >
      {cell}
    </AppTourWrapper>
  )
}

/** An exchange with what it gives a new customer. */
function Cell({ exchange, selectedExchange, handleSelect }: Props) {
  const { colors, typography } = useAppTheme()
  const isSelected = exchange.name === selectedExchange?.name
  const benefit = exchange.guide?.benefit_signup
  return (
    <Pressable
      focusInside
      role="radio"
      aria-checked={isSelected}
      onPress={() => handleSelect(exchange)}
      underlayColor={isSelected ? colors.Primary_Tint03 : colors.Gray07}
      style={[
        styles.cell,
        isSelected
          ? { backgroundColor: colors.Primary_Tint02, borderColor: colors.Primary }
          : { backgroundColor: colors.Background, borderColor: colors.Gray06 },
      ]}
    >
      <ExchangeTag
        exchange={exchange.name}
        iconStyle={styles.icon}
        textStyle={typography.bodySmall}
      />
      {benefit ? (
        <Text font="caption2" color="Primary_Shade">
          {benefit}
        </Text>
      ) : null}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  place: { width: '48.9%' },
  cell: {
    flexGrow: 1,
    minHeight: 65,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing_05,
    padding: spacing.spacing_10,
    borderWidth: 1,
    borderRadius: rounded.radius_05,
  },
  icon: { width: 18, height: 18 },
})
