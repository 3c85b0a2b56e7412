import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'

/** The outline of a card in one of two columns, which stand 10 apart. */
export function CopyLeaderFrame({ isLeft, children }: { isLeft: boolean; children: ReactNode }) {
  const { colors } = useAppTheme()
  return (
    <View
      style={[styles.frame, isLeft ? styles.left : styles.right, { borderColor: colors.Gray08 }]}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1, borderWidth: 1, borderRadius: rounded.radius_05, overflow: 'hidden' },
  left: { marginRight: 5 },
  right: { marginLeft: 5 },
})
