import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { formatDate } from '@/core/display/dates'
import { displayExactPrice } from '@/core/display/money'
import { useExchange } from '@/core/exchanges/exchanges'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { boldWeight } from '@/core/theme/typography'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { BaseText } from '@/ui/platform/BaseText'
import { Pressable } from '@/ui/platform/Pressable'
import { breakTouches } from '@/ui/platform/TouchBreak'
import { useInert } from '@/ui/platform/useInert'
import { Text } from '@/ui/Text/Text'
import { ZelSwitch } from '@/ui/ZelSwitch/ZelSwitch'
import type { PriceAlarmRecord } from '../api/priceAlarms'
import { deleteAlarm, switchAlarm, useAlarmSwitch, useIsAlarmGoing } from '../queries/priceAlarms'
import { SwipeRow, useActionsWidth } from './SwipeRow'

type Props = {
  alarm: PriceAlarmRecord
  isOpen: boolean
  onOpenChange: (isOpen: boolean) => void
  onDuplicate: () => void
}

/** One alarm with its switch. It opens by a swipe or a press, and can be copied or deleted then. */
export function PriceAlarmItem({ alarm, isOpen, onOpenChange, onDuplicate }: Props) {
  const { colors } = useAppTheme()
  const { symbol, price, exchange } = alarm
  const { isOn, isSwitching } = useAlarmSwitch(alarm)
  const isGoing = useIsAlarmGoing(alarm.id)
  const condition = useCondition(alarm)
  const covered = useInert(isOpen)
  const actionsWidth = useActionsWidth()

  const press = (isSwitchedOn: boolean) => {
    const state = isSwitchedOn ? 'on' : 'off'
    sendEvent('price_alarm_list__toggle_item', { state, symbol, price, exchange })
    void switchAlarm(alarm, isSwitchedOn)
  }
  const duplicate = () => {
    sendEvent('price_alarm_list__item_duplicate')
    onOpenChange(false)
    onDuplicate()
  }
  const remove = () => {
    sendEvent('price_alarm_list__item_delete')
    onOpenChange(false)
    // The next row comes up with its switch, right under the finger.
    breakTouches()
    void deleteAlarm(alarm)
  }

  return (
    <SwipeRow
      isOpen={isOpen}
      onOpenChange={onOpenChange}
      isGoing={isGoing}
      actions={
        <>
          <Action name="duplicate" color={colors.Gray03} onPress={duplicate} />
          <Action name="delete" color={colors.Red} onPress={remove} />
        </>
      }
    >
      <View style={[styles.card, { backgroundColor: colors.Gray09 }]}>
        <Pressable
          aria-expanded={isOpen}
          focusInside
          onPress={() => onOpenChange(!isOpen)}
          style={styles.texts}
        >
          {/* A price that is cut short would be another price. */}
          <Text numberOfLines={2} adjustsFontSizeToFit color="Gray02">
            <BaseText style={[styles.symbol, { color: colors.Gray01 }]}>{symbol}</BaseText>
            {condition && ` ${condition}`}
          </Text>
          <Place alarm={alarm} />
        </Pressable>
        <View
          ref={covered}
          aria-hidden={isOpen}
          importantForAccessibility={isOpen ? 'no-hide-descendants' : 'auto'}
          // The texts end where the actions begin.
          style={[styles.switch, isOpen && { minWidth: actionsWidth - EDGE }]}
        >
          <ZelSwitch
            aria-label={`${symbol} ${condition}`}
            isActive={isOn}
            isLoading={isSwitching}
            onPress={press}
          />
        </View>
      </View>
    </SwipeRow>
  )
}

/** What the alarm waits for; nothing where it waits for something that this app doesn't know. */
function useCondition({ action, price }: PriceAlarmRecord) {
  const { currency } = useCurrency()
  if (action !== 'above' && action !== 'below') return ''
  return getMessage(`PriceAlarm.PriceAlarmList.triggerDate.${action}`, {
    price: displayExactPrice(currency, price),
  })
}

/** Where the pair is traded, and when the alarm rang. */
function Place({ alarm: { exchange, triggered_at } }: Pick<Props, 'alarm'>) {
  const name = useExchange(exchange)?.display_name
  const pattern = getMessage('PriceAlarm.PriceAlarmList.triggerDate.date.format')
  const parts = [name, formatDate(triggered_at, pattern)].filter(Boolean)
  // An empty text would be a line high on Android.
  if (parts.length === 0) return null
  return (
    <Text font="bodySmall" color="Gray02" numberOfLines={1}>
      {parts.join(', ')}
    </Text>
  )
}

type ActionProps = { name: 'duplicate' | 'delete'; color: string; onPress: () => void }

const Action = ({ name, color, onPress }: ActionProps) => (
  <Pressable
    focusInside
    activeOpacity={0.6}
    onPress={onPress}
    style={[styles.action, { backgroundColor: color }]}
  >
    <Text font="bodySmall" color="Background" numberOfLines={1} ellipsizeMode="clip">
      {getMessage(`PriceAlarm.PriceAlarmList.list.${name}.button.title`)}
    </Text>
  </Pressable>
)

const EDGE = spacing.spacing_15

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingRight: EDGE,
  },
  texts: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: spacing.spacing_03,
    // Two lines and the exchange stand in a row of the usual height: it stays so beside its actions.
    paddingVertical: spacing.spacing_03,
    paddingLeft: EDGE,
  },
  // Without a size of its own it shrinks with the text around it.
  symbol: { fontWeight: boldWeight },
  switch: { alignItems: 'flex-end' },
  action: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
