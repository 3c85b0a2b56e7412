import { StyleSheet } from 'react-native'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'

export function FooterLink({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Pressable hitSlop={5} activeOpacity={0.6} onPress={onPress} style={styles.link}>
      <Text font="bodySmall" color="Gray02" style={styles.text}>
        {text}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  link: { height: 34, justifyContent: 'center' },
  text: { textDecorationLine: 'underline' },
})
