import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { Icon } from '@/ui/Icon/Icon'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

type Action = { text: string; onPress: () => void }
type Props = {
  /** Stands in front, and leads out of the app when `isOutside`. */
  other: Action & { isOutside?: boolean }
  main: Action
}

/** The way on, and beside it the other thing to do. */
export const ButtonPair = ({ other, main }: Props) => (
  <View style={styles.row}>
    <ZelButton
      type="border"
      widthSize="full"
      text={other.text}
      rightIcon={other.isOutside && <Icon name="arrow-square-out" size={12} />}
      onPress={other.onPress}
    />
    <ZelButton type="primary" widthSize="full" text={main.text} onPress={main.onPress} />
  </View>
)

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', gap: spacing.spacing_10 },
})
