import { StyleSheet, Text, View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon, type FilledIconName, type IconName } from './Icon'
import { filledPaths, outlinedPaths } from './paths'

export function Gallery() {
  const { colors, typography } = useAppTheme()
  return (
    <View style={styles.icons}>
      {(Object.keys(outlinedPaths) as IconName[]).map(name => (
        <View key={name} style={styles.icon}>
          <View style={styles.pair}>
            <Icon name={name} />
            {name in filledPaths && <Icon name={name as FilledIconName} filled />}
          </View>
          <Text style={[typography.caption3, { color: colors.Gray03 }]}>{name}</Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  icon: { width: 76, alignItems: 'center', gap: 4 },
  pair: { flexDirection: 'row', gap: 6 },
})
