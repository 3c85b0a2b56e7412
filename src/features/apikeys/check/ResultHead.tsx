import { StyleSheet } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon } from '@/ui/Icon/Icon'
import { Text } from '@/ui/Text/Text'

/** How a check has ended, at one glance. */
export function ResultHead({ isGood = false, text }: { isGood?: boolean; text: string }) {
  const { colors } = useAppTheme()
  return (
    <>
      <Icon
        name={isGood ? 'check-circle' : 'warning-circle'}
        filled
        size={40}
        color={isGood ? colors.Primary : colors.Red}
      />
      <Text
        role="heading"
        aria-level={2}
        aria-live="polite"
        font="bodyTitle"
        color={isGood ? 'Gray01' : 'Red_Shade'}
        style={styles.text}
      >
        {text.trim()}
      </Text>
    </>
  )
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } })
