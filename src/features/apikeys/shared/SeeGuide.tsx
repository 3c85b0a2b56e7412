import { StyleSheet } from 'react-native'
import { useExchange } from '@/core/exchanges/exchanges'
import { sendEvent } from '@/core/telemetry/events'
import { Text } from '@/ui/Text/Text'
import { openGuide } from './openGuide'

type Props = { exchange: string; event: string; children: string }

/** Within a text, the way to an exchange's guide. */
export function SeeGuide({ exchange, event, children }: Props) {
  const record = useExchange(exchange)
  const open = () => {
    sendEvent(event, { exchange: record?.name })
    openGuide(record)
  }
  return (
    <Text font="bodySmall" style={styles.link} onPress={open} suppressHighlighting>
      {children}
    </Text>
  )
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } })
