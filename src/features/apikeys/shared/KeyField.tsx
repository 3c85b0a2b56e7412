import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState, type ComponentProps } from 'react'
import { typedCode } from '@/core/session/credentials'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'

type Props = Pick<
  ComponentProps<typeof ZelTextInput>,
  'aria-label' | 'editable' | 'errorText' | 'placeholder' | 'value'
> & {
  onChangeText: (text: string) => void
  /** Stays masked until it is looked at. */
  isSecret?: boolean
  /** A pass phrase may have blanks. In any other part they and the line breaks were only copied along. */
  isPassPhrase?: boolean
  isWrong?: boolean
}

/** A field for a part of an exchange key, which the keyboard neither changes nor learns. */
export function KeyField({
  isSecret = false,
  isPassPhrase = false,
  isWrong = false,
  onChangeText,
  ...field
}: Props) {
  const [isMasked, setIsMasked] = useState(true)
  // Whoever comes back may have company.
  useFocusEffect(useCallback(() => () => setIsMasked(true), []))
  const plainMode = isSecret ? 'secure' : 'default'
  return (
    <ZelTextInput
      {...field}
      onChangeText={text => onChangeText(isPassPhrase ? text : typedCode(text))}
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
