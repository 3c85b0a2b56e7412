import { StyleSheet, View } from 'react-native'
import { useSignedInId } from '@/core/session/currentUser'
import type { UserProfile } from '@/core/session/profile'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { UserGraphContainer } from '@/features/portfolio/shared/graph/UserGraphContainer'
import { KeysOperations } from '@/features/portfolio/shared/list/KeysOperations'
import { PortfolioList } from '@/features/portfolio/shared/list/PortfolioList'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { HeaderButtons } from '../shared/buttons/HeaderButtons'
import { Header } from '../shared/header/Header'
import { HeaderTitle } from '../shared/header/HeaderTitle'
import { LOGIN_CTA_HEIGHT } from '../shared/LoginCTA'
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

/** Who somebody is, how their portfolio does, and what it holds. */
export function OtherPortfolio({ onRefresh, ...props }: Props) {
  const { profile, isMe, isManager, isBlur } = props
  const isGuest = useSignedInId() === ''
  const pressAsset = () => {
    sendEvent('profile__table_click_asset')
  }
  return (
    <PortfolioList
      profile={isBlur ? undefined : profile}
      isMe={isMe}
      isManager={isManager}
      header={<Head {...props} />}
      footer={<View style={isGuest && styles.belowInvitation} />}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      handlePressAssetItem={pressAsset}
    />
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
  const hasPortfolio = Boolean(profile.key_summary?.length)
  const { privacy_level, is_following, is_masked, total_value } = profile
  return (
    <>
      <View style={styles.person}>
        <HeaderTitle id={id} name={profile.name} />
        <Header {...profile} id={id} isMe={viewer.isMe} isExistExchange={hasPortfolio} />
        <HeaderButtons {...profile} {...viewer} id={id} isBlur={isBlur} />
      </View>
      {!hasPortfolio && <NoPortfolio />}
      {hasPortfolio && isBlur && <HiddenPortfolio privacy_level={privacy_level} />}
      {hasPortfolio && !isBlur && (
        <>
          <UserGraphContainer
            {...viewer}
            userId={id}
            screenType="ProfileOther"
            privacy_level={privacy_level}
            is_following={is_following}
            is_masked={is_masked}
            total_value={total_value}
            accessType={accessType}
            accessPeriod={accessPeriod}
            height={GRAPH_HEIGHT}
          />
          <KeysOperations />
        </>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  person: { gap: spacing.spacing_10, paddingBottom: spacing.spacing_10 },
  belowInvitation: { height: LOGIN_CTA_HEIGHT },
})
