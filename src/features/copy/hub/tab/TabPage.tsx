import { useScrollToTop } from '@react-navigation/native'
import { useRef, type ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import type { Load } from '@/core/query/useLoad'
import { spacing } from '@/core/theme/theme'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { phoneWide } from '@/ui/shared/phoneWide'

type Props = {
  /** Whether the user has been active on this side. */
  activity: Load<boolean>
  onRefresh: () => void
  own: ReactNode
  promotion: ReactNode
}

/** One side of copy trading. It invites nobody before it is known that they aren't active yet. */
export function TabPage({ activity, onRefresh, own, promotion }: Props) {
  const scrollView = useRef<ScrollView>(null)
  useScrollToTop(scrollView)
  return (
    <ScrollView
      ref={scrollView}
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      contentContainerStyle={styles.content}
    >
      <Loaded load={activity} placeholder={<Loading isLoading />}>
        {isActive => (isActive ? own : promotion)}
      </Loaded>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: {
    ...phoneWide,
    flexGrow: 1,
    paddingTop: spacing.spacing_20,
    paddingHorizontal: spacing.spacing_20,
    paddingBottom: spacing.spacing_50,
  },
})
