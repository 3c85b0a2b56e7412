import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'

type Guide =
  'TradingStyleContainer' | 'TradingStyleFrequency' | 'VolatilityContainer' | 'MddContainer'

/** The tooltip that explains a figure. */
export const guideOf = (id: string, guide: Guide) => ({
  id,
  title: getMessage(`components.ExplanationModal.guides.${guide}.title`),
  content: getMessage(`components.ExplanationModal.guides.${guide}.desc`),
})

type Props = {
  title?: string
  /** Small print after the title. */
  period?: string
  children: ReactNode
}

export function StatisticsCard({ title, period, children }: Props) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.card, { backgroundColor: colors.Gray09 }]}>
      {title && (
        <View style={styles.title}>
          <Text font="bodyMedium2_Bold">{title}</Text>
          {period && (
            <Text font="caption1" color="Gray03">
              {period}
            </Text>
          )}
        </View>
      )}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: spacing.spacing_10,
    padding: spacing.spacing_15,
    borderRadius: rounded.radius_05,
  },
  title: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.spacing_05 },
})
