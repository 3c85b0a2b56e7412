/*
 * Draws the page shared by the e-mail and phone screens, and keeps no state of its own. The entry
 * comes in through `field`, the progress of the code through `step`, and the work behind the
 * buttons through `onSend` and `onConfirm`. The group with the entry and the send button is there
 * from the start. The code field and its button appear once `step.isSent` is true, and go again
 * when the screen calls `step.clear()` because the entry has changed.
 */
import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { typedCode } from '@/core/session/credentials'
import { spacing, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import type { MessageKeyIn } from '@/i18n/getMessage'
import { FormPage } from '@/ui/FormPage/FormPage'
import type { useSettingsGround } from '@/ui/shared/useSettingsGround'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'
import { ZelTitle } from '@/ui/ZelTitle/ZelTitle'
import type { useCodeStep } from './useCodeStep'

/** What both families of texts have. */
type FormText = MessageKeyIn<'SettingsAccount.SettingsChangeEmail'> &
  MessageKeyIn<'SettingsAccount.SettingsChangePhone'>

type Props = {
  ground: ReturnType<typeof useSettingsGround>
  step: ReturnType<typeof useCodeStep>
  /** A text of the screen's own family. */
  text: (key: FormText, params?: { count: number }) => string
  /** The address or number that the new one will replace. */
  current?: { title: string; value: string; newTitle: string }
  newDescription: string
  field: ComponentProps<typeof ZelTextInput>
  /**
   * Speaks for the entry alone: the wait between two codes is added below. The e-mail screen asks
   * for a valid address here, the phone screen just for a field that isn't empty.
   */
  canSend: boolean
  /**
   * The return key of the entry field calls this whatever `canSend` and the wait say, so the
   * handler has to check both again.
   */
  onSend: () => void
  /**
   * The limit travels as `length` to `typedCode`, which gets it with the typed text and the code
   * so far; that is why `maxLength` can't be given. The phone screen sets no `length`.
   */
  codeField: Omit<ComponentProps<typeof ZelTextInput>, 'maxLength'> & { length?: number }
  /**
   * The return key of the code field holds this back just for a wrong code, so an empty code can
   * arrive here and the handler has to refuse it.
   */
  onConfirm: () => void
  children?: ReactNode
}

/** The page on which a new address or number is typed, and then the code that was sent there. */
export function ContactForm({
  ground,
  step,
  text,
  current,
  newDescription,
  field,
  canSend,
  onSend,
  codeField: { length, ...codeField },
  onConfirm,
  children,
}: Props) {
  const styles = useThemeStyleSheet(createStyles)
  const isWaiting = step.secondsLeft > 0
  // With a good entry and 42 seconds left, `canSend` is true but this is false, and the button
  // counts down from 42. At 0 it can be pressed again.
  const isSendable = canSend && !isWaiting
  // A refused code stays wrong until its text changes, because `handleCodeTextInput` resets
  // `isWrong`. The same code therefore can't be sent again without an edit.
  const isConfirmable = step.code !== '' && !step.isWrong
  // The wait comes first: a code that was just sent shows the seconds, and "resend" follows only
  // when they have run out.
  const sendText = isWaiting
    ? text('threshold.unit', { count: step.secondsLeft })
    : text(step.isSent ? 'resend' : 'send')

  // `field` and `codeField` are spread last, so a screen's own props win over the defaults: the
  // e-mail screen's `autoCapitalize: 'characters'` replaces the 'none' of the code field.
  return (
    <FormPage isAtEnd={step.isSent} style={ground?.page}>
      {current && (
        <View style={styles.current}>
          <Text weight="bold">{current.title}</Text>
          <Text color="Gray02" style={styles.value}>
            {current.value}
          </Text>
        </View>
      )}
      <View style={styles.group}>
        {current && <ZelTitle title={current.newTitle} containerStyle={styles.title} />}
        <View style={styles.row}>
          <ZelTextInput
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="done"
            onSubmitEditing={onSend}
            containerStyle={styles.field}
            inputContainerStyle={styles.input}
            {...field}
          />
          <ZelButton
            type="primary"
            heightSize="middle"
            text={sendText}
            disabled={!isSendable}
            isLoading={step.isSending}
            onPress={isSendable ? onSend : undefined}
            containerStyle={[styles.send, !isSendable && ground?.disabledButton]}
            textStyle={[styles.sendText, isWaiting && styles.waiting]}
          />
        </View>
        <Text font="caption1" color="Gray02">
          {newDescription}
        </Text>
      </View>
      {step.isSent && (
        <>
          <View style={styles.group}>
            <ZelTitle title={text('confirmationCode.title')} containerStyle={styles.title} />
            <Text font="caption1" color="Gray02">
              {text('confirmationCode.desc')}
            </Text>
            <ZelTextInput
              aria-label={text('confirmationCode.title')}
              placeholder={text('confirmationCode.placeholder')}
              value={step.code}
              onChangeText={typed => step.handleCodeTextInput(typedCode(typed, step.code, length))}
              onSubmitEditing={step.isWrong ? undefined : onConfirm}
              autoCapitalize="none"
              autoComplete="one-time-code"
              autoCorrect={false}
              autoFocus
              returnKeyType="done"
              mode={step.isWrong ? 'error' : 'default'}
              {...codeField}
            />
          </View>
          <ZelButton
            type="primary"
            text={text('confirmationCode.done')}
            disabled={!isConfirmable}
            isLoading={step.isConfirming}
            onPress={isConfirmable ? onConfirm : undefined}
            containerStyle={!isConfirmable && ground?.disabledButton}
          />
        </>
      )}
      {children}
    </FormPage>
  )
}

/**
 * The tabular digits are equally wide, so the label doesn't shift while the seconds count down.
 */
const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    current: { flexDirection: 'row', gap: spacing.spacing_15 },
    // Without the least width a browser would let a long address run out of the page.
    value: { flex: 1, minWidth: 0, textAlign: 'right' },
    group: { gap: spacing.spacing_07 },
    title: { paddingHorizontal: 0 },
    row: { flexDirection: 'row', gap: spacing.spacing_10 },
    field: { flex: 1 },
    input: { minHeight: 44 },
    send: { width: '20%', paddingHorizontal: spacing.spacing_05 },
    sendText: { fontVariant: ['tabular-nums'] },
    waiting: { color: colors.Red_Shade },
  })
