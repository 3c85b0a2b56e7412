/*
 * Shows the full error block with a retry, the one-line form fed with an Error that has no
 * message, and the block with an empty error, which renders nothing.
 */
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { ApiErrorView } from './ApiErrorView'
import { FailureLine } from './FailureLine'

export const Gallery = () => (
  <>
    <Look name="with an error">
      <ApiErrorView
        error="The server does not answer. Please try again in a few minutes."
        onRefresh={logged('onRefresh')}
      />
    </Look>
    <Look name="in a line, for a part of a page">
      <FailureLine failure={new Error()} onTryAgain={logged('onTryAgain')} />
    </Look>
    <Look name="without: nothing">
      <ApiErrorView error="" />
    </Look>
  </>
)
