/*
 * Lets the user pick an order for keys and for assets, and stores both on confirming. The form
 * starts from the current view and keeps the choice as a draft in its own state. The sections and
 * rows below it hold no state: a press goes up through callbacks, the form sets a new order, and
 * that comes back down as props. Only `confirm` writes to the preferences, so closing the sheet in
 * another way changes nothing there.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import {
  AssetSort,
  KeySort,
  usePreferences,
  type SortDirection,
} from '@/core/storage/usePreferences'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { useArrowKeys } from '@/ui/platform/useArrowKeys'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { usePortfolioView } from './portfolioView'
import { SortIcon, type SortKind } from './SortIcon'

/**
 * `kind` picks the drawing on the direction button: letters for texts, bars for figures.
 */
type Option<Sort> = { id: Sort; text: string; kind: SortKind }

/**
 * A function and not a constant, so the texts are looked up when the form renders and not once
 * when the module loads.
 */
const getKeyOptions = (): Option<KeySort>[] => [
  {
    id: KeySort.Name,
    text: getMessage('Profile.KeysList.SortModal.type.key.name'),
    kind: 'alphabet',
  },
  {
    id: KeySort.Exchange,
    text: getMessage('Profile.KeysList.SortModal.type.key.exchange'),
    kind: 'alphabet',
  },
  {
    id: KeySort.CurrentBalance,
    text: getMessage('Profile.KeysList.SortModal.type.key.currentBalance'),
    kind: 'amount',
  },
  { id: KeySort.PNL, text: getMessage('Profile.KeysList.SortModal.type.key.pnl'), kind: 'amount' },
]

const getAssetOptions = (): Option<AssetSort>[] => [
  {
    id: AssetSort.Name,
    text: getMessage('Profile.KeysList.SortModal.type.asset.name'),
    kind: 'alphabet',
  },
  {
    id: AssetSort.InvestedAmount,
    text: getMessage('Profile.KeysList.SortModal.type.asset.investedAmount'),
    kind: 'amount',
  },
  {
    id: AssetSort.CurrentAmount,
    text: getMessage('Profile.KeysList.SortModal.type.asset.currentBalance'),
    kind: 'amount',
  },
  {
    id: AssetSort.PNL,
    text: getMessage('Profile.KeysList.SortModal.type.asset.pnl'),
    kind: 'amount',
  },
  {
    id: AssetSort.ProfitRate,
    text: getMessage('Profile.KeysList.SortModal.type.asset.profitRate'),
    kind: 'amount',
  },
]

/** The sheet in which keys and assets get their order, for all portfolios at once. */
export const SortModal = ({ sheet }: { sheet: Sheet }) => (
  <ZelBottomSheetModal
    sheet={sheet}
    name="Sort"
    title={getMessage('Profile.KeysList.SortModal.appbar.title')}
    contentStyle={styles.content}
  >
    <SortForm onClose={sheet.close} />
  </ZelBottomSheetModal>
)

/** Nothing counts before it is confirmed. */
function SortForm({ onClose }: { onClose: () => void }) {
  const view = usePortfolioView()
  const preferences = usePreferences()
  // `useState` takes the view's order at the first render only. A preference that changes while
  // the form is mounted doesn't overwrite the draft.
  const [keyOrder, setKeyOrder] = useState({ sort: view.keySort, direction: view.keySortDirection })
  const [assetOrder, setAssetOrder] = useState({
    sort: view.assetSort,
    direction: view.assetSortDirection,
  })

  // Writes all four values, even if only one was changed. While the key section is hidden,
  // `keyOrder` is still what the view gave at the start. Defaults that the view filled in get
  // stored as well.
  const confirm = () => {
    preferences.KeySort.setKeySort(keyOrder.sort)
    preferences.KeySortDirection.setKeySortDirection(keyOrder.direction)
    preferences.AssetSort.setAssetSort(assetOrder.sort)
    preferences.AssetSortDirection.setAssetSortDirection(assetOrder.direction)
    onClose()
    sendEvent('sort__confirm')
  }

  return (
    <>
      {!view.showsAssets && (
        <Section
          title={getMessage('Profile.KeysList.SortModal.type.key.title')}
          options={getKeyOptions()}
          order={keyOrder}
          onChange={setKeyOrder}
          event="sort__api_item"
        />
      )}
      <Section
        title={getMessage('Profile.KeysList.SortModal.type.asset.title')}
        options={getAssetOptions()}
        order={assetOrder}
        onChange={setAssetOrder}
        event="sort__balance_item"
      />
      <View style={styles.confirm}>
        <ZelButton
          type="primary"
          text={getMessage('Profile.KeysList.SortModal.appbar.confirm')}
          onPress={confirm}
        />
      </View>
    </>
  )
}

/**
 * Sort and direction travel together, so a change to either hands over a complete order.
 */
type Order<Sort> = { sort: Sort; direction: SortDirection }

type SectionProps<Sort> = {
  title: string
  options: Option<Sort>[]
  order: Order<Sort>
  onChange: (order: Order<Sort>) => void
  event: string
}

/**
 * Generic over the sort, so that one component serves keys and assets while the options, the order
 * and `onChange` must agree on the same type.
 */
function Section<Sort extends string>({
  title,
  options,
  order,
  onChange,
  event,
}: SectionProps<Sort>) {
  // Choosing another row keeps the direction: from name, falling, a press on PNL leads to PNL,
  // falling. A press on the chosen row leaves the order as it is, but still sends the event.
  const select = (sort: Sort) => {
    onChange({ ...order, sort })
    sendEvent(event, { item: sort })
  }
  // Turns whatever is chosen and needs no id, because only the chosen row shows the button that
  // calls it. It sends no event.
  const turn = () => onChange({ ...order, direction: order.direction === 'asc' ? 'desc' : 'asc' })
  // `useArrowKeys` is a hook called within the JSX, so no return may come before this one.
  return (
    <View ref={useArrowKeys('radio')} role="radiogroup" aria-label={title}>
      <Text font="caption1" color="Gray03" style={styles.title}>
        {title}
      </Text>
      {options.map(option => (
        <SortRow
          key={option.id}
          option={option}
          direction={option.id === order.sort ? order.direction : undefined}
          onPress={() => select(option.id)}
          onTurn={turn}
        />
      ))}
    </View>
  )
}

/**
 * A row never passes on its id: the section binds it in `onPress`. That is why `string` is enough
 * here for both kinds of sort.
 */
type RowProps = {
  option: Option<string>
  /** Only the chosen row has one. */
  direction?: SortDirection
  onPress: () => void
  onTurn: () => void
}

/**
 * `direction` also tells whether the row is chosen. Both of its values are non-empty strings, so
 * the plain truth checks below agree with the one against `undefined`.
 */
function SortRow({ option: { text, kind }, direction, onPress, onTurn }: RowProps) {
  const { colors } = useAppTheme()
  return (
    <View>
      <Pressable
        role="radio"
        aria-checked={direction !== undefined}
        focusInside
        underlayColor={colors.Gray08}
        onPress={onPress}
        style={styles.row}
      >
        <Text font={direction ? 'bodyMedium2_Bold' : 'bodyMedium2'}>{text}</Text>
        {direction && <Icon name="check" size={16} color={colors.Primary} />}
      </Pressable>
      {/* Lies over the row: a button must hold no other one. */}
      {direction && (
        <Pressable
          aria-label={getMessage(`Spoken.${direction === 'asc' ? 'ascending' : 'descending'}`)}
          hitSlop={15}
          activeOpacity={0.5}
          onPress={onTurn}
          style={styles.direction}
        >
          <SortIcon kind={kind} direction={direction} size={18} />
        </Pressable>
      )}
    </View>
  )
}

/**
 * The wide right padding of `row` keeps the text and the check mark clear of the direction button,
 * which is positioned absolutely and takes no room itself. `top` and `bottom` at 0 stretch that
 * button over the height of the row.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: spacing.spacing_20 },
  title: { paddingTop: spacing.spacing_10, paddingHorizontal: spacing.spacing_20 },
  row: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_07,
    paddingLeft: spacing.spacing_20,
    paddingRight: spacing.spacing_50 + spacing.spacing_20,
  },
  direction: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: spacing.spacing_20,
    justifyContent: 'center',
  },
  confirm: { paddingTop: spacing.spacing_15, paddingHorizontal: spacing.spacing_20 },
})
