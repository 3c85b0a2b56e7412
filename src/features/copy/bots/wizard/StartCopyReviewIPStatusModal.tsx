/*
 * A bottom sheet with a red subtitle, a list of warnings and two buttons, cancel and start. It
 * holds no state: the parent owns the sheet handle, the busy flag and what happens on a press.
 * Cancel closes the sheet and does nothing else.
 */
import { StyleSheet } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { textsOf } from '@/i18n/getMessage'
import { ActionButtons } from '@/ui/ActionButtons/ActionButtons'
import { LiText } from '@/ui/LiText/LiText'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'

/**
 * Bound to one group of messages, so the calls below need only the last part of each key.
 */
const text = textsOf('StartCopy.StartCopyReviewIPStatusModal')

/**
 * The order here is the order on screen, and each name doubles as the React key, so the names must
 * stay unique.
 */
const warnings = ['desc1', 'desc2', 'desc3', 'desc4'] as const

type Props = {
  sheet: Sheet
  /** The copy is being started. */
  isBusy: boolean
  /**
   * The sheet doesn't close itself on this press. The terms screen closes it when the agreement is
   * missing, and otherwise leaves it open with `isBusy` showing the progress.
   */
  onPress: () => void
}

/** Warns of a key that lets in any address, before a copy starts on it. */
export function StartCopyReviewIPStatusModal({ sheet, isBusy, onPress }: Props) {
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Start Copy Review IP Status"
      title={text('title')}
      isBarVisible
      contentStyle={styles.content}
    >
      <Text font="bodyMedium1_Bold" color="Red_Shade" style={styles.centred}>
        {text('subTitle')}
      </Text>
      {warnings.map(warning => (
        <LiText key={warning} text={text(warning)} />
      ))}
      <ActionButtons
        cancelType="fill"
        cancelText={text('cancel.button.text')}
        onCancel={sheet.close}
        text={text('startCopy.button.text')}
        isBusy={isBusy}
        onPress={onPress}
        style={styles.buttons}
      />
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing.spacing_10, padding: spacing.spacing_20, paddingTop: 0 },
  centred: { textAlign: 'center' },
  buttons: { marginTop: spacing.spacing_10 },
})
