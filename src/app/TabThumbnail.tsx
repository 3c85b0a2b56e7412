import { StyleSheet, View } from 'react-native'
import { useMe } from '@/core/session/useMe'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { afterFirstRanking } from '@/features/leaderboard/shared/afterFirstRanking'
import { Icon } from '@/ui/Icon/Icon'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'

const SIZE = 24

const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 })

/** The account tab's icon: the signed-in user's own picture. */
export function TabThumbnail({ isFocused }: { isFocused: boolean }) {
  const { colors } = useAppTheme()
  const { me, isLogin } = useMe()

  if (!isLogin) {
    return (
      <Icon
        name="user-circle"
        size={SIZE}
        filled={isFocused}
        color={isFocused ? colors.Gray01 : colors.Gray02}
      />
    )
  }
  // The ring takes its room from the picture.
  const size = isFocused ? SIZE - (me?.thumbnail ? 2 : 1) : SIZE
  const ring = isFocused && { borderWidth: 1, borderColor: colors.Gray01 }
  return (
    <View>
      <View style={[styles.frame, ring]}>
        <ZelThumbnail uri={me?.thumbnail} style={round(size)} />
      </View>
      <LateBadge />
    </View>
  )
}

const LateBadge = afterFirstRanking(
  async () =>
    (await import('@/features/account/shared/alerts/TabAccountAlertBadge')).TabAccountAlertBadge,
)

const styles = StyleSheet.create({
  frame: { ...round(SIZE), alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
})
