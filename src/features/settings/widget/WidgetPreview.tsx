import { StyleSheet, View } from 'react-native'
import type { LoginAccount } from '@/core/session/accounts'
import { rounded, spacing } from '@/core/theme/theme'
import { OwnTheme, useWidgetTheme } from '@/core/theme/useAppTheme'
import { WidgetCard } from '@/features/profile/shared/WidgetCard'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { useWidgetCurrency, useWidgetProfile } from './widgetProfile'

type Props = {
  account?: LoginAccount
  isDetailBalance: boolean
  currency: string
  theme?: string
}

/** The widget as it will be, in its own theme. */
export function WidgetPreview({ account, isDetailBalance, currency, theme }: Props) {
  const profile = useWidgetProfile(account)
  const { data: record } = useWidgetCurrency(currency)
  const ownTheme = useWidgetTheme(theme)
  const { Background: backgroundColor, Gray07: borderColor } = ownTheme.colors
  return (
    <OwnTheme theme={ownTheme}>
      <View style={[styles.card, { backgroundColor, borderColor }]}>
        {/* Without an account nothing is on its way. */}
        {account && (
          <Loaded load={profile} placeholder={<Placeholder />}>
            {loaded => (
              <WidgetCard profile={loaded} currency={record} isDetailBalance={isDetailBalance} />
            )}
          </Loaded>
        )}
      </View>
    </OwnTheme>
  )
}

const Placeholder = () => (
  <>
    <Shimmer width={120} height={24} style={styles.bar} />
    <Shimmer width={180} height={32} style={styles.bar} />
    <Shimmer width={100} height={16} style={styles.bar} />
  </>
)

const styles = StyleSheet.create({
  card: {
    minHeight: 128,
    justifyContent: 'space-between',
    gap: spacing.spacing_07,
    padding: spacing.spacing_15,
    borderWidth: 1,
    borderRadius: rounded.radius_15,
  },
  bar: { borderRadius: rounded.radius_05 },
})
