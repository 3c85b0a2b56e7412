/*
 * Gives the shared leader filter the event names of this page and decides whether favourites are
 * offered.
 */
import { useSignedInId } from '@/core/session/currentUser'
import { LeaderFilter, type LeaderFilterProps } from '@/features/copy/leaders/shared/LeaderFilter'

const events = {
  exchanges: {
    open: 'leaderboard__copy_exchange_menu',
    select: 'leaderboard__copy_select_exchange',
  },
  favorites: 'leaderboard__copy_flip_btn_pressed',
  openPeriods: 'leaderboard__copy_filter_menu',
  selectPeriod: 'leaderboard__copy_select_filter',
}

/** The filters above the cards of copy leaders. Guests have no favourites. */
export function LeaderboardCopyFilter(props: LeaderFilterProps) {
  // The id is read through a hook, so the favourites can appear or go when the user signs in or
  // out while the page is open.
  const isLogin = useSignedInId() !== ''
  return <LeaderFilter {...props} events={events} favorites={isLogin ? 'first' : 'none'} />
}
