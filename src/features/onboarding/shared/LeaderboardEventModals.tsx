import { useMe } from '@/core/session/useMe'
import { DailyReportModal } from '@/features/account/shared/report/DailyReportModal'
import type { CampaignRecord } from '@/features/boards/api/campaigns'
import type { PaymentInvoice } from '@/features/copy/shared/api/invoices'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { ApiRegisterModal } from '../prompts/ApiRegisterModal'
import { CampaignModal } from '../prompts/CampaignModal'
import { EventSTEP } from '../prompts/leaderboardEvents'
import { UnpaidInvoiceModal } from '../prompts/UnpaidInvoiceModal'
import { useApiRegisterModal } from '../prompts/useApiRegisterModal'
import { useCampaignModal } from '../prompts/useCampaignModal'
import { useCheckAppVersion } from '../prompts/useCheckAppVersion'
import { useDailyReportModal } from '../prompts/useDailyReportModal'
import { useLeaderboardEvents } from '../prompts/useLeaderboardEvents'
import { usePendingInvoiceModal } from '../prompts/usePendingInvoiceModal'

type Props = {
  /** The daily report that a notification has led to. */
  reportID?: string
}

/** What the app says unasked while the leaderboard is in front, one after the other. */
export function LeaderboardEventModals({ reportID = '' }: Props) {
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
