import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { Alert } from '@/core/feedback/Alert'
import { navigate, navigationReset } from '@/core/navigation/navigation'
import type { LoginAccount } from '@/core/session/accounts'
import { useUserKey, type UserKey } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { SheetScrollView } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { AccountItem } from './AccountItem'

type Props = {
  sheet: Sheet
  accountList: readonly LoginAccount[]
  onClearAll: () => void
  /** Makes an account the current one. */
  onLogin: (account: UserKey) => void
}

/** The accounts that are signed in on this device: to switch, to add one, to sign out of all. */
export function AccountsModal({ sheet, accountList, onClearAll, onLogin }: Props) {
  const { colors } = useAppTheme()
  const { userKey } = useUserKey()

  const choose = ({ id, name, accessToken }: LoginAccount) => {
    sendEvent('multi_account__item', { id, name })
    if (!accessToken) return
    onLogin({ id, accessToken })
    sheet.close()
    navigationReset()
  }

  const addAccount = () => {
    navigate(SCREEN.Login)
    sheet.close()
  }

  const signOutOfAll = () =>
    Alert.show({
      pageName: 'AccountsModal_signOut_all',
      type: 'optional',
      title: getMessage('components.AccountsModal.AccountsModal.menu.signOut.alert.title'),
      message: getMessage('components.AccountsModal.AccountsModal.menu.signOut.alert.desc'),
      optionalButton: {
        confirmText: getMessage(
          'components.AccountsModal.AccountsModal.menu.signOut.alert.signOut',
        ),
        confirmTextStyle: { color: colors.Red_Shade },
        onPress: onClearAll,
      },
    })

  return (
    <ZelBottomSheetModal sheet={sheet} name="Multi account" isBarVisible snapPoints={['81%']}>
      <SheetScrollView>
        {accountList.map(account => (
          <AccountItem
            key={account.id}
            {...account}
            isSelected={account.id === userKey?.id}
            onSelect={() => choose(account)}
          />
        ))}
      </SheetScrollView>
      <View style={styles.buttons}>
        <ZelButton
          type="border"
          leftIcon={<Icon name="plus" size={16} />}
          text={getMessage('components.AccountsModal.AccountsModal.addAccount.title')}
          onPress={addAccount}
        />
        <ZelButton
          type="clear"
          heightSize="small"
          text={getMessage('components.AccountsModal.AccountsModal.menu.signOut.title')}
          onPress={signOutOfAll}
        />
      </View>
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  buttons: { gap: spacing.spacing_10, padding: spacing.spacing_20 },
})
