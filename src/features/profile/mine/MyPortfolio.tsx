/*
 * Puts the own profile together from two loads, the user's record and the profile, and gives them
 * to PortfolioList with the head above and the footer beneath. Both loads are told whether the
 * screen has the focus. Pressing an asset opens its sheet, and from there the asset can go on to
 * the sharing sheet. A refresh starts both loads again, whether it comes from the pull or from the
 * head.
 */
import { useIsFocused, useScrollToTop } from '@react-navigation/native'
import { lazy, Suspense, useRef, useState } from 'react'
import type { ProfileAsset } from '@/core/profiles/profile'
import { useMe } from '@/core/session/useMe'
import { useMyProfile } from '@/core/session/useMyProfile'
import { sendEvent } from '@/core/telemetry/events'
import { AssetModal } from '@/features/portfolio/shared/asset/AssetModal'
import {
  PortfolioList,
  type PortfolioListHandle,
} from '@/features/portfolio/shared/list/PortfolioList'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { AddWidgetModal } from './AddWidgetModal'
import { DevSetting } from './DevSetting'
import { MyProfileFooter } from './MyProfileFooter'
import { MyProfileHead } from './MyProfileHead'
import { useRegisterExchangeAppTour } from './useRegisterExchangeAppTour'
import { useScrollToNewKey } from './useScrollToNewKey'

/**
 * Its code is loaded when it is first drawn. lazy expects a default export, so the named one is
 * wrapped.
 */
const CoinShareModal = lazy(async () => ({
  default: (await import('@/features/share/shared/CoinShareModal')).CoinShareModal,
}))

/** The own profile with all that the user's keys hold. Prices move while it is in view. */
export function MyPortfolio({ keyId }: { keyId?: string }) {
  const isFocused = useIsFocused()
  const { me, isManager, ...user } = useMe(isFocused, true)
  const { myProfile, ...profile } = useMyProfile(isFocused, true)
  // One handle for two uses: pressing the tab scrolls to the top, and a new key is scrolled to.
  const list = useRef<PortfolioListHandle>(null)
  const assetSheet = useBottomSheetModal<ProfileAsset>()
  const shareSheet = useBottomSheetModal<ProfileAsset>()
  const [hasShared, setHasShared] = useState(false)
  useScrollToTop(list)
  useRegisterExchangeAppTour(me, true)
  useScrollToNewKey(list, keyId, myProfile?.key_summary)

  const refresh = () => {
    void user.refetch()
    void profile.refetch()
  }
  const openAsset = (asset: ProfileAsset) => {
    sendEvent('profile__table_click_asset')
    assetSheet.open(asset)
  }
  const openShareModal = (asset: ProfileAsset) => {
    // The first share mounts the modal. This is not set back, so the modal stays mounted for later
    // ones.
    setHasShared(true)
    shareSheet.open(asset)
  }
  // The list gets a profile once the user's record is there as well. The spinner stands for a
  // first load: while data is being shown, a reload goes on without it.
  return (
    <>
      <PortfolioList
        ref={list}
        profile={me && myProfile}
        isMe
        isManager={isManager()}
        keys={me?.keys}
        header={
          <>
            <DevSetting myProfile={myProfile} />
            <MyProfileHead onRefresh={refresh} />
          </>
        }
        footer={me && <MyProfileFooter />}
        refreshControl={
          <RefreshControl
            // A failure tells of its next tries by itself.
            refreshing={
              !user.failure &&
              !profile.failure &&
              ((profile.isFetching && !myProfile) || (user.isFetching && !me))
            }
            onRefresh={refresh}
          />
        }
        handlePressAssetItem={openAsset}
      />
      <AssetModal
        sheet={assetSheet}
        keys={myProfile?.key_summary}
        isMe
        openShareModal={openShareModal}
      />
      {hasShared && (
        <Suspense>
          <CoinShareModal sheet={shareSheet} />
        </Suspense>
      )}
      <AddWidgetModal balanceExists={isFocused && Boolean(myProfile?.key_summary?.length)} />
    </>
  )
}
