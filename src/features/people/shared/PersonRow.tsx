import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'

type Props = {
  user_id: string
  name: string
  thumbnail?: string
  /** Before the profile opens. */
  onPress: () => void
  style?: StyleProp<ViewStyle>
  /** What can be done with this person, beside the way to their profile. */
  children?: ReactNode
}

/** Somebody in a list of people. */
export function PersonRow({ user_id, name, thumbnail, onPress, style, children }: Props) {
  const { colors } = useAppTheme()
  const open = () => {
    onPress()
    navigate(SCREEN.ProfileOther, { id: user_id })
  }
  return (
    <View style={[styles.row, style]}>
      <Pressable
        focusInside
        role="link"
        underlayColor={colors.Gray07}
        onPress={open}
        style={styles.person}
      >
        <ZelThumbnail id={user_id} uri={thumbnail} style={styles.picture} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </Pressable>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 56, paddingRight: spacing.spacing_20 },
  person: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  picture: { width: 30, height: 30 },
  name: { flex: 1 },
})
