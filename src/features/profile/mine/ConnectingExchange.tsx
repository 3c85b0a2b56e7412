import { getMessage } from '@/i18n/getMessage'
import { Loading } from '@/ui/Loading/Loading'
import { Text } from '@/ui/Text/Text'
import { KeyCard } from './KeyCard'

/** For somebody whose first key is still being read: their portfolio is on the way. */
export const ConnectingExchange = () => (
  <KeyCard>
    <Loading isLoading />
    <Text aria-live="polite" color="Gray02" style={{ textAlign: 'center' }}>
      {getMessage('Profile.KeysList.KeyItem.asset.connecting.title')}
    </Text>
  </KeyCard>
)
