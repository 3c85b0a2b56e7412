/*
 * Lets the signed-in user change a password or register the first one, in one form whose mode is
 * `isChange`. The outer component waits for the user, as the mode depends on `has_password`, and
 * then mounts `PasswordForm`. There `save` checks the entries, calls `changePassword`, waits until
 * the success alert is dismissed and only then navigates. The mode can switch from registering to
 * changing while the form is open, but not during a save.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View, type TextInput } from 'react-native'
import { MainTabs, SCREEN, type ScreenProps } from '@/app/routes'
import { Alert } from '@/core/feedback/Alert'
import { navigate, navigationResetWithScreen } from '@/core/navigation/navigation'
import type { MeRecord } from '@/core/session/me'
import { useMe } from '@/core/session/useMe'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage, textsOf, type MessageKeyIn } from '@/i18n/getMessage'
import { FormPage } from '@/ui/FormPage/FormPage'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { useScreenTitle } from '@/ui/shared/useScreenTitle'
import { useSettingsGround } from '@/ui/shared/useSettingsGround'
import { TextLink } from '@/ui/TextLink/TextLink'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { changePassword, useIsPasswordUnderWay } from '../queries/password'
import { PasswordField } from '../shared/PasswordField'
import { MIN_PASSWORD_LENGTH } from '../shared/passwordSecure'

type Props = ScreenProps<'SettingsChangePassword'>

const text = textsOf('SettingsAccount.SettingsChangePassword')

type AlertText<Kind extends string> =
  MessageKeyIn<`SettingsAccount.SettingsChangePassword.alert.${Kind}`>

/**
 * An alert with `onDismiss` isn't marked as belonging to the screen. That is the success alert, on
 * whose dismissal `save` waits.
 */
const tell = (title: AlertText<'title'>, message: AlertText<'desc'>, onDismiss?: () => void) =>
  Alert.show({
    pageName: 'settings_change_password',
    isOfScreen: !onDismiss,
    title: text(`alert.title.${title}`),
    message: text(`alert.desc.${message}`),
    onDismiss,
  })

/** The signed-in user changes their password, or registers the first one. */
export function SettingsChangePassword({ navigation }: Props) {
  const load = useMe()
  const ground = useSettingsGround(navigation)
  useLogEnterPage('Setting Change Password')
  // Which of the two it is can't be told before the user is known.
  return load.data ? (
    <PasswordForm me={load.data} navigation={navigation} ground={ground} />
  ) : (
    <View style={[styles.waiting, ground?.page]}>
      <Loaded load={load} placeholder={<Loading isLoading />}>
        {() => null}
      </Loaded>
    </View>
  )
}

/**
 * Mounted only with a loaded user, so the first value of `isChange` can be read straight from
 * `me`.
 */
function PasswordForm({
  me,
  navigation,
  ground,
}: Pick<Props, 'navigation'> & { me: MeRecord; ground: ReturnType<typeof useSettingsGround> }) {
  // Kept as state instead of being read from `me` each time, so that the title and fields don't
  // change in the middle of a save. The line below that sets it during rendering can't loop,
  // because it asks for `!isChange` first.
  const [isChange, setIsChange] = useState(Boolean(me.has_password))
  const [current, setCurrent] = useState('')
  const [password, setPassword] = useState('')
  const [repeated, setRepeated] = useState('')
  const newField = useRef<TextInput>(null)
  const repeatField = useRef<TextInput>(null)
  // Follows the focus of the last field, and tells `FormPage` when the user is at the end of the
  // form.
  const [isAtEnd, setIsAtEnd] = useState(false)
  const { isRunning, run } = useOneAtATime()
  // Either sign locks the fields and the button and holds back the switch of `isChange`: a
  // password request under way, or this form's own task, which includes the wait for the success
  // alert.
  const isSaving = useIsPasswordUnderWay() || isRunning
  // Saving the first password makes it a user who has one: that is told before the form asks for it.
  if (me.has_password && !isChange && !isSaving) setIsChange(true)

  useScreenTitle(navigation, text(isChange ? 'title' : 'register.title'))

  // Works with the entries and the mode of the render in which it was started; the fields can't be
  // edited while it runs.
  const save = async () => {
    sendEvent('settings_change_password__confirm')
    if (!password || !repeated) return tell('error', 'empty')
    if (password !== repeated) return tell('error', 'matchNew')
    // When a first password is registered `current` is still '', which a password that passed the
    // check for empty entries can't equal.
    if (password === current) return tell('error', 'matchOld')
    if (password.length < MIN_PASSWORD_LENGTH) return tell('error', 'minLength')
    // A falsy result ends the task with the form and its entries left as they are.
    if (!(await changePassword(current, password))) return
    const success = isChange ? 'success' : 'register.success'
    // The promise resolves on dismissal, so nothing navigates while the success alert is still up.
    await new Promise<void>(resolve => tell(success, success, resolve))
    // Whoever has left meanwhile isn't called back.
    if (!navigation.isFocused()) return
    // A change returns to the screen before; a first password resets the navigation to the
    // leaderboard instead, so the form isn't left behind in the history.
    if (isChange) navigation.goBack()
    else navigationResetWithScreen(MainTabs.Leaderboard)
  }
  const editPassword = () => void run(save)

  const askForHelp = () => {
    sendEvent('settings_change_password__forget_text_pressed')
    // Hands over the known address for the other screen to use.
    navigate(SCREEN.FindPassword, { email: me.email })
  }

  // The current password counts only when there is one: registering needs two long enough entries,
  // changing needs three. If it were always included, a first password could never be saved, as
  // its field isn't drawn.
  const needed = isChange ? [current, password, repeated] : [password, repeated]
  const isReady = needed.every(entry => entry.length >= MIN_PASSWORD_LENGTH)

  return (
    <FormPage isAtEnd={isAtEnd} style={ground?.page}>
      {isChange && (
        <View>
          <PasswordField
            title={text('passwordCurrent')}
            placeholder={text('passwordCurrent.placeholder')}
            value={current}
            onChangeText={setCurrent}
            onSubmitEditing={() => newField.current?.focus()}
            autoComplete="current-password"
            editable={!isSaving}
          />
          <TextLink
            text={getMessage('Auth.FindPassword.forgot.title')}
            onPress={askForHelp}
            style={styles.forgot}
          />
        </View>
      )}
      <View style={styles.newPassword}>
        <PasswordField
          ref={newField}
          title={text('passwordNew')}
          placeholder={text('passwordNew.placeholder')}
          value={password}
          onChangeText={setPassword}
          onSubmitEditing={() => repeatField.current?.focus()}
          editable={!isSaving}
        />
        <PasswordField
          ref={repeatField}
          aria-label={text('passwordNewConfirm.placeholder')}
          placeholder={text('passwordNewConfirm.placeholder')}
          value={repeated}
          onChangeText={setRepeated}
          onSubmitEditing={isReady ? editPassword : undefined}
          onFocusChange={setIsAtEnd}
          editable={!isSaving}
        />
      </View>
      <ZelButton
        type="primary"
        text={text('save')}
        disabled={!isReady || isSaving}
        isLoading={isSaving}
        onPress={isReady ? editPassword : undefined}
        containerStyle={!isReady && ground?.disabledButton}
      />
    </FormPage>
  )
}

const styles = StyleSheet.create({
  waiting: { flex: 1, paddingVertical: spacing.spacing_20 },
  forgot: { alignSelf: 'flex-end', marginTop: spacing.spacing_05 },
  newPassword: { gap: spacing.spacing_10 },
})
