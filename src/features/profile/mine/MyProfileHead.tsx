import { useMe } from '@/core/session/useMe'
import { useMyProfile } from '@/core/session/useMyProfile'
import { UserGraphContainer } from '@/features/portfolio/shared/graph/UserGraphContainer'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'

const GRAPH_HEIGHT = 170

type Props = { onRefresh: () => void }

/** Who the user is and how their portfolio does as a whole; beneath it follow the keys. */
export function MyProfileHead({ onRefresh }: Props) {
  const { me, isManager } = useMe()
  const { myProfile, failure } = useMyProfile()
  if (!me || !myProfile) {
    return failure ? <LoadFailed failure={failure} onTryAgain={onRefresh} /> : null
  }
  const hasKeySummaries = Boolean(myProfile.key_summary?.length)
  return (
    <>
      {hasKeySummaries && (
        <UserGraphContainer
          userId={me.id ?? ''}
          screenType="ProfileMine"
          privacy_level={myProfile.privacy_level}
          is_following={myProfile.is_following}
          total_value={myProfile.total_value}
          is_masked={false}
          isMe
          isManager={isManager()}
          height={GRAPH_HEIGHT}
        />
      )}
    </>
  )
}
