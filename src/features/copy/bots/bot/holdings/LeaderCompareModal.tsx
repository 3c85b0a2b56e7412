/*
 * Compares a bot with its leader in a bottom sheet, first by assets and then by open positions, in
 * two columns of equal width. One query on the bot brings both sides. Assets are listed with their
 * amounts; positions also show how many times the account's balance they are worth, which makes
 * accounts of different size comparable. Sums and products are done in Decimal, and the division
 * is left to calculateDivForDisplay.
 */
import { Decimal } from 'decimal.js'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { decimalOf, type Figure } from '@/core/display/decimals'
import { displayAmount } from '@/core/display/numbers'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { TokenLogo } from '@/ui/TokenLogo/TokenLogo'
import { SheetScrollView } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import type { BotAsset, CopyBotDetail } from '../../api/copyBots'
import { useQueryGetCopier } from '../../queries/copyBot'
import { calculateDivForDisplay } from './formatDecimal'

type Props = { sheet: Sheet; copyBotId: string }

/** What a bot and its leader hold, side by side. */
export const LeaderCompareModal = ({ sheet, copyBotId }: Props) => (
  <ZelBottomSheetModal
    sheet={sheet}
    name="Leader compare"
    title={getMessage('Copybot.LeaderCompareModal.points.title')}
    snapPoints={['50%', '90%']}
  >
    <Comparison copyBotId={copyBotId} />
  </ZelBottomSheetModal>
)

/**
 * Carries the sign of the amount: 0.5 at 2,000 gives 1,000, and -0.5 gives -1,000. Whoever needs
 * the size alone has to take abs().
 */
const worthOf = (amount: Figure, price: Figure) => decimalOf(amount).times(decimalOf(price))

/**
 * Stands in for the leader's balance. 2 coins at 300 and 0.5 at 1,000 make 1,100; an empty or
 * missing list makes zero, because the sum starts from a Decimal.
 */
const worthOfAll = (assets: readonly BotAsset[] = []) =>
  assets.reduce(
    (sum, { amount, price_in_base }) => sum.plus(worthOf(amount, price_in_base)),
    new Decimal(0),
  )

/**
 * The positions appear as soon as either side has a list, and an empty one counts, as an empty
 * array is truthy. The two balances have different sources: the bot's is the end balance of its
 * summary, the leader's is added up from the leader's assets.
 */
function Comparison({ copyBotId }: { copyBotId: string }) {
  const { assets, positions, summary, leader } = useQueryGetCopier(copyBotId).data ?? {}
  return (
    <SheetScrollView contentContainerStyle={styles.content}>
      <SideBySide
        title={getMessage('Copybot.LeaderCompareModal.assets.title')}
        mine={<Assets assets={assets} />}
        theirs={<Assets assets={leader?.assets} />}
      />
      {(positions ?? leader?.current_position) && (
        <SideBySide
          title={getMessage('Copybot.LeaderCompareModal.points.title')}
          mine={<Positions positions={positions} balance={summary?.end_balance} />}
          theirs={
            <Positions positions={leader?.current_position} balance={worthOfAll(leader?.assets)} />
          }
        />
      )}
      <Text color="Gray02" style={styles.note}>
        {getMessage('Copybot.LeaderCompareModal.info.title')}
      </Text>
    </SheetScrollView>
  )
}

/**
 * Takes both columns ready drawn, so assets and positions share one frame and the same two
 * headings.
 */
function SideBySide({ title, mine, theirs }: Record<'title' | 'mine' | 'theirs', ReactNode>) {
  const { colors } = useAppTheme()
  return (
    <View style={styles.block}>
      <Text font="bodyMedium2_Bold">{title}</Text>
      <View style={[styles.box, { backgroundColor: colors.Container }]}>
        <View style={styles.column}>
          <Text style={styles.side}>
            {getMessage('Copybot.LeaderCompareModal.assets.you.title')}
          </Text>
          {mine}
        </View>
        <View style={styles.column}>
          <Text style={styles.side}>
            {getMessage('Copybot.LeaderCompareModal.assets.leader.title')}
          </Text>
          {theirs}
        </View>
      </View>
    </View>
  )
}

/**
 * What is left of an asset after the amount and price goes on to Line, which uses the symbol and
 * logo. The place will do as a key as long as Line keeps no state of its own.
 */
const Assets = ({ assets = [] }: Pick<CopyBotDetail, 'assets'>) =>
  assets.map(({ amount, price_in_base, ...coin }, place) => (
    <Line key={place} {...coin}>
      <Text style={styles.figure}>{displayAmount(amount, price_in_base)}</Text>
    </Line>
  ))

/**
 * Both sides go through one type, so a bot's own positions must fit the shape of the leader's. The
 * balance is a plain number for the bot and a Decimal for the leader.
 */
type PositionsProps = {
  positions?: NonNullable<CopyBotDetail['leader']>['current_position']
  /** Of the account, in US dollars. */
  balance?: number | Decimal
}

/**
 * A position of -0.5 at 3,000 is worth -1,500; abs() makes that 1,500, and over a balance of 1,000
 * it reads "1.5x". Without abs() the multiple would come out negative.
 */
const Positions = ({ positions = [], balance }: PositionsProps) =>
  positions.map(({ amount, current_price, ...coin }, place) => (
    <Line key={place} {...coin}>
      <Text style={styles.figure}>{displayAmount(amount, current_price)}</Text>
      <Text color="Gray02" style={styles.figure}>
        {calculateDivForDisplay(worthOf(amount, current_price).abs(), balance)}x
      </Text>
    </Line>
  ))

type LineProps = { symbol: string; logo?: string; children: ReactNode }

/**
 * The figures keep to the right edge through their automatic left margin, also when they wrap
 * below the coin.
 */
const Line = ({ symbol, logo, children }: LineProps) => (
  <View style={styles.line}>
    <View style={styles.coin}>
      <TokenLogo logo={logo} width={16} height={16} />
      <Text numberOfLines={1} style={styles.symbol}>
        {symbol}
      </Text>
    </View>
    <View style={styles.figures}>{children}</View>
  </View>
)

/**
 * Tabular digits are equally wide, so right-aligned figures line up from row to row.
 */
const styles = StyleSheet.create({
  content: {
    gap: spacing.spacing_20,
    paddingHorizontal: spacing.spacing_20,
    paddingBottom: spacing.spacing_20,
  },
  block: { gap: spacing.spacing_10 },
  box: {
    flexDirection: 'row',
    gap: spacing.spacing_20,
    padding: spacing.spacing_10,
    borderRadius: rounded.radius_05,
  },
  column: { flex: 1, gap: spacing.spacing_10 },
  side: { textAlign: 'center' },
  // A long amount goes below its coin.
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.spacing_05 },
  coin: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  symbol: { flexShrink: 1 },
  figures: { marginLeft: 'auto' },
  figure: { textAlign: 'right', fontVariant: ['tabular-nums'] },
  note: { textAlign: 'center' },
})
