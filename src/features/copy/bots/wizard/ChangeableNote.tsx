import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'

export const ChangeableNote = () => (
  <Text font="bodySmall" color="Gray02" style={{ textAlign: 'center' }}>
    {getMessage('StartCopy.StartCopyOptionStopLossTakeProfit.desc')}
  </Text>
)
