import { StyleSheet, View, type ViewProps } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Pressable, type PressableProps } from '../platform/Pressable'

type Props = (ViewProps | (PressableProps & Required<Pick<PressableProps, 'onPress'>>)) & {
  /** "ground" lies a little darker than the page; "outline" is for where that wouldn't be seen. */
  look?: 'ground' | 'outline'
}

/** Holds what belongs together. With `onPress` the whole card is one button. */
export function Card({ look = 'ground', style, ...props }: Props) {
  const { colors } = useAppTheme()
  const looks = [
    styles.card,
    look === 'ground'
      ? { backgroundColor: colors.Gray09 }
      : { borderWidth: 1, borderColor: colors.Gray06 },
    style,
  ]
  return 'onPress' in props ? (
    <Pressable underlayColor={colors.Gray08} {...props} style={looks} />
  ) : (
    <View {...props} style={looks} />
  )
}

const styles = StyleSheet.create({
  card: { padding: spacing.spacing_15, borderRadius: rounded.radius_10 },
})
