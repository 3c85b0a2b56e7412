import { useMe } from '@/core/session/useMe'
import type { PaymentInvoice } from '@/features/copy/shared/api/invoices'
import type { CampaignRecord } from '@/features/news/api/campaigns'
import { DailyReportModal } from '@/features/notifications/shared/report/DailyReportModal'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { ApiRegisterModal } from '../leaderboard/ApiRegisterModal'
import { CampaignModal } from '../leaderboard/CampaignModal'
import { EventSTEP } from '../leaderboard/leaderboardEvents'
import { UnpaidInvoiceModal } from '../leaderboard/UnpaidInvoiceModal'
import { useApiRegisterModal } from '../leaderboard/useApiRegisterModal'
import { useCampaignModal } from '../leaderboard/useCampaignModal'
import { useCheckAppVersion } from '../leaderboard/useCheckAppVersion'
import { useDailyReportModal } from '../leaderboard/useDailyReportModal'
import { useLeaderboardEvents } from '../leaderboard/useLeaderboardEvents'
import { usePendingInvoiceModal } from '../leaderboard/usePendingInvoiceModal'

type Props = {
  /** The daily report that a notification has led to. */
  reportID?: string
  /** Moves the leaderboard to its page of leagues. */
  showLeagues: () => void
}

/** What the app says unasked while the leaderboard is in front, one after the other. */
export function LeaderboardEventModals({ reportID = '', showLeagues }: Props) {
  const events = useLeaderboardEvents({ eventStep: EventSTEP.STEP_0 })
  const invoice = useBottomSheetModal<PaymentInvoice>()
  const report = useBottomSheetModal<string>()
  const campaign = useBottomSheetModal<CampaignRecord>()
  const invitation = useBottomSheetModal()
  const { me } = useMe()
  // A record that is still on its way doesn't say so.
  const wasNeverAsked = me !== undefined && me.preferences?.portfolio_msg_enabled === undefined

  useCheckAppVersion(reportID, events)
  const afterInvoice = usePendingInvoiceModal(events, invoice)
  const afterReport = useDailyReportModal(events, reportID, report)
  const { handleViewPress, handleNeverAgainBanner, ...campaigns } = useCampaignModal(
    events,
    campaign,
    showLeagues,
  )
  const afterInvitation = useApiRegisterModal(events, invitation)

  return (
    <>
      <UnpaidInvoiceModal sheet={invoice} onNextEvent={afterInvoice} />
      <DailyReportModal
        sheet={report}
        show_receive_report={wasNeverAsked && events.state.eventStep === EventSTEP.STEP_3}
        onNextEvent={afterReport}
      />
      {campaigns.preparation}
      <CampaignModal
        sheet={campaign}
        onNextEvent={campaigns.onNextEvent}
        handlePressView={handleViewPress}
        handleNeverAgain={handleNeverAgainBanner}
      />
      <ApiRegisterModal sheet={invitation} onNextEvent={afterInvitation} />
    </>
  )
}
