import { View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Look } from '../gallery/Look'
import { Text } from '../Text/Text'
import { ZelPointBadge } from './ZelPointBadge'

const LOOKS = {
  'as it is': {},
  isBorder: { isBorder: true, badgeContainerStyle: { borderColor: '#FF0000' } },
  badgeContainerStyle: { badgeContainerStyle: { right: 20 } },
  isDisable: { isDisable: true },
}

export function Gallery() {
  const { colors } = useAppTheme()
  const box = { backgroundColor: colors.Primary_Tint03, padding: 14, borderRadius: 5 }
  return Object.entries(LOOKS).map(([name, props]) => (
    <Look key={name} name={name}>
      <View style={{ paddingTop: 6 }}>
        <ZelPointBadge point={50} {...props}>
          <View style={box}>
            <Text>Share your profit</Text>
          </View>
        </ZelPointBadge>
      </View>
    </Look>
  ))
}
