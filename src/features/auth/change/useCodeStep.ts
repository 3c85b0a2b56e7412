import { useEffect, useRef, useState } from 'react'
import { SECOND } from '@/core/config/time'
import { showToast } from '@/core/feedback/showToast'
import { tellOfSuccess } from '@/core/feedback/tellOfSuccess'
import type { ApiResult } from '@/core/http/api'
import { refusalOf, tellOfFailure, UnknownEnd, type About } from '@/core/http/results'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { getMessage } from '@/i18n/getMessage'
import { useIsContactUnderWay } from '../queries/contact'
import { useResendWait } from '../shared/useResendWait'

const RESEND_SECONDS = 60

/**
 * A new address or number is proved in two steps: a code is sent to `contact`, then it is typed. The
 * second step is there while the code belongs to what is in the field.
 */
export function useCodeStep(contact: string, navigation: { isFocused: () => boolean }) {
  const [isSent, setIsSent] = useState(false)
  const [code, setCode] = useState('')
  const [isWrong, setIsWrong] = useState(false)
  const { secondsLeft, startWait, endWait } = useResendWait()
  const sending = `prove ${contact}`
  const isSending = useIsUnderWay(sending)
  const isConfirming = useIsContactUnderWay(contact)

  // What an answer has to be about: nothing, once the page is left.
  const latest = useRef<string>(undefined)
  useEffect(() => {
    latest.current = contact
    return () => {
      latest.current = undefined
    }
  }, [contact])
  const isInField = () => latest.current === contact

  return {
    isSent,
    code,
    isWrong,
    /** The seconds until another code may be sent. */
    secondsLeft,
    isSending,
    isConfirming,
    clear() {
      setIsSent(false)
      setCode('')
      setIsWrong(false)
      endWait()
    },
    handleCodeTextInput(text: string) {
      setIsWrong(false)
      setCode(text)
    },
    /** Has a code sent, and gives the answer to `onAnswer` unless something else is in the field by then. */
    async send<T>(call: () => Promise<ApiResult<T>>, onAnswer: (answer: Partial<T>) => void) {
      const answer = await sendOnce({
        what: sending,
        call,
        tell(failure) {
          tellOfFailure(failure)
          // The code may come all the same, and is typed here.
          if (failure instanceof UnknownEnd && isInField()) setIsSent(true)
        },
      })
      if (answer && isInField()) onAnswer(answer)
    },
    openCodeField(text: string) {
      setIsSent(true)
      startWait(RESEND_SECONDS)
      showToast({ type: 'default', iconType: 'success', text, visibilityTime: 5 * SECOND })
    },
    /** Runs `save` with what tells of its failure. Its success is for `onSaved` while the page is in front. */
    async confirm(
      save: (tell: (failure: unknown, about?: About) => void) => Promise<object | undefined>,
      onSaved: () => void,
    ) {
      const isSaved = await save((failure, about) => {
        tellOfFailure(failure, about)
        if (refusalOf(failure) && isInField()) setIsWrong(true)
      })
      if (!isSaved) return
      endWait()
      if (isInField() && navigation.isFocused()) onSaved()
      else tellOfSuccess(getMessage('Common.text.saved'), contact)
    },
  }
}
