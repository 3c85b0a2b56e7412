import { FailureLine } from '../ApiErrorView/FailureLine'
import { NextPageSpinner } from './NextPageSpinner'

type Props = {
  isLoading: boolean
  /** Why the next rows didn't come. */
  failure?: Error
  onTryAgain: () => void
}

/** Tells at the last row that it isn't the last one. */
export const ListEnd = ({ isLoading, failure, onTryAgain }: Props) =>
  isLoading || !failure ? (
    <NextPageSpinner isLoading={isLoading} />
  ) : (
    <FailureLine failure={failure} onTryAgain={onTryAgain} />
  )
