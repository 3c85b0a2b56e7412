import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { UserApiKeyRecord } from '@/core/exchanges/apiKeys'
import { useExchange } from '@/core/exchanges/exchanges'
import { useMe } from '@/core/session/useMe'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { ZelSelectBoxSmall } from '@/ui/ZelSelectBoxSmall/ZelSelectBoxSmall'
import { ZelTab } from '@/ui/ZelTab/ZelTab'
import type { OrderFilter } from '../api/history'
import { HistoryItemTitle } from '../shared/HistoryItemTitle'
import { keyLabel } from '../shared/keyLabel'

const ORDERS = ['', 'buy', 'sell'] as const
const TRANSFERS = ['deposit', 'withdraw'] as const

const optionOf = (value: OrderFilter) => {
  const id = value || 'all'
  return { id, value, label: getMessage(`HistoryList.History.order.sortType.title.${id}`) }
}

const LONGEST_NAME = 16

type Props = {
  /** Whose history it is. */
  userId: string
  filter: OrderFilter
  onSelect: (filter: OrderFilter) => void
  openKeySelectModal: () => void
  selectedKey?: UserApiKeyRecord
}

/** Chooses what the history lists, and says what stands in its columns. */
export const HistoryFilter = memo(function HistoryFilter({
  userId,
  filter,
  onSelect,
  openKeySelectModal,
  selectedKey,
}: Props) {
  const { colors } = useAppTheme()
  const { isMe, isManager } = useMe()
  const exchange = useExchange(selectedKey?.exchange)
  // Transfers are nobody else's business.
  const types = isMe(userId) || isManager() ? [...ORDERS, ...TRANSFERS] : ORDERS

  const select = (value: OrderFilter) => {
    onSelect(value)
    sendEvent('user_history__filter', { item: value })
  }

  return (
    <View style={{ backgroundColor: colors.Background }}>
      <View style={styles.choices}>
        <ZelTab
          type="round"
          scrolls
          options={types.map(optionOf)}
          selectId={optionOf(filter).id}
          onSelect={({ value }) => select(value)}
        />
        <ZelSelectBoxSmall
          boxCase="bottomSheet"
          selectedOption={
            selectedKey
              ? keyLabel(exchange, selectedKey, LONGEST_NAME)
              : getMessage('HistoryList.History.order.api.select')
          }
          onSelect={openKeySelectModal}
        />
      </View>
      <HistoryItemTitle isSelectedKey={selectedKey !== undefined} />
    </View>
  )
})

const styles = StyleSheet.create({
  choices: {
    gap: spacing.spacing_10,
    paddingTop: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
})
