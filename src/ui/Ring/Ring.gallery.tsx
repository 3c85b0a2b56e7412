import { View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Look } from '../gallery/Look'
import { Ring } from './Ring'

export function Gallery() {
  const { colors } = useAppTheme()
  return (
    <Look name="index 2: grows to three times its size">
      <View style={{ height: 90, alignItems: 'center', justifyContent: 'center' }}>
        <Ring index={2} initOpacity={0.5} duration={2000} size={30} backgroundColor={colors.Blue} />
      </View>
    </Look>
  )
}
