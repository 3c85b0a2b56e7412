import { useEffect, useLayoutEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { useUserKey } from '@/core/session/currentUser'
import { useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { BannerForNoApiUser } from '@/features/people/shared/BannerForNoApiUser'
import { LOGIN_CTA_HEIGHT, LoginCTA } from '@/features/people/shared/LoginCTA'
import { getMessage } from '@/i18n/getMessage'
import { ApiErrorView } from '@/ui/ApiErrorView/ApiErrorView'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { PrivacyBlur } from '@/ui/PrivacyBlur/PrivacyBlur'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useScreenTitle } from '@/ui/shared/useScreenTitle'
import { ZelBottomGradientBackground } from '@/ui/ZelBottomGradientBackground/ZelBottomGradientBackground'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { useCacheGetLeaderDailyEarning } from '../queries/leaderEarnings'
import { useLatestHistory } from '../queries/leaderHistory'
import { useCacheGetLeaderPortfolio } from '../queries/leaderPortfolio'
import { LeaderDetails } from '../shared/LeaderDetails'
import { LeaderHeader } from '../shared/LeaderHeader'
import { PayInvoiceBeforeStart } from '../shared/PayInvoiceBeforeStart'
import { StoppedLeader } from '../shared/StoppedLeader'
import { useMayCopy } from '../shared/useMayCopy'
import { BookmarkButton } from './BookmarkButton'
import { DeletedLeaderHeader } from './DeletedLeaderHeader'
import { logStartOfCopy } from './logStartOfCopy'
import { noteViewedLeader } from './noteViewedLeader'

/** A leader, for whoever thinks of copying them. */
export function CopyLeader({ navigation, route }: ScreenProps<'CopyLeader'>) {
  const { id = '', name, thumbnail } = route.params ?? {}
  const { isLogin } = useUserKey()
  const portfolio = useCacheGetLeaderPortfolio(id, true)
  const { leader, isDeletedLeader } = portfolio
  const { refetch: refetchHistory } = useLatestHistory(leader?.id)
  const { refetch: refetchEarnings } = useCacheGetLeaderDailyEarning(leader?.id)
  const paySheet = useBottomSheetModal()
  const { isAsking, ifMayCopy } = useMayCopy(paySheet.open)
  const [headerHeight, setHeaderHeight] = useState(0)
  const scrollY = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y))

  useLogEnterPage('Copy Leader Portfolio')
  // Whoever made the link may have put any name into it.
  const title = leader?.name ?? name
  useScreenTitle(navigation, title)
  const isStarred = id !== '' && !isDeletedLeader
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: isStarred ? () => <BookmarkButton id={id} name={title} /> : undefined,
    })
  }, [navigation, isStarred, id, title])
  useEffect(() => {
    if (leader) noteViewedLeader(leader)
  }, [leader])

  const logCopy = (event: string) => leader && logStartOfCopy(event, leader)
  const startCopy = () => {
    navigation.navigate(SCREEN.StartCopy, { id, leader })
    logCopy('copy_leader_detail__copy_top')
  }
  const refresh = () => {
    if (!isLogin) return
    void portfolio.refetch()
    void refetchHistory()
    void refetchEarnings()
  }

  const content = () => {
    if (!id) return <ApiErrorView error={getMessage('error.code.5000')} />
    if (isDeletedLeader) {
      return (
        <>
          <DeletedLeaderHeader copyLeaderId={id} name={name} thumbnail={thumbnail} />
          <StoppedLeader />
        </>
      )
    }
    return (
      <Loaded load={portfolio} placeholder={<Loading isLoading size={40} style={styles.loading} />}>
        {() => (
          <View style={styles.leader}>
            <LeaderHeader
              copyLeaderId={id}
              onCopyLog={logCopy}
              onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
              openPayInvoice={paySheet.open}
            />
            {isLogin ? <LeaderDetails copyLeaderId={id} /> : <HiddenDetails />}
          </View>
        )}
      </Loaded>
    )
  }
  return (
    <View style={styles.screen}>
      <BannerForNoApiUser />
      <Animated.ScrollView
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        onScroll={onScroll}
        scrollEventThrottle={16}
        refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
        contentContainerStyle={styles.content}
      >
        {content()}
      </Animated.ScrollView>
      {!isLogin && <LoginCTA />}
      {isLogin && leader && !isDeletedLeader && (
        <ZelBottomGradientBackground
          animationEnable
          scrollY={scrollY}
          targetY={headerHeight}
          containerStyle={styles.bottom}
        >
          {/* Is there for every leader. What speaks against a copy is said on the way to it. */}
          <ZelButton
            type="blue"
            text={getMessage('CopyLeader.CopyLeader.header.copyBtn.title')}
            isLoading={isAsking}
            onPress={() => ifMayCopy(startCopy)}
          />
        </ZelBottomGradientBackground>
      )}
      <PayInvoiceBeforeStart sheet={paySheet} />
    </View>
  )
}

/** What a guest sees in place of the figures. */
const HiddenDetails = () => (
  <View style={styles.hidden}>
    <PrivacyBlur isOn height={100}>
      {null}
    </PrivacyBlur>
    <PrivacyBlur isOn look="chart" height={200}>
      {null}
    </PrivacyBlur>
    <PrivacyBlur isOn height={300}>
      {null}
    </PrivacyBlur>
  </View>
)

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Lets the last section rise above what lies over the lower edge.
  content: {
    ...phoneWide,
    flexGrow: 1,
    paddingTop: spacing.spacing_10,
    paddingBottom: LOGIN_CTA_HEIGHT,
  },
  loading: { marginVertical: 3 * spacing.spacing_50 },
  leader: { gap: spacing.spacing_20 },
  hidden: { gap: spacing.spacing_20, paddingHorizontal: spacing.spacing_20 },
  bottom: { ...phoneWide, position: 'absolute', bottom: 0 },
})
