import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useExchange } from '@/core/exchanges/exchanges'
import type { ProfileAsset } from '@/core/profiles/profile'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Text } from '@/ui/Text/Text'
import { TokenLogo } from '@/ui/TokenLogo/TokenLogo'
import { ZelTooltip } from '@/ui/ZelTooltip/ZelTooltip'
import { LeverageTag, WalletTag } from '../AssetTags'

type Props = {
  asset: ProfileAsset
  /** Stands at the right end. */
  children: ReactNode
}

export function AssetHeader({ asset, children }: Props) {
  const { colors } = useAppTheme()
  const { symbol, name, logo, is_position, is_base } = asset
  const exchange = useExchange(asset.exchange)?.display_name
  return (
    <View style={styles.header}>
      <TokenLogo logo={logo} width={30} height={30} />
      <View style={styles.names}>
        <View style={styles.line}>
          <Text
            role="heading"
            aria-level={2}
            numberOfLines={1}
            font="bodyTitle"
            style={styles.text}
          >
            {symbol}
          </Text>
          <LeverageTag asset={asset} />
          {is_position && !is_base && (
            <ZelTooltip
              id="position_information"
              title={getMessage('Profile.KeysList.AssetModal.item.tooltip.title')}
              content={getMessage('Profile.KeysList.AssetModal.item.tooltip.dsc')}
              containerStyle={{ width: 340 }}
            >
              <Icon name="info" size={14} color={colors.Gray02} />
            </ZelTooltip>
          )}
          <WalletTag asset={asset} />
        </View>
        <Text font="caption1" color="Gray02">
          {[name, exchange].filter(Boolean).join(' - ')}
        </Text>
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  names: { flex: 1, gap: spacing.spacing_02 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.spacing_05,
  },
  text: { flexShrink: 1 },
})
