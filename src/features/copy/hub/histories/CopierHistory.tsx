import { useIsFocused } from '@react-navigation/native'
import type { ScreenProps } from '@/app/routes'
import { useLogEnterPage } from '@/core/telemetry/events'
import { useQueryGetCopier } from '@/features/copy/bots/queries/copyBot'
import { useQueryGetCopierHistory } from '@/features/copy/bots/queries/copyBotHistory'
import { getMessage } from '@/i18n/getMessage'
import { KeyHistory } from './KeyHistory'

/** What one of the user's copy bots bought and sold. */
export function CopierHistory({ route }: ScreenProps<'CopierHistory'>) {
  const { key_id } = route.params ?? {}
  // Which key they are of is for the service to say: a link may name any.
  const { exchange, copier_name } = useQueryGetCopier(key_id, useIsFocused()).data ?? {}
  const history = useQueryGetCopierHistory(key_id)
  useLogEnterPage('Copier History')

  return (
    <KeyHistory
      exchange={exchange}
      name={copier_name}
      shown={history}
      emptyText={getMessage('CopierHistory.empty.text')}
    />
  )
}
