/*
 * Begins the wizard state for a chosen key and gathers the leader's picture, name and memo.
 * Pressing next checks the name locally, then asks the service whether it is taken, and only then
 * passes state and balance on to the minimum balance step. Because that question takes time, the
 * answer is weighed against what the form holds when it arrives.
 */
import { useEffect, useRef, useState } from 'react'
import type { ScrollView } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import {
  MAX_COPY_LEADER_STATUS_LENGTH,
  MIN_BALANCE_COPIER,
  MIN_COPIERS,
} from '@/core/config/constants'
import { screenAlert } from '@/core/feedback/screenAlert'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { useCopyStateControl } from '@/features/copy/shared/useCopyStateControl'
import { WizardStep } from '@/features/copy/shared/WizardStep'
import { getMessage } from '@/i18n/getMessage'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { apiCheckNickname } from '../api/leader'
import { isLeaderName } from '../shared/face/faceRules'
import { LeaderFaceFields, type LeaderFace } from '../shared/face/LeaderFaceFields'
import type { LeaderCreateState } from './leaderCreateState'

const refuse = (pageName: string, reason: 'emptyLeaderName' | 'wrongLeaderName') =>
  screenAlert(pageName, getMessage(`LeaderCreate.LeaderInformation.error.${reason}`), 'error.title')

/** Whether another leader has the name. When that can't be learnt, the service says so at the end. */
const isNameTaken = (name: string) =>
  apiCheckNickname(name).then(
    ([answer]) => answer?.exists === true,
    () => false,
  )

/** Gives a new leader a picture, a name and a memo. */
export function ScreenInformation({ navigation, route }: ScreenProps<'LeaderCreateInformation'>) {
  const { keyId = '', exchangeName = '', balance } = route.params ?? {}
  const form = useRef<ScrollView>(null)
  // Minimum and copier count start at their lowest. The lowest minimum is exempt from the balance
  // rule, so the next step can be passed unchanged whatever the key holds.
  const { state, updateName, updateStatus, updateThumbnail } =
    useCopyStateControl<LeaderCreateState>({
      selectedKeyID: keyId,
      exchange: exchangeName,
      minBalance: MIN_BALANCE_COPIER,
      copierCount: MIN_COPIERS,
    })
  // Keeps the refused name itself, not a flag. After `abc` is refused, typing `abcd` lifts the
  // mark, and going back to `abc` restores it without another request.
  const [takenName, setTakenName] = useState<string>()
  const [isUploading, setIsUploading] = useState(false)
  const checking = useOneAtATime()
  const { name = '', status: memo = '', thumbnail } = state
  const isTaken = name !== '' && name === takenName
  // The name may be checked for seconds, in which the user goes on typing.
  const latest = useRef(state)
  // Without a dependency list this runs after each render, so the ref holds the state last
  // rendered.
  useEffect(() => {
    latest.current = state
  })
  useLogEnterPage('Screen information')

  // Compares with undefined, not for truthiness, so that an emptied name or memo is stored as
  // well.
  const change = (face: Partial<LeaderFace>) => {
    if (face.name !== undefined) updateName(face.name)
    if (face.memo !== undefined) updateStatus(face.memo)
    if (face.thumbnail !== undefined) updateThumbnail(face.thumbnail)
  }

  const goOn = async () => {
    // The local checks come first, so an empty or malformed name costs no request.
    if (!name) return refuse('leaderCreate__emptyName', 'emptyLeaderName')
    if (!isLeaderName(name)) return refuse('leaderCreate__wrongName', 'wrongLeaderName')
    // The field and its counter say so already.
    if (memo.length > MAX_COPY_LEADER_STATUS_LENGTH) return
    if (await isNameTaken(name)) {
      setTakenName(name)
      form.current?.scrollTo({ y: 0 })
      return
    }
    // An answer about a name that has since been changed says nothing of the new one, so the press
    // is dropped, as it is when the user has left the screen. A changed memo or picture doesn't
    // matter: `latest.current` carries it on.
    if (!navigation.isFocused() || latest.current.name !== name) return
    sendEvent('screen_information__next')
    navigation.navigate(SCREEN.CopyLeaderMinBalance, { state: latest.current, balance })
  }

  // Next is busy during an upload too, so the step isn't left before the picture is settled.
  return (
    <WizardStep
      ref={form}
      isNextGrey={isTaken}
      isBusy={checking.isRunning || isUploading}
      onNext={() => void checking.run(goOn)}
    >
      <LeaderFaceFields
        isNew
        id={keyId}
        face={{ name, memo, thumbnail }}
        onChange={change}
        isTaken={isTaken}
        isUploading={isUploading}
        setIsUploading={setIsUploading}
      />
    </WizardStep>
  )
}
