import type { ImageStyle } from 'expo-image'
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { useExchange } from '@/core/exchanges/exchanges'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { ExchangeLogo } from '../ExchangeLogo/ExchangeLogo'
import { Text } from '../Text/Text'

type NameProps = {
  /** The exchange's name in the catalogue, such as "binance". */
  exchange?: string
  textStyle?: StyleProp<TextStyle>
}

type TagProps = NameProps & {
  containerStyle?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<ImageStyle>
}

/** The name of an exchange as users know it; nothing for one that the catalogue lacks. */
export function ExchangeName({ exchange, textStyle }: NameProps) {
  const record = useExchange(exchange)
  if (!record) return null
  return (
    <Text font="bodyMedium2" color="Gray01" style={textStyle}>
      {record.display_name}
    </Text>
  )
}

/** The logo and the name of an exchange. */
export function ExchangeTag({ exchange, containerStyle, textStyle, iconStyle }: TagProps) {
  const { cardHor } = useAppTheme()
  if (!useExchange(exchange)) return null
  return (
    <View style={[cardHor, containerStyle]}>
      <ExchangeLogo exchange={exchange} iconStyle={iconStyle} alt="" />
      <ExchangeName exchange={exchange} textStyle={textStyle} />
    </View>
  )
}
