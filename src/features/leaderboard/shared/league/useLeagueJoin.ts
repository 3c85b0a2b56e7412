import { MainTabs, SCREEN } from '@/app/routes'
import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import { Alert } from '@/core/feedback/Alert'
import { showToast } from '@/core/feedback/showToast'
import { ApiStatus, type ApiError } from '@/core/http/api'
import { apiErrorAlert } from '@/core/http/apiErrorAlert'
import { navigate } from '@/core/navigation/navigation'
import { getMessage, type MessageKey } from '@/i18n/getMessage'
import type { SheetRef } from '@/ui/shared/bottomSheets'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { apiJoinLeague } from '../../api/leagues'

export type LeagueJoinProps = {
  league_id?: string
  /** Named in the toast; without it there is none. */
  name?: string
  /** The exchange that the league is limited to. */
  exchange?: ExchangeRecord
  /** Runs first on every press. */
  joinLog?: () => void
  /** Runs in place of joining. */
  onPress?: () => void
  onSuccess?: () => void
  hasJoined?: boolean
  /** A sheet that makes way for the screen that a press leads to. */
  modalRef?: SheetRef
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
export function useLeagueJoin(props: LeagueJoinProps, isLogin: boolean) {
  const { league_id, name, exchange, joinLog, onPress, onSuccess, hasJoined, modalRef } = props
  const { isRunning: isJoining, run } = useOneAtATime()

  const explain = (error: ApiError) => {
    const refusal = REFUSALS[error.status ?? 0]
    if (!refusal) {
      if (error.error !== '') apiErrorAlert(error)
      return
    }
    Alert.show({
      pageName: refusal.pageName,
      title: getMessage('hold.title'),
      message: getMessage(refusal.message, { exchange: exchange?.display_name }),
      onDismiss() {
        if (error.status !== ApiStatus.LeagueExchangeKeyMissing) return
        modalRef?.current?.dismiss()
        navigate(MainTabs.Profile, { screen: SCREEN.ApiList, initial: false })
      },
    })
  }

  const join = async (leagueId: string) => {
    try {
      const [data, error, httpStatus] = await apiJoinLeague(leagueId)
      if (error) return explain(error)
      if (httpStatus) return apiErrorAlert({})
      if (!data?.success) return
      if (name) {
        const text = getMessage('components.LeagueJoinButton.success.desc', { name })
        showToast({ type: 'default', iconType: 'success', text })
      }
      onSuccess?.()
    } catch {
      apiErrorAlert({})
    }
  }

  const press = () => {
    if (hasJoined) return
    joinLog?.()
    if (onPress) return onPress()
    if (!league_id) return
    if (!isLogin) {
      navigate(SCREEN.Login)
      modalRef?.current?.dismiss()
      return
    }
    void run(() => join(league_id))
  }

  return { isJoining, press }
}
