import { dataOr } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useSignedInId } from '@/core/session/currentUser'
import { useOrderPages } from '@/features/portfolio/queries/orderPages'
import { apiFetchCopierHistory } from '../api/copyBots'

const PAGE = 30

/** The orders and transfers of one of the user's copy bots, the latest first. */
export const useQueryGetCopierHistory = (copyBotId = '') =>
  useOrderPages({
    queryKey: QueryCacheKeys.copyBot.getCopyBotHistory(useSignedInId(), copyBotId),
    load: offset => dataOr(apiFetchCopierHistory(copyBotId, PAGE, offset), []),
    enabled: copyBotId !== '',
  })
