import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import type { BlockedUserRecord } from '@/features/community/api/blocks'
import {
  mutateBlockUser,
  mutateUnblockUser,
  useBlockList,
  useIsBlocked,
  useIsBlockUnderWay,
} from '@/features/community/queries/blockUser'
import { PersonRow } from '@/features/profile/shared/PersonRow'
import { PersonRowPlaceholder } from '@/features/profile/shared/PersonRowPlaceholder'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { PageList } from '@/ui/PageList/PageList'
import { ZelFlipButton } from '@/ui/ZelFlipButton/ZelFlipButton'

/** Whom the user doesn't want to see, each with the way to change that, and to change it back. */
export function SettingsBlockUserList() {
  useLogEnterPage('Settings BlockUserList')
  return (
    <PageList
      load={useBlockList()}
      renderItem={({ item }) => <SettingsBlockUserListItem {...item} />}
      placeholder={<PersonRowPlaceholder hasControl />}
      placeholderHeight={56}
      empty={
        <EmptyView
          icon="user-check"
          text={getMessage('SettingsAccount.SettingsBlockUser.empty.title')}
        />
      }
    />
  )
}

function SettingsBlockUserListItem({ user_id, name, thumbnail }: BlockedUserRecord) {
  const isBlocked = useIsBlocked(user_id, true)

  const banOrUnBanUser = async () => {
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
    >
      <ZelFlipButton
        isActive={isBlocked}
        defaultText={getMessage('SettingsAccount.SettingsBlockUserListItem.block.button.title')}
        activeText={getMessage('SettingsAccount.SettingsBlockUserListItem.unblock.button.title')}
        isLoading={useIsBlockUnderWay(user_id)}
        onPress={() => void banOrUnBanUser()}
      />
    </PersonRow>
  )
}
