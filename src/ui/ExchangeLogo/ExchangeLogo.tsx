import type { ImageStyle, StyleProp } from 'react-native'
import { useExchange } from '@/core/exchanges/exchanges'
import { getSymbolUrl } from '@/core/images/addresses'
import { spacing } from '@/core/theme/theme'
import { Picture } from '../platform/Picture'

type Props = {
  /** The exchange's name in the catalogue, such as "binance". */
  exchange?: string
  iconStyle?: StyleProp<ImageStyle>
  /** Its name for screen readers; empty where that stands beside it. */
  alt?: string
}

const icon = { width: 14, height: 14, marginRight: spacing.spacing_05 }

/** An exchange's icon; nothing for one that the catalogue lacks. */
export function ExchangeLogo({ exchange, iconStyle, alt }: Props) {
  const record = useExchange(exchange)
  if (!record) return null
  return (
    <Picture
      source={getSymbolUrl(record.icon)}
      style={[icon, iconStyle]}
      alt={alt ?? record.display_name}
    />
  )
}
