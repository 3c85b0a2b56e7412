import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { haptics } from '@/core/device/haptics'
import { spacing } from '@/core/theme/theme'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'

type Props = Pick<ComponentProps<typeof Text>, 'font' | 'color'> & {
  title: string
  onPress: () => void
}

export function ButtonText({ title, font, color, onPress }: Props) {
  const press = () => {
    haptics.tick()
    onPress()
  }
  return (
    <Pressable hitSlop={8} activeOpacity={0.5} onPress={press} style={styles.button}>
      <Text font={font} color={color}>
        {title}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: { paddingVertical: spacing.spacing_05, paddingHorizontal: spacing.spacing_20 },
})
