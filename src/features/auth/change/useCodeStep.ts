import { useEffect, useRef, useState } from 'react'
import { showToast } from '@/core/feedback/showToast'
import { refusalOf } from '@/core/http/results'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { useResendWait } from '../shared/useResendWait'

const RESEND_SECONDS = 60

/**
 * A new address or number is proved in two steps: a code is sent to `contact`, then it is typed. The
 * second step is there while the code belongs to what is in the field.
 */
export function useCodeStep(contact: string) {
  const [isSent, setIsSent] = useState(false)
  const [code, setCode] = useState('')
  const [isWrong, setIsWrong] = useState(false)
  const { secondsLeft, startWait, endWait } = useResendWait()
  const sending = useOneAtATime()
  const confirming = useOneAtATime()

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
    isSending: sending.isRunning,
    isConfirming: confirming.isRunning,
    clear() {
      setIsSent(false)
      setCode('')
      setIsWrong(false)
      endWait()
      sending.letGo()
      confirming.letGo()
    },
    handleCodeTextInput(text: string) {
      setIsWrong(false)
      setCode(text)
    },
    /** Runs `send`, which shows what went wrong, and `onAnswer` unless something else is in the field by then. */
    send: <T>(send: () => Promise<T>, onAnswer: (answer: T) => void) =>
      sending.run(async () => {
        try {
          const answer = await send()
          if (isInField()) onAnswer(answer)
        } catch {
          // It has been shown, and the page stays as it was.
        }
      }),
    openCodeField(text: string) {
      setIsSent(true)
      startWait(RESEND_SECONDS)
      showToast({ type: 'default', iconType: 'success', text, visibilityTime: 5000 })
    },
    /** Runs `save`, which tells whether the code was right, and `onSaved` if so, on the same condition. */
    confirm: (save: () => Promise<boolean>, onSaved: () => void) =>
      confirming.run(async () => {
        try {
          if (!(await save()) || !isInField()) return
          endWait()
          onSaved()
        } catch (failure) {
          if (refusalOf(failure) && isInField()) setIsWrong(true)
        }
      }),
  }
}
