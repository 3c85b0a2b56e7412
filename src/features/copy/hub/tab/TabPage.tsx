import { useScrollToTop } from '@react-navigation/native'
import { useRef, type ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import { Loading } from '@/ui/Loading/Loading'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { phoneWide } from '@/ui/shared/phoneWide'
import type { Activity } from './activity'

type Props = {
  activity: Activity
  onRefresh: () => void
  /** For whoever has been active on this side. */
  own: ReactNode
  /** For everybody else. */
  promotion: ReactNode
}

/** One side of copy trading. It invites nobody before it is known that they aren't active yet. */
export function TabPage({ activity, onRefresh, own, promotion }: Props) {
  const { isActive, failure, reload } = activity
  const scrollView = useRef<ScrollView>(null)
  useScrollToTop(scrollView)
  return (
    <ScrollView
      ref={scrollView}
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      contentContainerStyle={styles.content}
    >
      {isActive === undefined &&
        (failure ? <LoadFailed failure={failure} onTryAgain={reload} /> : <Loading isLoading />)}
      {isActive === true && own}
      {isActive === false && promotion}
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
