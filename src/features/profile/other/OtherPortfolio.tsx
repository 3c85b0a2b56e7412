import { StyleSheet, View } from 'react-native'
import { hasFigures } from '@/core/profiles/isUnread'
import type { ProfileAsset, UserProfile } from '@/core/profiles/profile'
import { useSignedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { LOGIN_CTA_HEIGHT } from '@/features/people/shared/LoginCTA'
import { AssetModal } from '@/features/portfolio/shared/asset/AssetModal'
import { TokenDistribution } from '@/features/portfolio/shared/distribution/TokenDistribution'
import { UserGraphContainer } from '@/features/portfolio/shared/graph/UserGraphContainer'
import { KeysOperations } from '@/features/portfolio/shared/list/KeysOperations'
import { PortfolioList } from '@/features/portfolio/shared/list/PortfolioList'
import { ProfileStatistics } from '@/features/portfolio/shared/statistics/ProfileStatistics'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { HeaderButtons } from '../shared/buttons/HeaderButtons'
import { Header } from '../shared/header/Header'
import { HeaderTitle } from '../shared/header/HeaderTitle'
import { HiddenPortfolio } from './HiddenPortfolio'
import { NoPortfolio } from './NoPortfolio'

const GRAPH_HEIGHT = 170

type Props = {
  id: string
  profile: UserProfile
  isMe: boolean
  isManager: boolean
  /** The viewer sees who it is, and nothing of the portfolio. */
  isBlur: boolean
  /** The ranking that led here, and its period. */
  accessType?: string
  accessPeriod?: string
  onRefresh: () => void
}

const hasPortfolio = ({ key_summary }: UserProfile) => Boolean(key_summary?.length)

/** Whether the viewer may know how much of anything somebody holds. */
const showsAssets = ({ is_masked, is_hidden, key_summary = [] }: UserProfile) =>
  !is_masked && !is_hidden && key_summary.some(({ assets = [] }) => assets.length > 0)

/** Who somebody is, how their portfolio does, and what it holds. */
export function OtherPortfolio({ onRefresh, ...props }: Props) {
  const { profile, isMe, isManager, isBlur } = props
  const isGuest = useSignedInId() === ''
  const assetSheet = useBottomSheetModal<ProfileAsset>()
  const visible = isBlur ? undefined : profile

  const openAsset = (asset: ProfileAsset) => {
    sendEvent('profile__table_click_asset')
    assetSheet.open(asset)
  }
  return (
    <>
      <PortfolioList
        profile={visible}
        isMe={isMe}
        isManager={isManager}
        header={<Head {...props} />}
        footer={
          <View style={isGuest && styles.aboveInvitation}>
            {visible?.analytics && hasPortfolio(visible) && (
              <ProfileStatistics analytics={visible.analytics} />
            )}
          </View>
        }
        refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
        handlePressAssetItem={openAsset}
      />
      {/* Goes with what it shows, should the owner close the portfolio meanwhile. */}
      {visible && showsAssets(visible) && (
        <AssetModal sheet={assetSheet} keys={visible.key_summary} isMe={isMe} />
      )}
    </>
  )
}

function Head({
  id,
  profile,
  isBlur,
  accessType,
  accessPeriod,
  ...viewer
}: Omit<Props, 'onRefresh'>) {
  const isThere = hasPortfolio(profile)
  return (
    <>
      <View style={styles.person}>
        <HeaderTitle id={id} name={profile.name} />
        <Header {...profile} id={id} isMe={viewer.isMe} isExistExchange={isThere} />
        <HeaderButtons {...profile} {...viewer} id={id} isBlur={isBlur} />
      </View>
      {!isThere && <NoPortfolio />}
      {isThere && isBlur && <HiddenPortfolio privacy_level={profile.privacy_level} />}
      {hasFigures(profile.key_summary) && !isBlur && (
        <>
          <UserGraphContainer
            {...profile}
            {...viewer}
            userId={id}
            screenType="ProfileOther"
            accessType={accessType}
            accessPeriod={accessPeriod}
            height={GRAPH_HEIGHT}
          />
          <TokenDistribution {...profile} {...viewer} />
          <KeysOperations />
        </>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  person: { gap: spacing.spacing_15 },
  aboveInvitation: { paddingBottom: LOGIN_CTA_HEIGHT },
})
