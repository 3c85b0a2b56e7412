import { StyleSheet, View } from 'react-native'
import { shortAddress } from '@/core/display/utilities'
import { useExchange } from '@/core/exchanges/exchanges'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { ExchangeLogo } from '@/ui/ExchangeLogo/ExchangeLogo'
import { Text } from '@/ui/Text/Text'
import { useMyKey } from '../queries/myKeys'

type Props = {
  keyId?: string
  /** Who copies or leads on the key; else the key's own name stands first, or its exchange. */
  title?: string
  /** What is known of the key while the user's list isn't there. */
  name?: string
  exchange?: string
}

/** Says which of the user's keys is about to change, so that nobody takes it for another. */
export function KeyLine({ keyId = '', title, ...known }: Props) {
  const { colors } = useAppTheme()
  const apiKey = useMyKey(keyId)
  const { name, exchange } = apiKey ?? known
  const exchangeName = useExchange(exchange)?.display_name ?? exchange
  const heading = title || name || exchangeName
  const details = [exchangeName, name, shortAddress(apiKey?.api_key, 4)]
  return (
    <View style={[styles.line, { backgroundColor: colors.Gray08 }]}>
      <ExchangeLogo exchange={exchange} iconStyle={styles.logo} alt="" />
      <View style={styles.texts}>
        <Text font="bodyMedium2_Bold">{heading}</Text>
        <Text font="caption1" color="Gray02">
          {details.filter(detail => detail && detail !== heading).join(' · ')}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    padding: spacing.spacing_10,
    borderRadius: rounded.radius_05,
  },
  logo: { width: 26, height: 26, marginRight: 0 },
  texts: { flex: 1 },
})
