/*
 * Shows the blocked people in the shared people page, each in a row with a button that unblocks
 * them or blocks them again. The page gets the list from useBlockList, while each row asks for its
 * own state by user id. A press on the button runs the matching mutation and then logs it.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import type { BlockedUserRecord } from '@/features/people/api/blocks'
import {
  mutateBlockUser,
  mutateUnblockUser,
  useBlockList,
  useIsBlocked,
  useIsBlockUnderWay,
} from '@/features/people/queries/blockUser'
import { PersonRow } from '@/features/people/shared/PersonRow'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { ZelFlipButton } from '@/ui/ZelFlipButton/ZelFlipButton'
import { PeoplePage } from '../shared/PeoplePage'

/** Whom the user doesn't want to see, each with the way to change that, and to change it back. */
export function SettingsBlockUserList({ navigation }: ScreenProps<'SettingsBlockUserList'>) {
  useLogEnterPage('Settings BlockUserList')
  return (
    <PeoplePage
      navigation={navigation}
      load={useBlockList()}
      renderPerson={(person, style) => <SettingsBlockUserListItem {...person} style={style} />}
      empty={
        <EmptyView
          icon="user-check"
          text={getMessage('SettingsAccount.SettingsBlockUser.empty.title')}
        />
      }
    />
  )
}

/**
 * The record's fields are spread into the row's props, and the style comes from the page that
 * places the row.
 */
type ItemProps = BlockedUserRecord & { style: StyleProp<ViewStyle> }

/**
 * A component of its own, because its hooks have to run once for each person.
 */
function SettingsBlockUserListItem({ user_id, name, thumbnail, style }: ItemProps) {
  const isBlocked = useIsBlocked(user_id, true)

  // The state at the last render picks the mutation: someone blocked is unblocked, anyone else is
  // blocked.
  const banOrUnBanUser = async () => {
    // The event waits for the mutation, so one that rejects logs nothing. Unblocking logs true,
    // since isBlocked keeps its value across the await.
    await (isBlocked ? mutateUnblockUser : mutateBlockUser)(user_id, name)
    // As it was before the press.
    sendEvent('settings_block_user__toggle_item', { state: isBlocked })
  }
  return (
    <PersonRow
      user_id={user_id}
      name={name}
      thumbnail={thumbnail}
      onPress={() => sendEvent('settings_block_user__item', { user_id })}
      style={style}
    >
      <ZelFlipButton
        isActive={isBlocked}
        aria-label={getMessage('Spoken.block', { name })}
        defaultText={getMessage('SettingsAccount.SettingsBlockUserListItem.block.button.title')}
        activeText={getMessage('SettingsAccount.SettingsBlockUserListItem.unblock.button.title')}
        isLoading={useIsBlockUnderWay(user_id)}
        onPress={() => void banOrUnBanUser()}
      />
    </PersonRow>
  )
}
