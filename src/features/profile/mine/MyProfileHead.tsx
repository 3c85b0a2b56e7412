/*
 * Draws the top of the own profile: name, header and buttons first, then graph and distribution,
 * then a card about the keys if one is due. MyProfileHead joins the two loads, so that Head is
 * drawn when both records are there and needn't ask for either. Figures and card are decided apart
 * from each other: hasFigures looks at the key summaries, cardForKeys at whether there are any and
 * at the user's keys.
 */
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { hasFigures } from '@/core/profiles/isUnread'
import type { UserProfile } from '@/core/profiles/profile'
import { together } from '@/core/query/useLoad'
import type { MeRecord } from '@/core/session/me'
import { useMe } from '@/core/session/useMe'
import { useMyProfile } from '@/core/session/useMyProfile'
import { spacing } from '@/core/theme/theme'
import { TokenDistribution } from '@/features/portfolio/shared/distribution/TokenDistribution'
import { UserGraphContainer } from '@/features/portfolio/shared/graph/UserGraphContainer'
import { KeysOperations } from '@/features/portfolio/shared/list/KeysOperations'
import { Loaded } from '@/ui/Loaded/Loaded'
import { HeaderButtons } from '../shared/buttons/HeaderButtons'
import { Header } from '../shared/header/Header'
import { HeaderTitle } from '../shared/header/HeaderTitle'
import { ProfilePlaceholder } from '../shared/ProfilePlaceholder'
import { cardForKeys } from './cardForKeys'
import { ConnectExchange } from './ConnectExchange'
import { ConnectingExchange } from './ConnectingExchange'
import { OnlyInvalidExchange } from './OnlyInvalidExchange'
import { ProStateBox } from './ProStateBox'

const GRAPH_HEIGHT = 170

/**
 * Stands outside the components, so that both cards share one function that stays the same between
 * renders.
 */
const openExchangePicker = () => navigate(SCREEN.ApiList)

type Props = { onRefresh: () => void }

/** Who the user is and how their portfolio does as a whole; beneath it follow the keys. */
export const MyProfileHead = ({ onRefresh }: Props) => (
  <Loaded
    load={{ ...together({ myProfile: useMyProfile(), me: useMe() }), refetch: onRefresh }}
    placeholder={<ProfilePlaceholder />}
  >
    {known => <Head {...known} />}
  </Loaded>
)

function Head({ me, myProfile }: { me: MeRecord; myProfile: UserProfile }) {
  // The loaded record carries data alone; getName and isManager come from the hook, which is why
  // it is called here once more.
  const { getName, ...user } = useMe()
  const id = me.id ?? ''
  const name = getName() ?? myProfile.name
  // The user's own record shows a change at once, the profile a little later.
  const person = { ...myProfile, ...me, id, name }
  const isManager = user.isManager()
  // False for a missing list as well as for an empty one. Summaries can be there without figures,
  // so the graph below asks hasFigures instead.
  const hasKeySummaries = Boolean(myProfile.key_summary?.length)
  const keyCard = cardForKeys(hasKeySummaries, me.keys)
  return (
    <>
      <View style={styles.head}>
        <HeaderTitle id={id} name={name} />
        <Header {...person} isMe isExistExchange={hasKeySummaries} />
        <HeaderButtons {...person} isMe isManager={isManager} />
      </View>
      {hasFigures(myProfile.key_summary) && (
        <>
          <UserGraphContainer
            {...myProfile}
            userId={id}
            screenType="ProfileMine"
            is_masked={false}
            isMe
            isManager={isManager}
            height={GRAPH_HEIGHT}
          />
          <TokenDistribution {...myProfile} isMe isManager={isManager} />
          <ProStateBox keys={me.keys} />
          <KeysOperations />
        </>
      )}
      {keyCard === 'connect' && (
        <ConnectExchange name={me.name} openExchangePicker={openExchangePicker} />
      )}
      {keyCard === 'connecting' && <ConnectingExchange />}
      {keyCard === 'invalid' && <OnlyInvalidExchange openExchangePicker={openExchangePicker} />}
    </>
  )
}

const styles = StyleSheet.create({ head: { gap: spacing.spacing_15 } })
