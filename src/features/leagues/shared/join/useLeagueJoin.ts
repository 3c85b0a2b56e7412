import { MainTabs, SCREEN } from '@/app/routes'
import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import { Alert } from '@/core/feedback/Alert'
import { showToast } from '@/core/feedback/showToast'
import { ApiStatus } from '@/core/http/api'
import { refusalOf, successOnly, tellOfFailure } from '@/core/http/results'
import { navigate } from '@/core/navigation/navigation'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { signedInId } from '@/core/session/currentUser'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { getMessage, type MessageKey } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { apiJoinLeague } from '../../api/leagues'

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

  const explain = (failure: unknown) => {
    const { status = 0, error } = refusalOf(failure) ?? {}
    const refusal = REFUSALS[status]
    if (!refusal) {
      if (error !== '') tellOfFailure(failure)
      return
    }
    const isAnyExchange = status === ApiStatus.LeagueExchangeKeyMissing && !exchange
    Alert.show({
      pageName: refusal.pageName,
      title: getMessage('hold.title'),
      message: isAnyExchange
        ? getMessage('components.LeagueJoinButton.arror.noExchangeKey')
        : getMessage(refusal.message, { exchange: exchange?.display_name }),
      onDismiss() {
        if (status !== ApiStatus.LeagueExchangeKeyMissing) return
        sheet?.close()
        navigate(MainTabs.Profile, { screen: SCREEN.ApiList, initial: false })
      },
    })
  }

  const join = async (leagueId: string) => {
    const call = () => successOnly(apiJoinLeague(leagueId))
    if (!(await sendOnce({ what, call, tell: explain }))) return
    if (name) {
      const text = getMessage('components.LeagueJoinButton.success.desc', { name })
      showToast({ type: 'default', iconType: 'success', text })
    }
    // Whatever shows the league says so, wherever the user joined it.
    void queryClient.invalidateQueries({ queryKey: QueryCacheKeys.league.keyId })
    onSuccess?.()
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
