import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState, type ComponentProps } from 'react'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'

type Props = Pick<
  ComponentProps<typeof ZelTextInput>,
  'aria-label' | 'editable' | 'errorText' | 'onChangeText' | 'placeholder' | 'value'
> & {
  /** Stays masked until it is looked at. */
  isSecret?: boolean
  isWrong?: boolean
}

/** A field for a part of an exchange key, which the keyboard neither changes nor learns. */
export function KeyField({ isSecret = false, isWrong = false, ...field }: Props) {
  const [isMasked, setIsMasked] = useState(true)
  // Whoever comes back may have company.
  useFocusEffect(useCallback(() => () => setIsMasked(true), []))
  const plainMode = isSecret ? 'secure' : 'default'
  return (
    <ZelTextInput
      {...field}
      mode={isWrong ? 'error' : plainMode}
      isSecure={isSecret && isMasked}
      onSecure={isSecret ? () => setIsMasked(!isMasked) : undefined}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="off"
      returnKeyType="done"
    />
  )
}
