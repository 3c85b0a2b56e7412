import { StyleSheet } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'

type Props = { text: string; onPress?: () => void; isGrey?: boolean; isLoading?: boolean }

/** One of the few things that a sheet offers to do. */
export function SheetRow({ text, onPress, isGrey = false, isLoading = false }: Props) {
  const { colors } = useAppTheme()
  return (
    <Pressable
      focusInside
      onPress={onPress}
      underlayColor={colors.Gray08}
      aria-busy={isLoading}
      aria-label={isLoading ? text : undefined}
      style={[styles.row, { borderBottomColor: colors.Gray08 }]}
    >
      {isLoading ? (
        <Loading isLoading size={20} />
      ) : (
        <Text font="bodyLarge" color={isGrey ? 'Gray04' : 'Gray01'}>
          {text}
        </Text>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { height: 60, alignItems: 'center', justifyContent: 'center', borderBottomWidth: 1 },
})
