/*
 * Shows a sheet with one field for a referral code, saves the code and reports how that went. The
 * outer component owns the sheet and remembers which state it was in, for the event sent on
 * closing. The inner one holds the typed code and the error, and passes each change of state up
 * through `onState`. A submit goes through the check for one's own code, then the save, and ends
 * either in `tell` or in closing, `onSuccess` and a toast.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { infoAlert } from '@/core/feedback/infoAlert'
import { showToast } from '@/core/feedback/showToast'
import { textAbout } from '@/core/feedback/tellOfSuccess'
import { refusalOf, tellOfFailure, type About } from '@/core/http/results'
import { typedCode } from '@/core/session/credentials'
import { sendEvent, sendEventError, sendEventProcess } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage, getMessageOr, textsOf } from '@/i18n/getMessage'
import { ApiErrorView } from '@/ui/ApiErrorView/ApiErrorView'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { useIsMounted } from '@/ui/shared/useIsMounted'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'
import { saveReferralCode, useIsReferralCodeUnderWay } from '../queries/saveReferralCode'

const text = textsOf('Referral.InputReferralModal')

type State = 'confirming' | 'error'
type Props = { sheet: Sheet; myReferral: string; onSuccess: () => void }

/** Takes the code of whoever invited the user. */
export function InputReferralModal({ sheet, ...props }: Props) {
  // A ref, since the value is only read on dismissal and nothing drawn depends on it.
  const state = useRef<State>('confirming')
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Add Referral Code"
      title={text('title')}
      contentStyle={styles.content}
      onDismiss={() => {
        // The event goes first: the reset below would otherwise make each closing look like
        // 'confirming'. The reset readies the ref for the next opening.
        sendEvent('referral_add_modal__close', { state: state.current })
        state.current = 'confirming'
      }}
    >
      <Entry
        {...props}
        close={sheet.close}
        onState={current => {
          state.current = current
        }}
      />
    </ZelBottomSheetModal>
  )
}

type EntryProps = Omit<Props, 'sheet'> & { close: () => void; onState: (state: State) => void }

function Entry({ myReferral, onSuccess, close, onState }: EntryProps) {
  const [code, setCode] = useState('')
  const [error, setError] = useState('')
  // Taken from the query module and not kept as state here. While it is true the field is locked
  // and the button shows that it is loading.
  const isSaving = useIsReferralCodeUnderWay()
  const isMounted = useIsMounted()

  // An empty string means no error, so this one call both shows and clears it, and keeps the outer
  // ref in step.
  const show = (fault: string) => {
    setError(fault)
    onState(fault ? 'error' : 'confirming')
  }
  // Only the error is cleared. `code` is left alone, so the field comes back with what was typed.
  const retry = () => {
    sendEvent('referral_add_modal__click_retry')
    show('')
  }

  const tell = (failure: unknown, about?: About) => {
    const refusal = refusalOf(failure)
    // A failed server and silence have no words about the code, which stays in the field.
    if (refusal?.status === undefined) return tellOfFailure(failure, about)
    // A refusal with status 1234 looks for the text error.code.1234; one without a text of its own
    // gets that of 5000.
    const fault = getMessageOr(`error.code.${refusal.status}`, getMessage('error.code.5000'))
    // Sent before the check for mounting, so a refusal counts whether or not the sheet is still
    // open.
    sendEventError('referral_add_modal__submit_result_failed', { error: fault })
    if (isMounted()) show(fault)
    // Whoever has closed the sheet hears it all the same.
    else infoAlert('referral_code', textAbout(fault, text('title')))
  }
  const submit = async () => {
    // One's own code is turned down here, without a request.
    if (code === myReferral) {
      sendEvent('referral_add_modal__submit', { isMyReferralCode: true })
      return show(text('fail.isMine'))
    }
    // `tell` goes along to report a failure, so nothing more is said here.
    if (!(await saveReferralCode(code, tell))) return
    sendEventProcess('referral_add_modal__submit_result_succeeded')
    // Nothing asks here whether the sheet is still mounted: a code that was saved counts even if
    // the user closed it meanwhile.
    close()
    onSuccess()
    showToast({ type: 'default', text: text('success.info') })
  }

  if (error) return <ApiErrorView error={error} onRefresh={retry} />
  return (
    <>
      <Text color="Gray02">{text('info')}</Text>
      <ZelTextInput
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        placeholder={text('placeholder')}
        value={code}
        onChangeText={typed => setCode(typedCode(typed))}
        editable={!isSaving}
      />
      <View>
        <ZelButton
          type="primary"
          text={text('confirm')}
          disabled={!code}
          isLoading={isSaving}
          onPress={code ? submit : undefined}
        />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing.spacing_15, padding: spacing.spacing_20 },
})
