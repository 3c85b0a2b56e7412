/*
 * Renders the row of filters above a list of copy leaders. The chosen exchange, period and
 * favourites switch live with the caller and are changed through its setters; the only thing
 * opened from here is the sheet of periods. Flipping the switch resets the other two filters, and
 * while it is on the period can't be changed.
 */
import { StyleSheet, View } from 'react-native'
import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import { showToast } from '@/core/feedback/showToast'
import { useUserKey } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { RankType } from '@/features/rankings/api/rank'
import { ExchangeSelectBox } from '@/features/rankings/shared/ExchangeSelectBox'
import { getPeriodLabel } from '@/features/rankings/shared/rankFilter'
import { getMessage } from '@/i18n/getMessage'
import { FilterRow } from '@/ui/FilterRow/FilterRow'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { ZelFlipButton } from '@/ui/ZelFlipButton/ZelFlipButton'
import { ZelSelectBoxSmall } from '@/ui/ZelSelectBoxSmall/ZelSelectBoxSmall'
import { useBookmarkedLeader } from '../queries/bookmarkedLeader'
import { FavoriteIcon } from './FavoriteIcon'
import { FilterModal } from './FilterModal'

/**
 * The caller owns these three values with their setters. One press of the favourites switch calls
 * all three setters, so they have to work when called one after another.
 */
export type LeaderFilterProps = {
  selectedExchange: string
  setSelectedExchange: (exchange: string) => void
  selectedPeriod: RankType
  setSelectedPeriod: (period: RankType) => void
  isOnlyFavorite: boolean
  setIsOnlyFavorite: (isOnlyFavorite: boolean) => void
}

type Props = LeaderFilterProps & {
  /** What each press is logged as. */
  events: {
    exchanges: { open: string; select: string }
    favorites: string
    openPeriods: string
    selectPeriod: string
  }
  /** Where the switch to the favourites stands, if anywhere. */
  favorites: 'first' | 'second' | 'none'
}

/**
 * Keeps exchanges that don't allow copying out of the select box.
 */
const canBeCopied = (exchange: ExchangeRecord) => exchange.is_copybot_allowed

/** Narrows the copy leaders to the user's favourites, or to an exchange and a period. */
export function LeaderFilter({
  selectedExchange,
  setSelectedExchange,
  selectedPeriod,
  setSelectedPeriod,
  isOnlyFavorite,
  setIsOnlyFavorite,
  events,
  favorites,
}: Props) {
  const { isLogin } = useUserKey()
  const { bookmarkedLeader } = useBookmarkedLeader()
  // The select box opens this sheet and FilterModal shows it, so both have to use the same handle.
  const periods = useBottomSheetModal()

  const onPressFlipBtn = () => {
    // Logs the state before the press, so `false` means that the user is turning the switch on. It
    // is sent even when the press ends in the toast below.
    sendEvent(events.favorites, { currentState: isOnlyFavorite })
    // Until they are known, the list of the favourites itself says what there is of them.
    const hasNone = !isLogin || bookmarkedLeader?.length === 0
    // Only turning the switch on can be refused. Somebody who removes their last favourite while
    // it is on can still turn it off.
    if (!isOnlyFavorite && hasNone) {
      const text = getMessage('CopyTrading.Toast.bookmark.no.bookmark')
      return showToast({ type: 'default', iconType: 'info', text })
    }
    // An empty exchange and all time are set in both directions, so an exchange or period chosen
    // before the favourites were shown does not come back afterwards.
    setSelectedExchange('')
    setSelectedPeriod(RankType.AllTime)
    setIsOnlyFavorite(!isOnlyFavorite)
  }
  const openPeriods = () => {
    sendEvent(events.openPeriods)
    periods.open()
  }
  // Runs for a choice made in the sheet; the press that opens the sheet is logged apart, in
  // `openPeriods`.
  const selectPeriod = (period: RankType) => {
    sendEvent(events.selectPeriod, { period })
    setSelectedPeriod(period)
  }

  // `isActive` stays false whatever the state: the star's colour shows it to the eye, and
  // `aria-checked` tells it to screen readers.
  const favoritesSwitch = (
    <ZelFlipButton
      isActive={false}
      aria-checked={isOnlyFavorite}
      defaultText={getMessage('CopyLeaderboard.FilterHeader.favorite')}
      icon={<FavoriteIcon isOn={isOnlyFavorite} size={16} />}
      onPress={onPressFlipBtn}
    />
  )
  return (
    <FilterRow>
      {favorites === 'first' && favoritesSwitch}
      <ExchangeSelectBox
        events={events.exchanges}
        exchange={selectedExchange}
        setExchange={setSelectedExchange}
        filterFunc={canBeCopied}
      />
      {favorites === 'second' && favoritesSwitch}
      {/* On a narrow screen the name of the exchange gives way. */}
      <View style={[styles.period, favorites === 'second' && styles.atTheEnd]}>
        <ZelSelectBoxSmall
          boxCase="bottomSheet"
          selectedOption={getPeriodLabel(selectedPeriod)}
          disable={isOnlyFavorite}
          onSelect={openPeriods}
        />
      </View>
      <FilterModal sheet={periods} period={selectedPeriod} onSelect={selectPeriod} />
    </FilterRow>
  )
}

/**
 * The automatic margin takes up the free space of the row and so pushes the period to its far end,
 * away from the exchange and the switch.
 */
const styles = StyleSheet.create({
  period: { flexShrink: 0 },
  atTheEnd: { marginLeft: 'auto' },
})
