import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Loading } from '../Loading/Loading'

/** Tells at the end of a list that more is coming. Its room is always there, so that nothing moves. */
export function NextPageSpinner({ isLoading }: { isLoading: boolean }) {
  const { colors } = useAppTheme()
  return (
    <View style={styles.room}>
      <Loading isLoading={isLoading} size={20} color={colors.Gray04} />
    </View>
  )
}

const styles = StyleSheet.create({ room: { height: 60, justifyContent: 'center' } })
