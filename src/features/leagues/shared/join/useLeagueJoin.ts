import { MainTabs, SCREEN } from '@/app/routes'
import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import { Alert } from '@/core/feedback/Alert'
import { showToast } from '@/core/feedback/showToast'
import { textAbout } from '@/core/feedback/tellOfSuccess'
import { ApiStatus } from '@/core/http/api'
import {
  quietDataOrThrow,
  refusalOf,
  successOnly,
  tellOfFailure,
  type About,
} from '@/core/http/results'
import { navigate, rememberPlace } from '@/core/navigation/navigation'
import { rememberUser, signedInId } from '@/core/session/currentUser'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { getMessage, type MessageKey } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { apiGetLeague, apiJoinLeague } from '../../api/leagues'
import { takeAsJoined } from '../../queries/leagues'

export type LeagueJoinProps = {
  league_id?: string
  /** Named in the toast; without it there is none. */
  name?: string
  /** The exchange that the league is limited to. */
  exchange?: ExchangeRecord
  /** Runs first on every press. */
  joinLog?: () => void
  onSuccess?: () => void
  hasJoined?: boolean
  /** A sheet that makes way for the screen that a press leads to. */
  sheet?: Sheet
}

const REFUSALS: Partial<Record<number, { pageName: string; message: MessageKey }>> = {
  [ApiStatus.LeagueExchangeKeyMissing]: {
    pageName: 'league_join_no_has_exchange_key',
    message: 'components.LeagueJoinButton.arror.leagueExchangeKeyMissing',
  },
  [ApiStatus.LeagueMinimumBalanceNotMet]: {
    pageName: 'league_join_min_balance',
    message: 'components.LeagueJoinButton.arror.minBalanceRequired',
  },
  [ApiStatus.LeagueRegisterByPassed]: {
    pageName: 'league_join_register_passed',
    message: 'components.LeagueJoinButton.arror.registerationPassed',
  },
  [ApiStatus.LeagueRemovedDueToKeyDelete]: {
    pageName: 'league_join_key_delete',
    message: 'components.LeagueJoinButton.arror.removedFromLeague',
  },
}

/** What a press on any join control does, and whether its request is on its way. */
export function useLeagueJoin(props: LeagueJoinProps) {
  const { league_id, name, exchange, joinLog, onSuccess, hasJoined, sheet } = props
  const what = `join league ${league_id}`
  const isJoining = useIsUnderWay(what)

  const explain = (failure: unknown, isSamePlace: () => boolean, about?: About) => {
    const { status = 0 } = refusalOf(failure) ?? {}
    const refusal = REFUSALS[status]
    if (!refusal) return tellOfFailure(failure, about)
    const isAnyExchange = status === ApiStatus.LeagueExchangeKeyMissing && !exchange
    Alert.show({
      pageName: refusal.pageName,
      title: getMessage('hold.title'),
      message: textAbout(
        isAnyExchange
          ? getMessage('components.LeagueJoinButton.arror.noExchangeKey')
          : getMessage(refusal.message, { exchange: exchange?.display_name }).trim(),
        about?.name,
      ),
      onDismiss() {
        if (status !== ApiStatus.LeagueExchangeKeyMissing || !isSamePlace()) return
        sheet?.close()
        navigate(MainTabs.Profile, { screen: SCREEN.ApiList, initial: false })
      },
    })
  }

  const join = async (leagueId: string) => {
    const isSameUser = rememberUser()
    const isSamePlace = rememberPlace()
    const isJoined = await sendOnce({
      what,
      about: { name, place: getMessage('navigation.Main.leaderboard') },
      call: () => successOnly(apiJoinLeague(leagueId)),
      look: async () => (await quietDataOrThrow(apiGetLeague(leagueId)))?.is_joined,
      apply: userId => takeAsJoined(userId, leagueId),
      tell: (failure, about) => explain(failure, isSamePlace, about),
    })
    if (!isJoined) return
    if (name) {
      const text = getMessage('components.LeagueJoinButton.success.desc', { name })
      showToast({ type: 'default', iconType: 'success', text })
    }
    if (isSameUser()) onSuccess?.()
  }

  const press = () => {
    if (hasJoined) return
    joinLog?.()
    if (!league_id) return
    if (!signedInId()) {
      navigate(SCREEN.Login)
      sheet?.close()
      return
    }
    void join(league_id)
  }

  return { isJoining, press }
}
