import { useAccounts } from '@/core/session/accounts'
import { useUserKey } from '@/core/session/currentUser'
import { useLogin, useLogout } from '@/core/session/signInOut'
import { useMe } from '@/core/session/useMe'
import { Look } from '@/ui/gallery/Look'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { Initializer } from './Initializer'

/** The accounts of this device with everything that follows them, apart from any screen. */
export function Gallery() {
  const { accounts } = useAccounts()
  const { isMe } = useUserKey()
  const { me } = useMe()
  const { onLogin } = useLogin()
  const { onLogout, onClearAll } = useLogout()
  return (
    <>
      <Initializer />
      <Look name={`Signed in: ${me?.id ?? 'nobody'}`}>
        {accounts.map(({ id, accessToken }) => (
          <ZelButton
            key={id}
            type={isMe(id) ? 'primary' : 'border'}
            text={`Account ${id}`}
            onPress={() => onLogin({ id, accessToken })}
          />
        ))}
      </Look>
      <Look name="onLogout, onClearAll">
        <ZelButton type="fill" text="Sign out" onPress={onLogout} />
        <ZelButton type="fill" text="Sign out of all" onPress={onClearAll} />
      </Look>
    </>
  )
}
