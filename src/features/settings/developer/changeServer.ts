import { getAPIEndPoint } from '@/core/http/endPoint'
import { queryClient } from '@/core/query/queryClient'
import { setServerForWidget } from '@/core/widget/widget'

/** Does what may lead the app to another server. Nothing that came from the former one is shown any more. */
export function changeServer(change: () => void) {
  const former = getAPIEndPoint()
  change()
  const server = getAPIEndPoint()
  if (server === former) return
  setServerForWidget(server)
  void queryClient.resetQueries()
}
