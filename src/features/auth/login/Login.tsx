import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { useUserKey } from '@/core/session/currentUser'
import { LoginNetwork } from '@/core/session/signIn'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvSetBoolean } from '@/core/storage/store'
import { useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { breakTouches } from '@/ui/platform/TouchBreak'
import { phoneWide } from '@/ui/shared/phoneWide'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { LoginButton } from './LoginButton'
import { useSignIn } from './useSignIn'
import type { SignInMethod } from './useSignInStart'

const usualMethods: SignInMethod[] = ['google', 'binance', 'okex', 'email']
const otherMethods: SignInMethod[] = ['apple', 'kakao', 'coinbase', 'facebook']

/** The choice of how to sign in. */
export function Login({ route }: ScreenProps<'LoginNew'>) {
  const { coinbase, code } = route.params ?? {}
  const [showsAll, setShowsAll] = useState(false)
  const { isLogin } = useUserKey()
  const { handleNetworkLogin } = useSignIn()
  useLogEnterPage('Login')

  // Once, since whoever signs in here is signed in from then on.
  const tellWhetherSecond = useEffectEvent(() => kvSetBoolean(StorageKeys.IsMultiLogin, isLogin))
  useEffect(() => tellWhetherSecond(), [])

  const usedCode = useRef<string>(undefined)
  const signInWithCode = useEffectEvent((code: string) => {
    if (usedCode.current === code) return
    usedCode.current = code
    void handleNetworkLogin(LoginNetwork.Coinbase, '', code)
  })
  useEffect(() => {
    if (coinbase && code) signInWithCode(code)
  }, [coinbase, code])

  const showAll = () => {
    // One of the others takes the button's place, and would get the second of two taps.
    breakTouches()
    setShowsAll(true)
  }

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <Text>{getMessage('Auth.Login.desc')}</Text>
      <View style={styles.methods}>
        {(showsAll ? [...usualMethods, ...otherMethods] : usualMethods).map(type => (
          <LoginButton key={type} type={type} />
        ))}
        {!showsAll && (
          <ZelButton
            type="fill"
            text={getMessage('Auth.Login.other.method.button.title')}
            onPress={showAll}
          />
        )}
      </View>
      <TagStyleText font="caption1" color="Gray02" style={styles.terms}>
        {getMessage('Auth.Login.agree')}
      </TagStyleText>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: { ...phoneWide, gap: spacing.spacing_20, padding: spacing.spacing_20 },
  methods: { gap: spacing.spacing_10 },
  terms: { textAlign: 'center' },
})
