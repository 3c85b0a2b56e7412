import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Sign } from '@/ui/platform/Sign'
import { Text } from '@/ui/Text/Text'

type Props = { count: number; current: number }

/** How far the tour has come. */
export function AppTourStepView({ count, current }: Props) {
  const { colors } = useAppTheme()
  return (
    <Sign aria-label={`${current + 1} / ${count}`} style={styles.row}>
      {Array.from({ length: count }, (_, step) => {
        const isCurrent = step === current
        return (
          <View
            key={step}
            style={[styles.badge, { backgroundColor: isCurrent ? colors.Primary : colors.Gray07 }]}
          >
            <Text
              font="caption3"
              color={isCurrent ? 'Background' : step < current ? 'Gray02' : 'Gray04'}
              style={styles.number}
            >
              {step + 1}
            </Text>
          </View>
        )
      })}
    </Sign>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-end', gap: 5, marginBottom: 10 },
  badge: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  number: { fontWeight: '700' },
})
