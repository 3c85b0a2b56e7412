import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Divider } from '@/ui/Divider/Divider'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import type { CopyWizardState } from '../shared/copyWizardState'

const steps = [
  ['mirror', SCREEN.StartCopyOptionMirror],
  ['stop.loss', SCREEN.StartCopyOptionStopLoss],
  ['take.profit', SCREEN.StartCopyOptionsTakeProfit],
] as const

type Props = { sheet: Sheet; state: CopyWizardState }

/** Leads from the review of a copy that is to go on to the step of one option. */
export function CopyTradingChangeSettingsModal({ sheet, state }: Props) {
  const { colors } = useAppTheme()
  const navigation = useNavigation<ScreenProps<'StartCopyReview'>['navigation']>()
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Copy Trading Change Settings"
      title={getMessage('ResumeCopy.ChangeCopySettings.modal.title')}
      isBarVisible
      contentStyle={styles.content}
    >
      <Divider />
      {steps.map(([option, screen]) => (
        <Pressable
          key={option}
          focusInside
          underlayColor={colors.Gray07}
          onPress={() => {
            sheet.close()
            navigation.navigate(screen, { state })
          }}
          style={[styles.row, { borderColor: colors.Gray07 }]}
        >
          <Text font="bodyMedium1" style={styles.label}>
            {getMessage(`ResumeCopy.ChangeCopySettings.modal.${option}.option.title`)}
          </Text>
          <Icon name="caret-right" size={16} color={colors.Gray03} />
        </Pressable>
      ))}
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: spacing.spacing_20 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    padding: spacing.spacing_20,
    borderBottomWidth: 1,
  },
  label: { flex: 1 },
})
