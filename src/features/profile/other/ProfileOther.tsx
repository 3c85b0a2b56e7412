import { StyleSheet, View } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import type { UserProfile } from '@/core/profiles/profile'
import { useSignedInId } from '@/core/session/currentUser'
import { useMe } from '@/core/session/useMe'
import { useLogEnterPage } from '@/core/telemetry/events'
import { useIsFollowing } from '@/features/people/queries/followingUser'
import { useCacheGetProfileOther } from '@/features/people/queries/profileOther'
import { BannerForNoApiUser } from '@/features/people/shared/BannerForNoApiUser'
import { LoginCTA } from '@/features/people/shared/LoginCTA'
import { visibilityOf } from '@/features/portfolio/shared/visibility'
import { Loaded } from '@/ui/Loaded/Loaded'
import { isPostsOnly } from '../official/isPostsOnly'
import { ProfileTimelineContainersContainer } from '../official/ProfileTimelineContainersContainer'
import { ProfilePlaceholder } from '../shared/ProfilePlaceholder'
import { OtherPortfolio } from './OtherPortfolio'

/** Somebody's profile and portfolio, as far as they let the viewer see it. */
export function ProfileOther({ route: { params = {} } }: ScreenProps<'ProfileOther'>) {
  const viewerId = useSignedInId()
  const { isMe, isManager } = useMe()
  const id = params.id || viewerId
  const viewer = { isMe: isMe(id), isManager: isManager() }
  const isHidden = ({ privacy_level, is_following = false }: UserProfile) =>
    visibilityOf({ ...viewer, privacyLevel: privacy_level, isFollowing: is_following }) ===
    'nothing'
  const isFollowed = useIsFollowing(id)
  const load = useCacheGetProfileOther(
    id,
    // What the viewer has just followed opens with the next answer, should the first be lost.
    known => isFollowed || !isHidden(known),
  )
  useLogEnterPage('Profile(other)')

  if (load.data && isPostsOnly(load.data)) {
    return <ProfileTimelineContainersContainer id={id} name={load.data.name} />
  }
  return (
    <View style={styles.screen}>
      <BannerForNoApiUser />
      <Loaded load={load} placeholder={id !== '' && <ProfilePlaceholder />}>
        {profile => (
          <OtherPortfolio
            {...viewer}
            id={id}
            profile={profile}
            isBlur={isHidden(profile)}
            accessType={params.graphType}
            accessPeriod={params.graphPeriod}
            onRefresh={load.refetch}
          />
        )}
      </Loaded>
      {!viewerId && <LoginCTA />}
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
