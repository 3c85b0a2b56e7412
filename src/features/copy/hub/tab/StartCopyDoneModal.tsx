import { StyleSheet, View } from 'react-native'
import { isNewCopyMirrored } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { useCacheGetLeaderSpecs } from '@/features/copy/leaders/queries/leading'
import { LeaderDrawing } from '@/features/copy/leaders/shared/LeaderDrawing'
import { Reminder } from '@/features/copy/shared/Reminder'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Text } from '@/ui/Text/Text'
import { SheetScrollView } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

const SNAP_POINTS = ['90%']

/** Greets whoever has just started a copy bot, and says what to expect of it and what it costs. */
export function StartCopyDoneModal({ sheet }: { sheet: Sheet }) {
  const { colors } = useAppTheme()
  const isMirrored = useCell(isNewCopyMirrored)
  // Asked for before the sheet opens, so that the fee is there by then.
  const { data: specs } = useCacheGetLeaderSpecs()
  const copier_commission = specs?.copier_commission_percent
  return (
    <ZelBottomSheetModal sheet={sheet} name="Copyer Set Up Done" snapPoints={SNAP_POINTS}>
      <SheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <Text role="heading" aria-level={2} font="display2" style={styles.centred}>
            {getMessage('StartCopy.StartCopyOptionDone.subTitle')}
          </Text>
          <Text font="bodyLarge" color="Gray02" style={styles.centred}>
            {getMessage('StartCopy.StartCopyOptionDone.desc')}
          </Text>
        </View>
        <LeaderDrawing isLeading />
        <Text role="heading" aria-level={3} font="bodyTitle">
          {getMessage('StartCopy.StartCopyOptionDone.remind.title')}
        </Text>
        <View style={[styles.box, { borderColor: colors.Gray07 }]}>
          <Reminder
            text={
              isMirrored
                ? getMessage('StartCopy.StartCopyOptionDone.remind.mirrored')
                : getMessage('StartCopy.StartCopyOptionDone.remind.option1')
            }
          />
          <Reminder text={getMessage('StartCopy.StartCopyOptionDone.remind.option2')} />
          <Reminder text={getMessage('StartCopy.StartCopyOptionDone.remind.option3')} />
          <Text style={styles.fee}>
            {getMessage('StartCopy.StartCopyOptionDone.remind.copy.trading.title')}
          </Text>
          {copier_commission !== undefined && (
            <Reminder
              text={getMessage('StartCopy.StartCopyOptionDone.remind.option4', {
                copier_commission,
              })}
            />
          )}
          <Reminder text={getMessage('StartCopy.StartCopyOptionDone.remind.option5')} />
        </View>
        <ZelButton
          type="primary"
          text={getMessage('StartCopy.StartCopyOptionDone.understand')}
          onPress={sheet.close}
        />
      </SheetScrollView>
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { ...phoneWide, gap: spacing.spacing_20, padding: spacing.spacing_20 },
  head: { gap: spacing.spacing_05 },
  centred: { textAlign: 'center' },
  box: {
    gap: spacing.spacing_10,
    padding: spacing.spacing_15,
    borderWidth: 1,
    borderRadius: rounded.radius_05,
  },
  fee: { marginTop: spacing.spacing_10 },
})
