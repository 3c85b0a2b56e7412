import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet } from 'react-native'
import { SCREEN } from '@/app/routes'
import { SECOND } from '@/core/config/time'
import { Alert } from '@/core/feedback/Alert'
import { handleAppUrl } from '@/core/links/handleAppUrl'
import { openWeb } from '@/core/links/openWeb'
import { navigate } from '@/core/navigation/navigation'
import { useSignedInId } from '@/core/session/currentUser'
import { useMe } from '@/core/session/useMe'
import { useLocalStoreByUserId } from '@/core/storage/useLocalStoreByUserId'
import { moveToStore } from '@/core/versions/playStore'
import type { CampaignRecord } from '@/features/news/api/campaigns'
import { useCacheGetCampaigns } from '@/features/news/queries/campaigns'
import { getMessage } from '@/i18n/getMessage'
import { Picture } from '@/ui/platform/Picture'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { campaignPicture } from './campaignPicture'
import { EventSTEP } from './leaderboardEvents'
import { useEventStep, type LeaderboardEvents } from './useLeaderboardEvents'

const askForUpdate = () =>
  Alert.show({
    pageName: 'Leaderboard__campaign_update_alert',
    type: 'optional',
    title: getMessage('Settings.AppManagement.campaign.update.alert.title'),
    message: getMessage('Settings.AppManagement.campaign.update.alert.message').trim(),
    optionalButton: {
      confirmText: getMessage('Settings.AppManagement.campaign.update.alert.confirm.title').trim(),
      onPress: moveToStore,
    },
  })

/** Shows the top campaign. It is all picture: without one there is nothing to show. */
export function useCampaignModal(
  events: LeaderboardEvents,
  sheet: Sheet<CampaignRecord>,
  showLeagues: () => void,
) {
  const { state } = events
  const { me, failure } = useMe()
  const userId = useSignedInId()
  const store = useLocalStoreByUserId('Campaign', userId || undefined)
  const { topEvent, isLoadingRunningEvents } = useCacheGetCampaigns(
    true,
    store.neverAgainEvents,
    'open',
  )
  const [pictures, setPictures] = useState<Readonly<Record<string, boolean>>>({})
  const picture = topEvent ? campaignPicture(topEvent) : ''
  const isThere = picture === '' ? false : pictures[picture]

  const prompt = () => {
    if (userId && !me && !failure) return undefined
    if (!topEvent) return isLoadingRunningEvents ? undefined : null
    if (isThere === undefined) return undefined
    return isThere ? () => sheet.open(topEvent) : null
  }
  const onNextEvent = useEventStep(events, EventSTEP.STEP_4, prompt())

  const handleViewPress = ({ action_type, action }: CampaignRecord) => {
    if (!action) return
    if (action_type === 'league') showLeagues()
    else if (action_type === 'web') void openWeb(action)
    else if (action_type === 'post') navigate(SCREEN.Post, { id: action })
    else if (action_type === 'deeplink' && !handleAppUrl(action)) askForUpdate()
  }

  return {
    onNextEvent,
    handleViewPress,
    handleNeverAgainBanner: (id: string) => store.setNeverAgainEvents(store.key, [id]),
    /** Loads the picture in time. */
    preparation: state.eventStep === EventSTEP.STEP_4 &&
      picture !== '' &&
      isThere === undefined && (
        <Preparation
          key={picture}
          picture={picture}
          onEnd={isLoaded => setPictures(known => ({ ...known, [picture]: isLoaded }))}
        />
      ),
  }
}

const LONGEST_LOAD = 10 * SECOND

type PreparationProps = { picture: string; onEnd: (isLoaded: boolean) => void }

function Preparation({ picture, onEnd }: PreparationProps) {
  const giveUp = useEffectEvent(() => onEnd(false))
  useEffect(() => {
    const timer = setTimeout(() => giveUp(), LONGEST_LOAD)
    return () => clearTimeout(timer)
  }, [])
  return (
    <Picture
      source={picture}
      onLoad={() => onEnd(true)}
      onError={() => onEnd(false)}
      style={styles.unseen}
    />
  )
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, opacity: 0 },
})
