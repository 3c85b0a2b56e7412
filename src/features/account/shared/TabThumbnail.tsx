import { lazy, Suspense, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useMe } from '@/core/session/useMe'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { useHasFirstRanking } from '@/features/leaderboard/queries/rank'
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

const Nothing = () => null

// It would come again with the next start.
const Badge = lazy(() =>
  import('./alerts/TabAccountAlertBadge').then(
    ({ TabAccountAlertBadge }) => ({ default: TabAccountAlertBadge }),
    () => ({ default: Nothing }),
  ),
)

const LONGEST_WAIT = 10_000

/** The mark, with all that it loads, leaves the start of the app to the first ranking. */
function LateBadge() {
  const hasRanking = useHasFirstRanking()
  const [isDue, setIsDue] = useState(false)
  useEffect(() => {
    const draw = () => setIsDue(true)
    if (hasRanking) {
      // It is there, but still has to be drawn.
      const idle = requestIdleCallback(draw, { timeout: 3000 })
      return () => cancelIdleCallback(idle)
    }
    // A link may have opened the app elsewhere, where no ranking is loaded.
    const timer = setTimeout(draw, LONGEST_WAIT)
    return () => clearTimeout(timer)
  }, [hasRanking])
  if (!isDue) return null
  return (
    <Suspense>
      <Badge />
    </Suspense>
  )
}

const styles = StyleSheet.create({
  frame: { ...round(SIZE), alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
})
