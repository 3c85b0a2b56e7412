import type { ComponentProps, ReactNode } from 'react'
import { PageList } from '@/ui/PageList/PageList'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useInfiniteQueryGetUserTimeline } from '../queries/userTimeline'
import { ReportModal, ReportType, type Reported } from './ReportModal'
import { TimelineListItem } from './TimelineListItem'
import { HOLDER_HEIGHT, TimelineListItemHolder } from './TimelineListItemHolder'

type Props = {
  userId: string
  header?: ComponentProps<typeof PageList>['header']
  empty: ReactNode
  /** Runs when the user begins to report one of the posts. */
  onReport?: () => void
}

/** Everything that somebody has posted. */
export function UserPosts({ userId, header, empty, onReport }: Props) {
  const posts = useInfiniteQueryGetUserTimeline(userId)
  const report = useBottomSheetModal<Reported>()
  const openReportModal = (id: string) => {
    onReport?.()
    report.open({ type: ReportType.Content, id })
  }
  return (
    <>
      <PageList
        load={posts}
        placeholder={<TimelineListItemHolder />}
        placeholderHeight={HOLDER_HEIGHT}
        contentContainerStyle={phoneWide}
        header={header}
        empty={empty}
        renderItem={({ item, index }) => (
          <TimelineListItem
            post={item}
            index={index}
            timelineType="userTimeline"
            openReportModal={openReportModal}
          />
        )}
      />
      <ReportModal sheet={report} />
    </>
  )
}
