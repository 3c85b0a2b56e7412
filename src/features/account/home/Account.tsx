import { useIsFocused, useScrollToTop } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useAccounts } from '@/core/session/accounts'
import { useUserKey } from '@/core/session/currentUser'
import { useMe } from '@/core/session/useMe'
import { useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useQueryGetPoint } from '@/features/rewards/queries/point'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { AccountFooter } from './AccountFooter'
import { AccountHeader } from './AccountHeader'
import { AccountTitle } from './AccountTitle'

// A load that has just begun serves as well.
const JOIN = { cancelRefetch: false }

/** The account tab: loads what its sections show, and keeps it fresh. */
export function Account() {
  const { userKey, isLogin } = useUserKey()
  const { accounts } = useAccounts()
  const { me, getName, refetch: refetchMe } = useMe()
  const { data: point, refetch: refetchPoint } = useQueryGetPoint()
  const isFocused = useIsFocused()
  const scrollView = useRef<ScrollView>(null)
  useScrollToTop(scrollView)
  useLogEnterPage('Account')

  const accessToken = userKey?.accessToken
  const refresh = () => {
    if (!accessToken) return
    void refetchMe()
    void refetchPoint(JOIN)
  }
  const refreshInView = useEffectEvent(refresh)
  useEffect(() => {
    if (isFocused) refreshInView()
  }, [isFocused, accessToken])

  // The device knows its accounts before the service answers.
  const known = accounts.find(({ id }) => id === userKey?.id)

  return (
    <ScrollView
      ref={scrollView}
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
      contentContainerStyle={styles.content}
    >
      <AccountTitle />
      <AccountHeader
        id={me?.id}
        name={me ? getName() : known?.name}
        thumbnail={(me ?? known)?.thumbnail}
        flags={me?.flags}
        isLogin={isLogin}
        point={point}
        refetchPoint={refetchPoint}
      />
      <AccountFooter isLogin={isLogin} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    gap: spacing.spacing_30,
    paddingTop: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
    // The bubble over the community tab must not lie on the last links.
    paddingBottom: spacing.spacing_50,
  },
})
