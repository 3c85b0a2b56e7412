import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Look } from '../gallery/Look'
import { Text } from '../Text/Text'
import { AnimatedProgress } from './AnimatedProgress'

export function Gallery() {
  const { colors } = useAppTheme()
  return (
    <Look name="running, paused">
      <View style={styles.row}>
        <AnimatedProgress color={colors.Blue} backgroundColor={colors.Blue_Shade} />
        <Text>Running</Text>
        <AnimatedProgress color={colors.Red} backgroundColor={colors.Red_Shade} />
        <Text>Paused</Text>
      </View>
    </Look>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 10 } })
