import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { Text } from '@/ui/Text/Text'

type Props = {
  icon: IconName
  text: string
  /** Nothing follows it, so no arrow leads on. */
  isLast?: boolean
  /** What helps with the step. */
  children?: ReactNode
}

/** One thing to do on the way to an API key. */
export function GuideStep({ icon, text, isLast = false, children }: Props) {
  const { colors } = useAppTheme()
  return (
    <View>
      <View style={styles.row}>
        <Icon name={icon} size={24} color={colors.Gray02} />
        <View style={styles.words}>
          <Text font="bodySmall" color="Gray02">
            {text}
          </Text>
          {children}
        </View>
      </View>
      {!isLast && <Icon name="arrow-down" size={20} color={colors.Gray04} style={styles.arrow} />}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  words: { flex: 1, gap: spacing.spacing_10 },
  arrow: { alignSelf: 'center', marginVertical: spacing.spacing_10 },
})
