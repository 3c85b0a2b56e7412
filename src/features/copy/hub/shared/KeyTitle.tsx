/*
 * Draws a title row with the logo of an exchange, its name, a second line for the key and room for
 * something on the right.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useExchange } from '@/core/exchanges/exchanges'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { ExchangeLogo } from '@/ui/ExchangeLogo/ExchangeLogo'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Text } from '@/ui/Text/Text'

type Props = {
  exchange?: string
  /** Of the key, its copy bot or its leader. */
  name?: string
  /** Stands on the right. */
  children?: ReactNode
}

/** Says above a list which exchange key its rows are of. */
export function KeyTitle({ exchange, name, children }: Props) {
  const { colors } = useAppTheme()
  // Undefined without a matching exchange; the upper line is then left out. The lower one falls
  // back to this name when `name` is missing or empty, as `||` covers both.
  const exchangeName = useExchange(exchange)?.display_name
  return (
    <View style={[styles.title, { borderColor: colors.Gray07 }]}>
      <ExchangeLogo exchange={exchange} iconStyle={styles.logo} alt="" />
      <View style={styles.names}>
        {exchangeName && <Text font="bodyMedium2_Bold">{exchangeName}</Text>}
        <Text numberOfLines={1} font="caption1" color="Gray02">
          {name || exchangeName}
        </Text>
      </View>
      {children}
    </View>
  )
}

/**
 * `flex: 1` on the names pushes the children to the right edge and makes a long name shorten
 * instead of pushing them out. The border's colour comes from the theme and is therefore set while
 * rendering.
 */
const styles = StyleSheet.create({
  title: {
    ...phoneWide,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    minHeight: 62,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
    borderBottomWidth: 1,
  },
  logo: { width: 26, height: 26, marginRight: 0 },
  names: { flex: 1 },
})
