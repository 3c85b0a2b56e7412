import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { useMe } from '@/core/session/useMe'
import { useMyProfile } from '@/core/session/useMyProfile'
import { UserGraphContainer } from '@/features/portfolio/shared/graph/UserGraphContainer'
import { KeysOperations } from '@/features/portfolio/shared/list/KeysOperations'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import { ConnectExchange } from './ConnectExchange'
import { cardForKeys } from './cardForKeys'
import { OnlyInvalidExchange } from './OnlyInvalidExchange'
import { ProStateBox } from './ProStateBox'

const GRAPH_HEIGHT = 170

const openExchangePicker = () => navigate(SCREEN.ApiList)

type Props = { onRefresh: () => void }

/** Who the user is and how their portfolio does as a whole; beneath it follow the keys. */
export function MyProfileHead({ onRefresh }: Props) {
  const { me, isManager } = useMe()
  const { myProfile, failure } = useMyProfile()
  if (!me || !myProfile) {
    return failure ? <LoadFailed failure={failure} onTryAgain={onRefresh} /> : null
  }
  const hasKeySummaries = Boolean(myProfile.key_summary?.length)
  const keyCard = cardForKeys(hasKeySummaries, me.keys)
  return (
    <>
      {hasKeySummaries && (
        <>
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
          <ProStateBox keys={me.keys} />
          <KeysOperations />
        </>
      )}
      {keyCard === 'connect' && (
        <ConnectExchange name={me.name} openExchangePicker={openExchangePicker} />
      )}
      {keyCard === 'invalid' && <OnlyInvalidExchange openExchangePicker={openExchangePicker} />}
    </>
  )
}
