import { failureText } from '@/core/http/results'
import { tellAgain } from '@/core/query/failedLoads'
import { ApiErrorView } from './ApiErrorView'

type Props = { failure: Error; onTryAgain: () => unknown }

/** Stands in place of what a query couldn't load, until it could. */
export function LoadFailed({ failure, onTryAgain }: Props) {
  const tryAgain = () => {
    tellAgain()
    return onTryAgain()
  }
  return <ApiErrorView error={failureText(failure)} onRefresh={tryAgain} />
}
