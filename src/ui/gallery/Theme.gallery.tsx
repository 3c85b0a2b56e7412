import { StyleSheet, View } from 'react-native'
import { getBotStatusColor, getMDDColor, getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Text } from '../Text/Text'
import { Look } from './Look'

export function Gallery() {
  const theme = useAppTheme()
  const { colors, typography } = theme
  return (
    <>
      <Look name="typography">
        {Object.entries(typography).map(([name, style]) => (
          <Text key={name} style={style} numberOfLines={1}>
            {name} 수익률 12.3%
          </Text>
        ))}
      </Look>
      <Look name="colours">
        <View style={styles.colors}>
          {Object.entries(colors).map(([name, value]) => (
            <View key={name} style={styles.color}>
              <View style={styles.swatch}>
                {[value].flat().map(color => (
                  <View key={color} style={[styles.fill, { backgroundColor: color }]} />
                ))}
              </View>
              <Text font="badge2" numberOfLines={1}>
                {name}
              </Text>
            </View>
          ))}
        </View>
      </Look>
      <Look name="colours by value">
        {[12.3, 0, -4].map(change => (
          <Text key={change} style={{ color: getPriceUpDownColorMode(theme, change) }}>
            change of {change}%
          </Text>
        ))}
        {[10, 20, 30, 40].map(drawdown => (
          <Text key={drawdown} style={{ color: getMDDColor(theme, drawdown) }}>
            drawdown of {drawdown}%
          </Text>
        ))}
        {['running', 'paused'].map(status => (
          <Text key={status} style={{ color: getBotStatusColor(theme, status) }}>
            {status}
          </Text>
        ))}
      </Look>
    </>
  )
}

const styles = StyleSheet.create({
  colors: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  color: { width: 62, gap: 2 },
  swatch: {
    height: 36,
    flexDirection: 'row',
    borderRadius: 5,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: '#88888844',
  },
  fill: { flex: 1 },
})
