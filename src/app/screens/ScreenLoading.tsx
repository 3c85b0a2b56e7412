import { useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'

const QUIET_MS = 300

/** Most screens are there at once: only one that keeps the user waiting shows that it is coming. */
export function ScreenLoading() {
  const { colors } = useAppTheme()
  const [isSlow, setIsSlow] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), QUIET_MS)
    return () => clearTimeout(timer)
  }, [])
  return <View style={styles.screen}>{isSlow && <ActivityIndicator color={colors.Primary} />}</View>
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
