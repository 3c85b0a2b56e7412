import { StyleSheet, View } from 'react-native'
import type { ThemeColors } from '@/core/theme/colors'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { Text } from '@/ui/Text/Text'

/** A week of profit, the invoice for it, and the wallet that pays it. */
export const BillingDrawing = () => (
  <View aria-hidden style={styles.picture}>
    <Step icon="chart-line-up" color="Primary" ground="Primary_Tint01">
      {getMessage('Copybot.Copybot.stats.pnl')}
    </Step>
    <Way>{getMessage('components.Graph.UserGraph.period.weekly')}</Way>
    <Step icon="note" color="Brown" ground="Brown_Tint01">
      {getMessage('Invoice.Invoice.title')}
    </Step>
    <Way />
    <Step icon="wallet" color="Blue" ground="Blue_Tint01">
      {getMessage('Copybot.Copybot.trading.invoiceInfoModal.wallet')}
    </Step>
  </View>
)

type Tone = Exclude<keyof ThemeColors, 'Pro'>
type StepProps = { icon: IconName; color: Tone; ground: Tone; children: string }

function Step({ icon, color, ground, children }: StepProps) {
  const { colors } = useAppTheme()
  return (
    <View style={styles.step}>
      <View style={[styles.disc, { backgroundColor: colors[ground] }]}>
        <Icon name={icon} size={30} color={colors[color]} />
      </View>
      <Text font="bodySmall" color="Gray02" numberOfLines={1}>
        {children}
      </Text>
    </View>
  )
}

function Way({ children }: { children?: string }) {
  const { colors } = useAppTheme()
  return (
    <View style={styles.way}>
      <Text font="caption2" color="Gray03" numberOfLines={1}>
        {children}
      </Text>
      <Icon name="arrow-right" size={18} color={colors.Gray04} />
    </View>
  )
}

const DISC = 64

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    maxWidth: 320,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginVertical: spacing.spacing_20,
  },
  step: { alignItems: 'center', gap: spacing.spacing_05 },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rounded.radius_full,
  },
  way: { height: DISC, alignItems: 'center', justifyContent: 'center' },
})
