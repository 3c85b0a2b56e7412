import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { spacing, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { Text } from '../Text/Text'

type Props = {
  title?: string
  isCountingLetters?: boolean
  /** The text whose letters are counted. */
  countValue?: string
  minLength?: number
  maxLength?: number
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** The label above a form field. The limits are those of a nickname unless given. */
export function ZelTitle({
  title,
  isCountingLetters = false,
  countValue = '',
  minLength = 4,
  maxLength = 25,
  containerStyle,
  textStyle,
}: Props) {
  const styles = useThemeStyleSheet(createStyles)
  if (!title) return null
  const { length } = countValue
  const isWrong = length > 0 && (length > maxLength || length < minLength)
  return (
    <View style={[styles.row, containerStyle]}>
      <Text font="bodyMedium2_Bold" style={[styles.title, textStyle]}>
        {title}
      </Text>
      {isCountingLetters && (
        <Text font="caption1" style={styles.counter}>
          <Text font="caption1" style={[styles.count, isWrong && styles.wrong]}>
            {length}
          </Text>
          /{maxLength}
        </Text>
      )}
    </View>
  )
}

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.spacing_10,
      paddingHorizontal: spacing.spacing_05,
    },
    title: { flexShrink: 1 },
    counter: { fontVariant: ['tabular-nums'] },
    count: { fontWeight: '700' },
    wrong: { color: colors.Red_Shade },
  })
