/*
 * Shows one leading key with its earnings, copiers and public details, and lets its owner edit it
 * or resign. The portfolio and the user's own list of keys together decide whether the key is the
 * user's; that answer opens the tabs, the query for copiers, the edit button and the resign
 * button. Resigning runs through `StopLeaderModal`, which calls back into `useLeavingSoon` to
 * leave the screen or reload it. Pulling down, retrying and a new token from the route share one
 * `refresh`.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { useUserKey } from '@/core/session/currentUser'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { ApiErrorView } from '@/ui/ApiErrorView/ApiErrorView'
import { Icon } from '@/ui/Icon/Icon'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { HeaderButton } from '@/ui/platform/HeaderButton'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useIsMounted } from '@/ui/shared/useIsMounted'
import { useGuardedScreen } from '@/ui/shared/usePrivateScreen'
import { useScreenTitle } from '@/ui/shared/useScreenTitle'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ZelTab } from '@/ui/ZelTab/ZelTab'
import { useCopyLeader } from '../queries/copyLeader'
import { useCacheGetLeaderPortfolio } from '../queries/leaderPortfolio'
import { useCacheGetCopiers } from '../queries/leading'
import { LeaderDetails } from '../shared/LeaderDetails'
import { LeaderHeader } from '../shared/LeaderHeader'
import { PayInvoiceBeforeStart } from '../shared/PayInvoiceBeforeStart'
import { StoppedLeader } from '../shared/StoppedLeader'
import { LeaderCopier } from './LeaderCopier'
import { LeaderStatus } from './LeaderStatus'
import { StopLeaderModal } from './StopLeaderModal'
import { useLeaderControlTab } from './useLeaderControlTab'

type Props = ScreenProps<'LeaderControl'>

/**
 * In milliseconds. The sheet is told to close right after this wait begins, so the step back comes
 * after it.
 */
const HALF_A_SECOND = 500

/** The leader's own page for one of their leading keys. */
export function LeaderControl({ navigation, route }: Props) {
  // Without an id the page shows an error in place of the loader.
  const { id = '', type, refreshToken } = route.params ?? {}
  const { colors } = useAppTheme()
  const { isMe } = useUserKey()
  const portfolio = useCacheGetLeaderPortfolio(id, true)
  const { leader, refetchPortfolio, isDeletedLeader } = portfolio
  // Second source besides the portfolio: while that record is missing, this entry settles
  // ownership and supplies the name, the exchange and the number of copiers.
  const ownKey = useCopyLeader().leader?.keys?.find(key => key.id === id)
  // A link may name anybody's leader. A record that doesn't load keeps nobody from resigning.
  const isMine = leader ? isMe(leader.leader?.id) : ownKey !== undefined
  // The real id is passed only for the user's own key, so that nobody else's copiers are asked
  // for.
  const copiers = useCacheGetCopiers(isMine ? id : '')
  const { refetchCopiers } = copiers
  // It stands below both, and must not run from under the finger.
  const canResign = isMine && [portfolio, copiers].every(load => load.data ?? load.failure)
  // The type from the route only picks the tab shown first; afterwards the choice belongs to the
  // hook.
  const { selectId, filterOptions, handleSelect } = useLeaderControlTab(type)
  // What a leader earns, and by whom, is for the leader alone.
  const tab = isMine ? selectId : 'leader_detail'
  const stopSheet = useBottomSheetModal()
  const paySheet = useBottomSheetModal()
  const leave = useLeavingSoon(navigation)
  useLogEnterPage('Leader Control')
  useGuardedScreen()
  // Whoever resigns while the record fails to load has to see from what.
  const name = leader?.name ?? ownKey?.copy_lead_name
  useScreenTitle(navigation, name)

  // For somebody else's leader the second entry is `false`, which `Promise.all` passes through
  // like a finished load.
  const refresh = () => Promise.all([refetchPortfolio(), isMine && refetchCopiers()])
  useRefreshToken(refreshToken, refresh)
  // Editing needs the loaded record, unlike resigning, which can go by the user's own key alone.
  useEditButton(navigation, id, isMine && leader !== undefined && !isDeletedLeader)

  const askToResign = () => {
    // How many would lose their positions has to be true now.
    void refetchPortfolio()
    // Opens without waiting for the reload. The count of copiers is a prop of the sheet, so a
    // newer number replaces the old one while the question is being read.
    stopSheet.open()
    sendEvent('leader_control__stop_leader')
  }

  // Has to stay below all the hooks above, since React needs the same hooks in the same order on
  // each render. It replaces the whole page, the sheets included.
  if (isDeletedLeader) return <StoppedLeader />
  // The resign button stands outside `Loaded`, so a portfolio that failed to load doesn't take it
  // away. `Loaded` gets `refresh` as its `refetch`, which brings the copiers back along with the
  // portfolio. For the sheet, a loaded leader without a count means 0 copiers; with no leader the
  // count comes from the user's key and may stay undefined, which makes the sheet leave that
  // sentence out.
  return (
    <>
      <ScrollView
        refreshControl={<RefreshControl refreshing={false} onRefresh={() => void refresh()} />}
        contentContainerStyle={styles.content}
      >
        {id ? (
          <Loaded load={{ ...portfolio, refetch: refresh }} placeholder={<Loading isLoading />}>
            {() => (
              <>
                <LeaderHeader copyLeaderId={id} openPayInvoice={paySheet.open} />
                {isMine && (
                  <ZelTab
                    type="segment"
                    options={filterOptions}
                    selectId={selectId}
                    onSelect={handleSelect}
                    containerStyle={styles.tabs}
                  />
                )}
                {tab === 'leader_status' && (
                  <View style={styles.status}>
                    <LeaderStatus copyLeaderId={id} />
                    <LeaderCopier copyLeaderId={id} />
                  </View>
                )}
                {tab === 'leader_detail' && <LeaderDetails copyLeaderId={id} />}
              </>
            )}
          </Loaded>
        ) : (
          <ApiErrorView error={getMessage('error.code.5000')} />
        )}
        {canResign && (
          <ZelButton
            type="border"
            text={getMessage('LeaderControl.LeaderControl.stopLeadingBtn.title')}
            textStyle={{ color: colors.Red_Shade }}
            onPress={askToResign}
            containerStyle={styles.resign}
          />
        )}
      </ScrollView>
      <PayInvoiceBeforeStart sheet={paySheet} />
      <StopLeaderModal
        sheet={stopSheet}
        leaderID={id}
        name={name}
        exchange={leader?.exchanges?.[0] ?? ownKey?.exchange}
        copiers={leader ? (leader.copiers ?? 0) : ownKey?.copier}
        onStop={() => leave(refetchPortfolio)}
      />
    </>
  )
}

/** Puts the way to the leader's public face into the header. */
function useEditButton(navigation: Props['navigation'], id: string, canEdit: boolean) {
  const { colors } = useAppTheme()
  // As an effect event it reads the current id when pressed, so the effect below needn't depend on
  // the id.
  const edit = useEffectEvent(() => {
    sendEvent('leader_control__edit_btn_pressed')
    navigation.navigate(SCREEN.LeaderEditStatus, { id })
  })
  // Runs before the screen is painted, so the header doesn't first appear without its button. When
  // editing isn't allowed, `undefined` takes an earlier button away again. The colours are a
  // dependency because the icon keeps the one it was built with.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: canEdit
        ? () => (
            <HeaderButton
              side="right"
              aria-label={getMessage('CopyLeader.CopyLeader.header.leader.memo.edit')}
              onPress={() => edit()}
            >
              <Icon name="pencil-simple" size={20} color={colors.Gray01} />
            </HeaderButton>
          )
        : undefined,
    })
  }, [navigation, canEdit, colors])
}

/** Leaves the screen in a moment, if it is still in front; else it is to show what has become of it. */
function useLeavingSoon(navigation: Props['navigation']) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isOpen = useIsMounted()
  // Cancels the pending step when the screen goes away; otherwise the timer would still act on a
  // page that is no longer there.
  useEffect(() => () => clearTimeout(timer.current), [])
  // Does nothing once the screen is unmounted. Otherwise, after 500 ms, it goes back if the screen
  // is focused and has something to go back to; if not, it calls `otherwise`, which here reloads
  // the portfolio.
  return (otherwise: () => unknown) => {
    if (!isOpen()) return
    timer.current = setTimeout(() => {
      if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack()
      else otherwise()
    }, HALF_A_SECOND)
  }
}

/** Whoever opens the screen again with a new token wants to see it as it is now. */
function useRefreshToken(token: string | undefined, refresh: () => unknown) {
  // Keeps the last token acted on in a ref, so that noting it causes no render. With tokens "a",
  // "a", "b" the refresh runs for the first and the third. A token present when the screen mounts
  // counts as new.
  const seen = useRef('')
  // Calls the `refresh` of the latest render, though the effect depends on the token alone.
  const act = useEffectEvent(refresh)
  useEffect(() => {
    if (!token || token === seen.current) return
    seen.current = token
    void act()
  }, [token])
}

const styles = StyleSheet.create({
  content: {
    ...phoneWide,
    flexGrow: 1,
    gap: spacing.spacing_20,
    paddingVertical: spacing.spacing_20,
  },
  tabs: { alignSelf: 'center' },
  status: { gap: spacing.spacing_30, paddingHorizontal: spacing.spacing_20 },
  resign: { marginHorizontal: spacing.spacing_20 },
})
