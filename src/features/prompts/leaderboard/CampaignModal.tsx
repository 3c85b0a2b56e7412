import { StyleSheet } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { rounded } from '@/core/theme/theme'
import type { CampaignRecord } from '@/features/news/api/campaigns'
import { Picture } from '@/ui/platform/Picture'
import { Pressable } from '@/ui/platform/Pressable'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { campaignPicture } from './campaignPicture'
import { PromptAnswers } from './PromptAnswers'
import { useNextPrompt } from './useNextPrompt'

type Props = {
  /** Opened with the campaign, which it keeps: to put that away makes another one the top campaign. */
  sheet: Sheet<CampaignRecord>
  onNextEvent: () => void
  handlePressView: (campaign: CampaignRecord) => void
  handleNeverAgain: (id: string) => void
}

/** Shows a campaign, and leads where that points. */
export function CampaignModal({ sheet, onNextEvent, handlePressView, handleNeverAgain }: Props) {
  const { onOpen, leave, goOn } = useNextPrompt(onNextEvent)

  const view = (campaign: CampaignRecord) => {
    leave()
    handlePressView(campaign)
    sheet.close()
    tell('event_modal_ad_touched', campaign)
  }
  const putAway = (campaign: CampaignRecord) => {
    if (campaign.id) handleNeverAgain(campaign.id)
    sheet.close()
    tell('event_modal_never_again', campaign)
  }
  const close = (campaign: CampaignRecord) => {
    sheet.close()
    tell('event_modal_close', campaign)
  }
  const end = () => {
    sendEvent('event_modal_dismissed')
    goOn()
  }
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name={({ name }) => `Event Banner_${name}`}
      aria-label={campaign => campaign.name}
      startsAtTop
      onOpen={onOpen}
      onDismiss={end}
    >
      {campaign => (
        <>
          <Pressable
            activeOpacity={0.9}
            aria-label={campaign.name}
            onPress={() => view(campaign)}
            style={styles.picture}
          >
            <Picture source={campaignPicture(campaign)} style={styles.fill} />
          </Pressable>
          <PromptAnswers onNeverAgain={() => putAway(campaign)} onClose={() => close(campaign)} />
        </>
      )}
    </ZelBottomSheetModal>
  )
}

const tell = (event: string, { name, language }: CampaignRecord) =>
  sendEvent(event, { name, language })

const styles = StyleSheet.create({
  picture: {
    aspectRatio: 1 / 0.6,
    borderTopLeftRadius: rounded.radius_15,
    borderTopRightRadius: rounded.radius_15,
    overflow: 'hidden',
  },
  fill: { width: '100%', height: '100%' },
})
