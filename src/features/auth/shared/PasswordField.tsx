import { useState, type ComponentProps } from 'react'
import { AuthField } from './AuthField'

type Props = Omit<ComponentProps<typeof AuthField>, 'mode' | 'isSecure' | 'onSecure'>

/** A password, hidden until its eye is pressed. */
export function PasswordField(props: Props) {
  const [isSecure, setIsSecure] = useState(true)
  return (
    <AuthField
      autoComplete="new-password"
      {...props}
      mode="secure"
      isSecure={isSecure}
      onSecure={() => setIsSecure(!isSecure)}
    />
  )
}
