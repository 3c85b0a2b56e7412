import { useAccounts } from '@/core/session/accounts'
import { useLogin, useLogout } from '@/core/session/signInOut'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { AccountsModal } from './AccountsModal'

/** The sheet of accounts, for whatever opens it: its owner needn't be drawn again for each change of an account. */
export function AccountSwitcher({ sheet }: { sheet: Sheet }) {
  const { accounts } = useAccounts()
  const { onClearAll } = useLogout()
  const { onLogin } = useLogin()
  return (
    <AccountsModal sheet={sheet} accountList={accounts} onClearAll={onClearAll} onLogin={onLogin} />
  )
}
