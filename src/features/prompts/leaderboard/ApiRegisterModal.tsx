import { StyleSheet } from 'react-native'
import { SCREEN } from '@/app/routes'
import { haptics } from '@/core/device/haptics'
import { navigate } from '@/core/navigation/navigation'
import { note } from '@/core/storage/notes'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { CardSheet } from '@/features/onboarding/shared/CardSheet'
import { startTour } from '@/features/onboarding/shared/startTour'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ExchangesDrawing } from './ExchangesDrawing'
import { PromptAnswers } from './PromptAnswers'
import { KEY_API_REGISTER_MODAL_NEVER_AGAIN } from './useApiRegisterModal'
import { useNextPrompt } from './useNextPrompt'

type Props = { sheet: Sheet; onNextEvent: () => void }

/** Invites to register an exchange, and leads through it by a tour. */
export function ApiRegisterModal({ sheet, onNextEvent }: Props) {
  const { onOpen, leave, goOn } = useNextPrompt(onNextEvent)

  const showHow = () => {
    haptics.tick()
    leave()
    sheet.close()
    navigate(SCREEN.ProfileMine)
    startTour('ApiRegister')
    sendEvent('app_tour__api_register_start')
  }
  const putAway = () => {
    sheet.close()
    note(KEY_API_REGISTER_MODAL_NEVER_AGAIN)
    sendEvent('app_tour__api_register_modal_never_again')
  }
  const close = () => {
    sendEvent('app_tour__api_register_modal_close')
    sheet.close()
  }
  const end = () => {
    sendEvent('app_tour__api_register_modal_dismissed')
    goOn()
  }
  return (
    <CardSheet
      sheet={sheet}
      name="Api Register Start Modal"
      aria-label={getMessage('ApiRegisterModal.title')}
      onOpen={onOpen}
      onDismiss={end}
    >
      <Pressable activeOpacity={0.9} onPress={showHow} style={styles.banner}>
        <Text font="display3" style={styles.text}>
          {getMessage('ApiRegisterModal.title')}
        </Text>
        <Text style={styles.text}>{getMessage('ApiRegisterModal.body')}</Text>
        <ExchangesDrawing />
        <Text font="bodyMedium1_Bold" style={[styles.text, styles.start]}>
          {getMessage('ApiRegisterModal.start')}
        </Text>
      </Pressable>
      <PromptAnswers onNeverAgain={putAway} onClose={close} />
    </CardSheet>
  )
}

// The same in both themes, as a picture would be.
const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    gap: spacing.spacing_15,
    paddingTop: spacing.spacing_30,
    paddingHorizontal: spacing.spacing_20,
    paddingBottom: spacing.spacing_20,
    backgroundColor: '#32497D',
  },
  text: { color: '#FFFFFF', textAlign: 'center' },
  start: {
    alignSelf: 'stretch',
    padding: spacing.spacing_10,
    borderRadius: 22,
    backgroundColor: '#FFFFFF26',
    overflow: 'hidden',
  },
})
