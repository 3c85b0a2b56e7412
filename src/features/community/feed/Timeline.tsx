/*
 * Shows the feed of posts with its header, the floating button and one sheet for reports. The feed
 * type comes from a shared cell and the choice of own posts from local state; both are narrowed by
 * the sign-in state before `useGetTimelineData` turns them into the posts and the featured load.
 * The header gets the narrowed values along with the setter, so a choice made there comes back
 * through the same path. One ref to the list serves the scroll to the top, the tour and the check
 * of the offset on return.
 */
import { useScrollToTop } from '@react-navigation/native'
import type { FlashListRef } from '@shopify/flash-list'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { useSignedInId } from '@/core/session/currentUser'
import { cellStore, currentTimelineFeedType } from '@/core/state/cells'
import { FeedType } from '@/core/state/feedType'
import { useCell } from '@/core/state/useCell'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { useSimpleRequestReview } from '@/features/onboarding/shared/useSimpleRequestReview'
import { PageList } from '@/ui/PageList/PageList'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useEffectAfterMount } from '@/ui/shared/useEffectAfterMount'
import { useTimeAtFocus } from '@/ui/shared/useTimeAtFocus'
import type { PostRecord } from '../api/posts'
import { ReportModal, ReportType, type Reported } from '../shared/ReportModal'
import { TimelineListItem } from '../shared/TimelineListItem'
import { HOLDER_HEIGHT, TimelineListItemHolder } from '../shared/TimelineListItemHolder'
import { CommunityHeader } from './CommunityHeader'
import { CommunityHeaderTitle } from './CommunityHeaderTitle'
import { CommunityListEmpty } from './CommunityListEmpty'
import { FLOAT_ROOM, NewPostFloat } from './NewPostFloat'
import { useGetTimelineData } from './useGetTimelineData'
import { useTimelineAppTour } from './useTimelineAppTour'

/** The community's tab: what traders write. */
export function Timeline({ navigation }: ScreenProps<'Timeline'>) {
  const isLogin = useSignedInId() !== ''
  const chosenType = useCell(currentTimelineFeedType)
  const [isMineChosen, setIsOnlyMyPosts] = useState(false)
  // Guests follow nobody, and have written nothing.
  const feedType = isLogin ? chosenType : FeedType.All
  // The choice itself stays in state through a sign-out. This condition is what keeps a guest from
  // asking for posts of their own.
  const isOnlyMyPosts = isLogin && isMineChosen
  const { posts, featured, reloadIfOld } = useGetTimelineData(feedType, isOnlyMyPosts)
  const list = useRef<FlashListRef<PostRecord>>(null)
  const report = useBottomSheetModal<Reported>()
  useLogEnterPage('Timeline')
  useSimpleRequestReview('2024.09.12.10:00')
  useScrollToTop(list)
  // No data yet and an empty list both give false, so the tour waits until there is a first row to
  // scroll to.
  useTimelineAppTour(list, Boolean(posts.data?.length))

  // The narrowed `feedType` above already covers what a guest sees. The cell is reset as well, so
  // that whoever signs in next begins with all posts and not with the choice made before.
  useEffect(() => {
    if (!isLogin) cellStore.set(currentTimelineFeedType, FeedType.All)
  }, [isLogin])

  const now = useTimeAtFocus()
  // A list that isn't there yet counts as offset 0, and a list pulled down past its top has a
  // negative offset; both may reload. At an offset of 240 nothing is asked for.
  useEffectAfterMount(() => {
    // Whoever is further down goes on reading what was there.
    if ((list.current?.getAbsoluteLastScrollOffset() ?? 0) <= 0) reloadIfOld()
  }, [now])

  // All rows share the single sheet at the end of the screen, and the id passed to `open` tells it
  // which post is meant.
  const openReportModal = (id: string) => {
    sendEvent('timeline__report', { id })
    report.open({ type: ReportType.Content, id })
  }
  // The float comes after the list because later siblings are drawn above earlier ones.
  return (
    <View style={styles.screen}>
      <CommunityHeaderTitle navigation={navigation} isLogin={isLogin} />
      <PageList
        ref={list}
        load={posts}
        placeholder={<TimelineListItemHolder />}
        placeholderHeight={HOLDER_HEIGHT}
        contentContainerStyle={styles.list}
        header={
          <CommunityHeader
            feedType={feedType}
            featured={featured}
            isOnlyMyPosts={isOnlyMyPosts}
            setIsOnlyMyPosts={setIsOnlyMyPosts}
          />
        }
        empty={isOnlyMyPosts && <CommunityListEmpty />}
        renderItem={({ item, index }) => (
          <TimelineListItem
            post={item}
            index={index}
            timelineType="timeline"
            openReportModal={openReportModal}
          />
        )}
      />
      <NewPostFloat />
      <ReportModal sheet={report} />
    </View>
  )
}

/**
 * The padding comes after the spread so that it wins over one in `phoneWide`. It lets the last
 * post scroll clear of the float.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { ...phoneWide, paddingBottom: FLOAT_ROOM },
})
