import { StyleSheet } from 'react-native'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'

type Props = { label?: string; onPress?: () => void }

/** Looks like the app's small button, and is much lighter: there are thousands in a table. */
export function AlertButton({ label, onPress }: Props) {
  const { colors } = useAppTheme()
  return (
    <Pressable
      aria-label={label}
      focusInside
      hitSlop={REACH}
      underlayColor={colors.Gray07}
      onPress={onPress}
      style={[styles.button, { backgroundColor: colors.Gray08 }]}
    >
      <Text font="bodySmall">{getMessage('Market.Market.header.price.alert.btn')}</Text>
    </Pressable>
  )
}

const REACH = { top: 5, bottom: 5 }

const styles = StyleSheet.create({
  button: {
    height: 34,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: rounded.radius_05,
  },
})
