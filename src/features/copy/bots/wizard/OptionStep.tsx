import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { sendEvent } from '@/core/telemetry/events'
import { WizardPage, WizardStep } from '@/features/copy/shared/WizardStep'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import type { CopyWizardState } from '../shared/copyWizardState'

type Props = {
  state: CopyWizardState
  /** What is set here, as analytics knows it. */
  item: 'option_mirror' | 'option_stop_loss' | 'option_take_profit'
  isOn: boolean
  /** Where a new copy goes on. */
  next: 'StartCopyOptionStopLoss' | 'StartCopyOptionsTakeProfit' | 'StartCopyReview'
  /** Whether the option will do as it is; if not, the press ends here. */
  isReady?: () => boolean
  children: ReactNode
}

/** Sets one option of a copy: on the way to a new one, or back to the review of one that is to go on. */
export function OptionStep({ state, item, isOn, next, isReady = () => true, children }: Props) {
  const navigation = useNavigation<ScreenProps<'StartCopyOptionMirror'>['navigation']>()
  const content = (
    <>
      <Text color="Gray02">{getMessage('StartCopy.StartCopyOption.desc')}</Text>
      {children}
    </>
  )

  if (state.type === 'resume') {
    // The review that is there takes the change: a second one above it would leave the old one behind.
    const confirm = () => isReady() && navigation.popTo(SCREEN.StartCopyReview, { state })
    return (
      <WizardPage
        foot={
          <ZelButton
            type="primary"
            text={getMessage('StartCopy.StartCopyOption.confirmButton.title')}
            onPress={confirm}
          />
        }
      >
        {content}
      </WizardPage>
    )
  }
  const goOn = () => {
    if (!isReady()) return
    sendEvent('start_copy__advanced_option_item', { item, state: isOn ? 'on' : 'off' })
    navigation.navigate(next, { state })
  }
  return <WizardStep onNext={goOn}>{content}</WizardStep>
}
