import { StyleSheet, View } from 'react-native'
import { DEFAULT_CURRENCY } from '@/core/display/currency'
import { darkTheme, lightTheme, spacing } from '@/core/theme/theme'
import { OwnTheme } from '@/core/theme/useAppTheme'
import { Look } from '@/ui/gallery/Look'
import { WidgetCard, type WidgetProfile } from './WidgetCard'

const loadedAt = new Date(2026, 11, 24, 9, 5)

const looks: [name: string, profile: WidgetProfile, hasCurrency?: false][] = [
  ['a gain', { name: 'PolarTrader', balance: 64_204.83, daily_profit: 0.84 }],
  [
    'a loss, a long name',
    { name: '[NightShift]Captain_Marlo', balance: -12.5, daily_profit: -3.8 },
  ],
  ['nothing', { name: 'SecondAccount', balance: 0, daily_profit: 0 }],
  ['very much', { name: 'Whale', balance: 987_654_321.12, daily_profit: 12_345.678 }],
  ['figures that nobody knows', { name: 'Whale', balance: null, daily_profit: null }],
  ['a currency that nobody knows', { name: 'Whale', balance: 5, daily_profit: 1 }, false],
]

export const Gallery = () =>
  looks.map(([name, profile, hasCurrency = true]) => (
    <Look key={name} name={name}>
      {[lightTheme, darkTheme].map(theme => (
        <OwnTheme key={theme.scheme} theme={theme}>
          <View style={[styles.card, { backgroundColor: theme.colors.Background }]}>
            <WidgetCard
              profile={{ ...profile, loadedAt }}
              currency={hasCurrency ? DEFAULT_CURRENCY : undefined}
              isDetailBalance={theme.isDark}
            />
          </View>
        </OwnTheme>
      ))}
    </Look>
  ))

const styles = StyleSheet.create({
  card: { gap: spacing.spacing_07, padding: spacing.spacing_15, borderRadius: 15 },
})
