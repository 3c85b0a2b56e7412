import { useNavigation } from '@react-navigation/native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import type { CopyWizardState } from '../shared/copyWizardState'
import { SettingsSheet } from '../shared/SettingsSheet'

const steps = [
  ['mirror', SCREEN.StartCopyOptionMirror],
  ['stop.loss', SCREEN.StartCopyOptionStopLoss],
  ['take.profit', SCREEN.StartCopyOptionsTakeProfit],
] as const

type Props = { sheet: Sheet; state: CopyWizardState }

/** Leads from the review of a copy that is to go on to the step of one option. */
export function CopyTradingChangeSettingsModal({ sheet, state }: Props) {
  const navigation = useNavigation<ScreenProps<'StartCopyReview'>['navigation']>()
  return (
    <SettingsSheet
      sheet={sheet}
      name="Copy Trading Change Settings"
      title={getMessage('ResumeCopy.ChangeCopySettings.modal.title')}
      settings={steps.map(([option, screen]) => ({
        text: getMessage(`ResumeCopy.ChangeCopySettings.modal.${option}.option.title`),
        onPress: () => navigation.navigate(screen, { state }),
      }))}
    />
  )
}
