import type { ScreenProps } from '@/app/routes'
import { useLogEnterPage } from '@/core/telemetry/events'
import { useQueryGetCopierHistory } from '@/features/copy/bots/queries/copyBotHistory'
import { getMessage } from '@/i18n/getMessage'
import { KeyHistory } from './KeyHistory'

/** What one of the user's copy bots bought and sold. */
export function CopierHistory({ route }: ScreenProps<'CopierHistory'>) {
  const { key_id, exchange, key_name } = route.params ?? {}
  const history = useQueryGetCopierHistory(key_id)
  useLogEnterPage('Copier History')

  return (
    <KeyHistory
      exchange={exchange}
      name={key_name}
      shown={history}
      emptyText={getMessage('CopierHistory.empty.text')}
    />
  )
}
