/*
 * Lists the user's exchange keys and keeps them fresh. ApiList chooses between the invitation to
 * connect, the loading state and the list, and KeyList draws a card for each key. The cards report
 * presses through callbacks, and KeyList answers by opening one of its three sheets. The keys come
 * from useMyKeys and are read again through reloadKeys: on focus, on a pull, and at intervals
 * while some key is still unread.
 */
import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { SECOND } from '@/core/config/time'
import type { ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
import { useMe } from '@/core/session/useMe'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useScreenTitle } from '@/ui/shared/useScreenTitle'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { ZelBottomGradientBackground } from '@/ui/ZelBottomGradientBackground/ZelBottomGradientBackground'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { reloadKeys, useIsAnyUnread, useMyKeys } from '../queries/myKeys'
import { ApiIPsUpdateModal } from '../shared/ApiIPsUpdateModal'
import { ApiListNoConnected } from '../shared/ApiListNoConnected'
import { ApiDetailsModal, ApiKeyUpdateModal } from '../sheets/ApiDetailsModal'
import { ApiListItem } from './ApiListItem'

/** The exchanges that the user has connected. Who has none chooses the first one here. */
export function ApiList({ navigation }: ScreenProps<'ApiList'>) {
  const isSignedIn = useSignedInId() !== ''
  const keys = useMyKeys()
  // Whoever is signed out gets the invitation at once, whatever the keys are. For a signed-in
  // user, data that hasn't arrived compares as undefined === 0, which is false, so the page goes
  // on to the loading state instead of flashing the invitation.
  const isEmpty = !isSignedIn || keys.data?.length === 0
  useScreenTitle(
    navigation,
    getMessage(isEmpty ? 'ApiList.ApiList.connect.header' : 'ApiList.ApiList.title'),
  )
  useLogEnterPage('API list')
  // Whoever never heard how a change of a key has ended is sent here to see.
  useMe(useIsFocused(), true)
  // Runs each time the screen gains focus, not just at mounting. useCallback with no dependencies
  // keeps the function the same; a new one at each render would start the effect again each time.
  // The user is asked for at the moment of focus, so no outdated value is caught. void makes the
  // callback return undefined, since a focus effect may return nothing but a cleanup function.
  useFocusEffect(useCallback(() => void (signedInId() && reloadKeys()), []))

  // Stands after all the hooks, because a return before them would change their number between
  // renders, which React forbids.
  if (isEmpty) return <ApiListNoConnected />
  return (
    <Loaded load={keys} placeholder={<Loading isLoading />} waitingStyle={styles.waiting}>
      {known => <KeyList keys={known} />}
    </Loaded>
  )
}

function KeyList({ keys }: { keys: ApiKeyRecord[] }) {
  const navigation = useNavigation()
  // One set of sheets serves the whole list, so the cards hold none. The first two are opened with
  // a key_id, the third with the name of an exchange.
  const details = useBottomSheetModal<string>()
  const update = useBottomSheetModal<string>()
  const addresses = useBottomSheetModal<string>()

  // Both key sheets log as 'api', which makes the event api_list__open_api_viewer; the address
  // sheet logs as 'ip'.
  const logOpening = (viewer: 'api' | 'ip', { is_active, exchange }: ApiKeyRecord) =>
    sendEvent(`api_list__open_${viewer}_viewer`, { is_active, exchange })
  const openDetailModal = (key: ApiKeyRecord) => {
    logOpening('api', key)
    details.open(key.key_id)
  }
  const openApiUpdateModal = (key: ApiKeyRecord) => {
    logOpening('api', key)
    update.open(key.key_id)
  }
  const openUpdateIPModal = (key: ApiKeyRecord) => {
    logOpening('ip', key)
    addresses.open(key.exchange)
  }

  // Counts anew with each change of the list, until the service has read every key. It goes on behind other
  // screens, which show the keys too.
  const isAnyUnread = useIsAnyUnread()
  // A list that changes 4 seconds after the timer began puts the next read at 14 seconds, not at
  // 10. Once nothing is unread and no key has is_first_time, the cleanup stops the old timer and
  // the early return starts no new one. Leaving out the cleanup would add one more interval with
  // each change.
  useEffect(() => {
    if (!isAnyUnread && !keys.some(key => key.is_first_time)) return
    const timer = setInterval(() => void reloadKeys(), 10 * SECOND)
    return () => clearInterval(timer)
  }, [keys, isAnyUnread])

  const add = () => {
    sendEvent('api_list__add_api_bottom')
    navigation.navigate(SCREEN.ApiSelection)
  }
  return (
    <View style={styles.screen}>
      <FlatList
        data={keys}
        keyExtractor={key => key.key_id}
        renderItem={({ item }) => (
          <ApiListItem
            item={item}
            openDetailModal={openDetailModal}
            openApiUpdateModal={openApiUpdateModal}
            openUpdateIPModal={openUpdateIPModal}
          />
        )}
        refreshControl={<RefreshControl refreshing={false} onRefresh={() => void reloadKeys()} />}
        ListFooterComponent={
          <View style={styles.footer}>
            <Text font="bodySmall" color="Gray03" style={styles.footerText}>
              {getMessage('ApiList.ApiList.footer.desc')}
            </Text>
            <TextLink
              text={getMessage('ProService.ProServiceHistoryHeader.pro.ips.title')}
              onPress={() => navigation.navigate(SCREEN.ProServiceHistory)}
            />
          </View>
        }
        contentContainerStyle={styles.list}
      />
      <ZelBottomGradientBackground containerStyle={styles.bottom}>
        <ZelButton
          type="border"
          text={getMessage('ApiList.ApiList.addApi')}
          leftIcon={<Icon name="plus" size={12} />}
          onPress={add}
        />
      </ZelBottomGradientBackground>
      <ApiDetailsModal sheet={details} />
      <ApiKeyUpdateModal sheet={update} />
      <ApiIPsUpdateModal sheet={addresses} />
    </View>
  )
}

// The button with the room around it.
const BOTTOM = 130

/**
 * The strip with the button is laid over the end of the list, not below it. The list's
 * paddingBottom, which overrides padding on that side, lets the footer scroll clear of the strip,
 * so a taller strip needs a larger BOTTOM.
 */
const styles = StyleSheet.create({
  waiting: { flex: 1, justifyContent: 'center' },
  screen: { flex: 1 },
  list: {
    ...phoneWide,
    gap: 8,
    padding: spacing.spacing_20,
    paddingBottom: BOTTOM,
  },
  footer: { alignItems: 'center', paddingVertical: spacing.spacing_10 },
  footerText: { textAlign: 'center' },
  bottom: { ...phoneWide, position: 'absolute', bottom: 0 },
})
