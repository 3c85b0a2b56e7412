import { useAccounts } from '@/core/session/accounts'
import { useLogin, useLogout } from '@/core/session/signInOut'
import type { SheetRef } from '@/ui/useZelBottomSheet/useZelBottomSheet'
import { AccountsModal } from './AccountsModal'

/** The sheet of accounts, for whatever opens it: its owner needn't be drawn again for each change of an account. */
export function AccountSwitcher({ ref }: { ref: SheetRef }) {
  const { accounts } = useAccounts()
  const { onClearAll } = useLogout()
  const { onLogin } = useLogin()
  return (
    <AccountsModal ref={ref} accountList={accounts} onClearAll={onClearAll} onLogin={onLogin} />
  )
}
