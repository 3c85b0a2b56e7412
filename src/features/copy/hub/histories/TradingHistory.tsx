/*
 * Lists the ended copy bots under the sum of their earnings and opens a sheet for the one that is
 * pressed. One query feeds both the sum and the list. A press hands only the bot's id to the
 * sheet, and TradingHistoryModal looks the bot up again in the same query.
 */
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { decimalOf } from '@/core/display/decimals'
import { displayBalance } from '@/core/display/money'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { PreviousCopyBot } from '@/features/copy/bots/api/copierPrevious'
import { useQueryGetCopierPrevious } from '@/features/copy/bots/queries/copierPrevious'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { PageList } from '@/ui/PageList/PageList'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'
import { TradingHistoryItem } from './TradingHistoryItem'
import { TradingHistoryModal } from './TradingHistoryModal'

/** The user's copy bots that have ended, and what they earned. */
export function TradingHistory() {
  const previous = useQueryGetCopierPrevious()
  const sheet = useBottomSheetModal<string>()
  useLogEnterPage('Trading History')

  // Takes the id as an argument, so that one function serves all rows.
  const open = (id: string) => {
    sendEvent('copyTrading_history__item_pressed')
    sheet.open(id)
  }
  return (
    <>
      {previous.data?.[0] && <TotalEarning bots={previous.data} />}
      <PageList
        load={previous}
        placeholder={<Placeholder />}
        placeholderHeight={110}
        empty={<EmptyView icon="note-blank" text={getMessage('CopyTradingHistory.empty')} />}
        renderItem={({ item }) => <TradingHistoryItem bot={item} onPress={open} />}
        contentContainerStyle={phoneWide}
      />
      <TradingHistoryModal sheet={sheet} />
    </>
  )
}

function TotalEarning({ bots }: { bots: PreviousCopyBot[] }) {
  const { colors } = useAppTheme()
  const { currency } = useCurrency()
  // Adding up decimals avoids binary rounding: earnings of 0.1 and 0.2 make 0.3 here, where plain
  // numbers give 0.30000000000000004. The sum becomes a number again only for display.
  const total = bots.reduce((sum, { earning }) => sum.plus(decimalOf(earning)), decimalOf(0))
  return (
    <View style={[styles.total, { borderColor: colors.Gray07 }]}>
      <Text font="bodyMedium1" color="Gray02">
        {getMessage('CopyTradingHistory.total.earning')}
      </Text>
      <Text font="display2" numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
        {displayBalance(currency, total.toNumber())}
      </Text>
    </View>
  )
}

const Placeholder = () => (
  <View style={styles.placeholder}>
    <Shimmer width={90} height={16} />
    <Shimmer width={200} height={16} />
    <Shimmer width="100%" height={16} />
  </View>
)

const styles = StyleSheet.create({
  total: {
    ...phoneWide,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_15,
    paddingHorizontal: spacing.spacing_20,
    borderBottomWidth: 1,
  },
  amount: { flex: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
  placeholder: { gap: spacing.spacing_10, padding: spacing.spacing_20 },
})
