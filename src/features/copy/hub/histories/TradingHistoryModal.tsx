/*
 * Shows the balances, transfers and profit of one ended bot in a bottom sheet. The sheet carries a
 * bot's id, and Summary finds the bot with that id in the query that the list also uses. Each
 * figure then passes through Line, which gives the labels and values one look.
 */
import { StyleSheet, View, type ColorValue } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { useQueryGetCopierPrevious } from '@/features/copy/bots/queries/copierPrevious'
import { getMessage, type MessageKeyIn } from '@/i18n/getMessage'
import { Divider } from '@/ui/Divider/Divider'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { CopyParties } from './CopyParties'
import { periodOf } from './periodOf'

/** What became of the money of a copy bot that has ended. */
export const TradingHistoryModal = ({ sheet }: { sheet: Sheet<string> }) => (
  <ZelBottomSheetModal
    sheet={sheet}
    name="TradingHistoryModal"
    title={getMessage('CopyTradingHistoryModal.title')}
    contentStyle={styles.content}
  >
    {historyId => <Summary historyId={historyId} />}
  </ZelBottomSheetModal>
)

function Summary({ historyId }: { historyId: string }) {
  const theme = useAppTheme()
  const { currency } = useCurrency()
  const { data } = useQueryGetCopierPrevious()
  // Undefined while the list isn't loaded or when no bot has this id. Everything below therefore
  // reads bot with ?. and passes undefined on, and periodOf falls back to an empty object.
  const bot = data?.find(({ id }) => id === historyId)
  // Binds the user's currency, so that all amounts of the summary are shown in the same one.
  const balance = (amount?: number) => displayBalance(currency, amount)
  // Kept apart from the other balances because it is used twice: in the profit line, and to choose
  // that line's colour.
  const earned = balance(bot?.earning)
  return (
    <>
      <View style={[styles.card, { backgroundColor: theme.colors.Gray08 }]}>
        <ExchangeTag exchange={bot?.exchange} iconStyle={styles.logo} textStyle={styles.bold} />
        <CopyParties bot={bot} isLarge />
      </View>
      <Text role="heading" aria-level={3} font="bodyTitle">
        {getMessage('CopyTradingHistoryModal.summary')}
      </Text>
      <Line label="period" value={periodOf(bot)} />
      <Line label="initial.balance" value={balance(bot?.initial_balance)} />
      <Line label="deposit" value={balance(bot?.deposit)} />
      <Line label="withdraw" value={balance(bot?.withdraw)} />
      <Line
        label="profit"
        value={`${earned} (${displayPercent(bot?.profit)}%)`}
        color={getPriceUpDownColorMode(theme, earned)}
      />
      <Divider />
      <Line label="current.balance" value={balance(bot?.balance)} />
    </>
  )
}

type LineProps = {
  /**
   * Limited to the keys under CopyTradingHistoryModal, so a label without a text there fails the
   * type check instead of showing up blank.
   */
  label: MessageKeyIn<'CopyTradingHistoryModal'>
  value: string
  color?: ColorValue
}

/**
 * Without a color the style entry is false, which React Native ignores, and the text keeps its
 * default colour.
 */
const Line = ({ label, value, color }: LineProps) => (
  <LabelValueRow
    label={getMessage(`CopyTradingHistoryModal.${label}`)}
    value={
      <Text
        font="bodyMedium2_Bold"
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.value, color !== undefined && { color }]}
      >
        {value}
      </Text>
    }
  />
)

const styles = StyleSheet.create({
  content: {
    gap: spacing.spacing_15,
    paddingHorizontal: spacing.spacing_20,
    paddingBottom: spacing.spacing_20,
  },
  card: {
    alignItems: 'center',
    gap: spacing.spacing_15,
    padding: spacing.spacing_15,
    borderRadius: rounded.radius_10,
  },
  logo: { width: 16, height: 16 },
  bold: { fontWeight: '700' },
  value: { flexShrink: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
})
