import { StyleSheet, View } from 'react-native'
import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import { showToast } from '@/core/feedback/showToast'
import { useSignedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { FilterModal } from '@/features/copy/leaders/shared/FilterModal'
import { useBookmarkedLeader } from '@/features/copy/leaders/queries/bookmarkedLeader'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { ZelFlipButton } from '@/ui/ZelFlipButton/ZelFlipButton'
import { ZelSelectBoxSmall } from '@/ui/ZelSelectBoxSmall/ZelSelectBoxSmall'
import { RankType } from '../api/rank'
import { getPeriodLabel } from '../shared/filter/rankFilter'
import { ExchangeSelectBox } from '../shared/filter/ExchangeSelectBox'
import { FilterRow } from '../shared/filter/FilterRow'

type Props = {
  selectedExchange: string
  setSelectedExchange: (exchange: string) => void
  selectedPeriod: RankType
  setSelectedPeriod: (period: RankType) => void
  isOnlyFavorite: boolean
  setIsOnlyFavorite: (isOnlyFavorite: boolean) => void
  /** Sends the list behind the filters back to its top. */
  scrollToTop: () => void
}

const canBeCopied = (exchange: ExchangeRecord) => exchange.is_copybot_allowed

/** Narrows the copy leaders to the user's favourites, or to an exchange and a period. */
export function LeaderboardCopyFilter({
  selectedExchange,
  setSelectedExchange,
  selectedPeriod,
  setSelectedPeriod,
  isOnlyFavorite,
  setIsOnlyFavorite,
  scrollToTop,
}: Props) {
  const { colors } = useAppTheme()
  const userId = useSignedInId()
  const { bookmarkedLeader = [] } = useBookmarkedLeader()
  const periods = useBottomSheetModal()

  const onPressFlipBtn = () => {
    sendEvent('leaderboard__copy_flip_btn_pressed', { currentState: isOnlyFavorite })
    if (!isOnlyFavorite && bookmarkedLeader.length === 0) {
      const text = getMessage('CopyTrading.Toast.bookmark.no.bookmark')
      return showToast({ type: 'default', iconType: 'info', text })
    }
    setSelectedExchange('')
    setSelectedPeriod(RankType.AllTime)
    setIsOnlyFavorite(!isOnlyFavorite)
    scrollToTop()
  }
  const openPeriods = () => {
    sendEvent('leaderboard__copy_filter_menu')
    periods.open()
  }
  const selectPeriod = (period: RankType) => {
    sendEvent('leaderboard__copy_select_filter', { period })
    setSelectedPeriod(period)
  }

  return (
    <FilterRow>
      {userId !== '' && (
        <ZelFlipButton
          isActive={false}
          aria-checked={isOnlyFavorite}
          defaultText={getMessage('CopyLeaderboard.FilterHeader.favorite')}
          icon={
            <Icon
              filled
              name="star"
              size={16}
              color={isOnlyFavorite ? colors.Tag_Yellow : colors.Gray06}
            />
          }
          onPress={onPressFlipBtn}
        />
      )}
      <ExchangeSelectBox
        page="copy"
        exchange={selectedExchange}
        setExchange={setSelectedExchange}
        filterFunc={canBeCopied}
      />
      {/* On a narrow screen the name of the exchange gives way. */}
      <View style={styles.period}>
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

const styles = StyleSheet.create({ period: { flexShrink: 0 } })
