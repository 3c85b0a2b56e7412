/*
 * Draws the banner of one league and, for a signed-in user, a filter row below it. A press on the
 * banner opens the league's start page and reports the event, while the list of leagues opens
 * through the callback that the parent hands in. The line under the title works out one status
 * from the league's start and end and gives it to both the tag and the period, so that the two
 * agree.
 */
import { StyleSheet, View } from 'react-native'
import { openWeb } from '@/core/links/openWeb'
import { useSignedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import type { LeagueRecord } from '@/features/leagues/api/leagues'
import { LeagueIcon } from '@/features/leagues/shared/LeagueIcon'
import { LeagueStatusTag } from '@/features/leagues/shared/LeagueStatusTag'
import { getLeagueStatus } from '@/features/leagues/shared/leagueTime'
import { FilterRow } from '@/ui/FilterRow/FilterRow'
import { useOverTime } from '@/ui/shared/useOverTime'
import { FollowingSwitch } from '../shared/FollowingSwitch'
import { ZelBanner } from '../shared/ZelBanner'
import { LeaguePeriodItem } from './LeaguePeriodItem'

type Props = {
  league: LeagueRecord
  /** Opens the list of all leagues. */
  showLeaguesModal: () => void
}

/** Tells which league a board is of. */
export function LeaguesFilterContainer({ league, showLeaguesModal }: Props) {
  // A signed-out user has an empty id. Without one there is no filter row, and the banner gets its
  // own padding at the bottom instead.
  const isLogin = useSignedInId() !== ''
  const openPage = () => {
    const { id, name, is_joined, start_url } = league
    // A league may have no page to open. The press is reported all the same, so the event doesn't
    // prove that a page came up.
    if (start_url) void openWeb(start_url)
    sendEvent('rank__league_title_detail', { league_id: id, league_name: name, is_joined })
  }
  return (
    <>
      <ZelBanner
        icon={<LeagueIcon league={league} />}
        title={league.name}
        subTitleView={<LeagueBannerSubTitleViewItem league={league} />}
        onPress={openPage}
        openModal={showLeaguesModal}
        containerStyle={[styles.banner, !isLogin && styles.alone]}
      />
      {isLogin && (
        <FilterRow>
          <FollowingSwitch />
        </FilterRow>
      )}
    </>
  )
}

function LeagueBannerSubTitleViewItem({ league }: { league: LeagueRecord }) {
  // The status hangs on the clock as well as on the league, so it is computed in a callback that
  // can run again, not once from the props.
  const leagueStatus = useOverTime(() => getLeagueStatus(league.start_at, league.end_at))
  // Without a status the whole line is left out, and the banner shows the name alone.
  return (
    leagueStatus && (
      <View style={styles.line}>
        <LeagueStatusTag status={leagueStatus} />
        <LeaguePeriodItem {...league} leagueStatus={leagueStatus} />
      </View>
    )
  )
}

const styles = StyleSheet.create({
  banner: { paddingTop: spacing.spacing_10, paddingHorizontal: spacing.spacing_20 },
  alone: { paddingBottom: spacing.spacing_10 },
  // What is too long for a small phone goes on below: an amount that is cut off says something else.
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.spacing_07,
  },
})
