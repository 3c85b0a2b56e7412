/*
 * Holds what the cards of the statistics block share: a frame with an optional title line, and a
 * builder that turns the name of a guide into the texts of a tooltip. The builder looks the texts
 * up at each call.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Card } from '@/ui/Card/Card'
import { Text } from '@/ui/Text/Text'

/**
 * Both message keys are built from the name, so a new one needs a title and a desc among the
 * guides.
 */
type Guide =
  'TradingStyleContainer' | 'TradingStyleFrequency' | 'VolatilityContainer' | 'MddContainer'

/** The tooltip that explains a figure. */
export const guideOf = (id: string, guide: Guide) => ({
  id,
  title: getMessage(`components.ExplanationModal.guides.${guide}.title`),
  content: getMessage(`components.ExplanationModal.guides.${guide}.desc`),
})

type Props = {
  /**
   * Without it the whole line is left out, the small print included.
   */
  title?: string
  /** Small print after the title. */
  period?: string
  children: ReactNode
}

export function StatisticsCard({ title, period, children }: Props) {
  return (
    <Card style={styles.card}>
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
    </Card>
  )
}

const styles = StyleSheet.create({
  card: { gap: spacing.spacing_10 },
  title: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.spacing_05 },
})
