/*
 * Loads a leader's portfolio, shows the terms and lets the user pick the key that the copy will
 * run on. The outer component deals with a missing id, a deleted leader and loading; `Choice`
 * mounts once there is a leader and owns the selection. Pressing next runs the checks in order: a
 * key is selected, nothing speaks against it, no update alert was shown, and the screen is still
 * in front. Only then is the wizard state built from key and leader and passed to the mirror step
 * as a route param.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { useExchange } from '@/core/exchanges/exchanges'
import { screenAlert } from '@/core/feedback/screenAlert'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { showUpdateAlertForCopyBot } from '@/core/versions/playStore'
import type { LeaderPortfolio } from '@/features/copy/leaders/api/leader'
import { useCacheGetLeaderPortfolio } from '@/features/copy/leaders/queries/leaderPortfolio'
import { StoppedLeader } from '@/features/copy/leaders/shared/StoppedLeader'
import { KeyChoice } from '@/features/copy/shared/KeyChoice'
import { getMessage, type MessageKeyIn } from '@/i18n/getMessage'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { useCopierKeys } from '../queries/copierKeys'
import { KeysList } from './KeysList'
import { isFull, reasonsNotToCopy } from './keyVerdict'
import { LeaderTerms } from './LeaderTerms'
import { newCopyOf } from './newCopy'

/**
 * The reason is typed as a key under the error texts, so a reason without a text doesn't compile.
 */
const refuse = (pageName: string, reason: MessageKeyIn<'StartCopy.StartCopy.error'>) =>
  screenAlert(pageName, getMessage(`StartCopy.StartCopy.error.${reason}`), 'error.title')

/** The first step to a copy: on which terms, and with which key. */
export function StartCopy({ navigation, route }: ScreenProps<'StartCopy'>) {
  // The params may be absent altogether, hence the fallback. The hooks below run even without an
  // id, because hooks must be called in the same order on every render; the early returns come
  // after them.
  const { id } = route.params ?? {}
  const portfolio = useCacheGetLeaderPortfolio(id, true)
  useLogEnterPage('Start copy')

  if (!id) return null
  // Asked before `Loaded`, so that a deleted leader gets its own page instead of the loading or
  // error handling there.
  if (portfolio.isDeletedLeader) return <StoppedLeader />
  return (
    <Loaded load={portfolio} placeholder={<Loading isLoading />} waitingStyle={styles.loading}>
      {leader => <Choice navigation={navigation} leader={leader} onRefresh={portfolio.refetch} />}
    </Loaded>
  )
}

type ChoiceProps = Pick<ScreenProps<'StartCopy'>, 'navigation'> & {
  leader: LeaderPortfolio
  onRefresh: () => unknown
}

function Choice({ navigation, leader, onRefresh }: ChoiceProps) {
  // Without an exchange no `KeysList` is drawn, so no key can be selected and the next press ends
  // in the refusal for an unselected key.
  const exchange = leader.exchanges?.[0]
  const keys = useCopierKeys(leader.id, exchange)
  const [selectedId, setSelectedId] = useState<string>()
  const checking = useOneAtATime()

  // Only the id is kept, and the key is looked up again on each render. After a refresh the checks
  // therefore see the key's new data, and a key that is gone from the list counts as not selected.
  const selected = keys.data?.find(({ id }) => id === selectedId)
  const needsFixedIp = useExchange(selected?.exchange)?.copier_require_ip
  // Undefined without a selection, false when there is at least one reason, true when the list of
  // reasons is empty. The first two both grey the button, and `goOn` tells them apart to give the
  // right message.
  const isReady = selected && reasonsNotToCopy(selected, leader, needsFixedIp).length === 0

  const openKeys = () => {
    sendEvent('start_copy__api_list')
    navigation.navigate(SCREEN.ApiList)
  }
  // Run through `checking`, which marks the step busy and locks the key list until this has
  // finished. The event is sent before the checks, so refused presses are counted too.
  const goOn = async () => {
    sendEvent('start_copy__start_copy')
    // Must come before the `isReady` check: with no selection `isReady` is falsy as well, and the
    // user would be told that the key can't be used.
    if (!selected) return refuse('start_copy_unselected_key', 'unselectedKey')
    if (!isReady) return refuse('start_copy_can_not_use_key', 'canNotUseKey')
    // The store may take its time, in which the user goes elsewhere.
    if ((await showUpdateAlertForCopyBot()) || !navigation.isFocused()) return
    // `selected` and `leader` are those of the render in which the button was pressed, so a
    // refresh during the wait doesn't change what is handed on.
    navigation.navigate(SCREEN.StartCopyOptionMirror, { state: newCopyOf(selected, leader) })
  }

  return (
    <KeyChoice
      onRefresh={() => Promise.all([onRefresh(), keys.refetch()])}
      isNextGrey={!isReady}
      isBusy={checking.isRunning}
      onNext={() => void checking.run(goOn)}
    >
      <LeaderTerms leader={leader} />
      {isFull(leader) ? (
        <Text color="Red_Shade" style={styles.full}>
          {getMessage('StartCopy.StartCopy.fullSeat.title').trim()}
        </Text>
      ) : (
        <>
          <View style={styles.head}>
            <Text role="heading" aria-level={2} font="bodyTitle">
              {getMessage('StartCopy.StartCopy.selectApiKey.title')}
            </Text>
            <TextLink
              text={getMessage('StartCopy.StartCopy.selectApiKey.manage')}
              icon="caret-right"
              onPress={openKeys}
            />
          </View>
          {exchange && (
            <KeysList
              leader={leader}
              exchange={exchange}
              load={keys}
              selectedId={selectedId}
              // What is marked is what the copy is set up with.
              onSelect={checking.isRunning ? undefined : setSelectedId}
            />
          )}
        </>
      )}
    </KeyChoice>
  )
}

const styles = StyleSheet.create({
  loading: { flex: 1, justifyContent: 'center' },
  full: { textAlign: 'center', marginTop: spacing.spacing_15 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing_10,
  },
})
