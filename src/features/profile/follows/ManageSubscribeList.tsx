/*
 * Shows the user's two follow lists on one screen, with tabs to switch between them. The route's
 * page type decides which tab comes first; after that FollowLists keeps the choice in its own
 * state. UserList loads the chosen page and hands it to PageList with a placeholder, an empty view
 * and a pull to reload. Both inner components carry a key, and a new key makes React start them
 * over with fresh state.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { PersonRowPlaceholder } from '@/features/people/shared/PersonRowPlaceholder'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { PageList } from '@/ui/PageList/PageList'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { useFollowList, type PageType } from '../queries/followList'
import { ManageSubscribeListItem } from './ManageSubscribeListItem'
import { RadioTabs } from './RadioTabs'

/** Whom the user follows, and who follows the user. */
export function ManageSubscribeList({ route: { params } }: ScreenProps<'ManageSubscribeList'>) {
  useLogEnterPage('Manage Subscribe List')
  // A link may name any page, also while the lists are open.
  const first = params?.pageType === 'Subscriber' ? 'Subscriber' : 'Subscribing'
  // useState takes its first value just once, so without the key a link to the other page would
  // leave the open tab as it is. A link to the same page as before keeps the key, and with it the
  // tab chosen since.
  return <FollowLists key={first} first={first} />
}

function FollowLists({ first }: { first: PageType }) {
  const [pageType, setPageType] = useState(first)

  const select = (page: PageType) => {
    sendEvent('manage_subscribers__filter', { item: page })
    setPageType(page)
  }
  return (
    <View style={styles.screen}>
      <RadioTabs selected={pageType} onSelect={select} />
      <UserList key={pageType} pageType={pageType} />
    </View>
  )
}

function UserList({ pageType }: { pageType: PageType }) {
  const users = useFollowList(pageType)
  const { isRunning, run } = useOneAtATime()
  const isFollowing = pageType === 'Subscribing'
  // This word becomes part of the message key for the empty list.
  const kind = isFollowing ? 'subscribing' : 'subscriber'

  return (
    <PageList
      // While the user reloads the list, its place is held.
      load={isRunning ? { refetch: users.refetch } : users}
      placeholder={<PersonRowPlaceholder hasControl={isFollowing} />}
      empty={
        <EmptyView
          icon="users-three"
          text={getMessage(`ManageSubscribers.ManageSubscribeList.${kind}.empty.title`)}
        />
      }
      idOf={({ user_id }) => user_id}
      renderItem={({ item }) => <ManageSubscribeListItem {...item} pageType={pageType} />}
      refreshControl={
        <RefreshControl refreshing={false} onRefresh={() => void run(users.refetch)} />
      }
    />
  )
}

const styles = StyleSheet.create({ screen: { ...phoneWide, flex: 1 } })
