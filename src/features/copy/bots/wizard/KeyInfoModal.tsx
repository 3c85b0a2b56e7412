import { StyleSheet } from 'react-native'
import { useExchange } from '@/core/exchanges/exchanges'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { ActionButtons } from '@/ui/ActionButtons/ActionButtons'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'

type Props = {
  sheet: Sheet
  exchange: string
  /** Shows the addresses. */
  onUpdate: () => void
}

/** Why a key needs the service's fixed addresses before it can copy. */
export function KeyInfoModal({ sheet, exchange, onUpdate }: Props) {
  const name = useExchange(exchange)?.display_name ?? exchange
  const update = () => {
    sendEvent('start_copy__confirm_pressed', { infoType: 'update' })
    onUpdate()
  }
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Key Info"
      title={getMessage('StartCopy.StartCopy.selectApiKey.infoModal.update.title')}
      isBarVisible
      contentStyle={styles.content}
    >
      <Text color="Gray02">
        {getMessage('StartCopy.StartCopy.selectApiKey.infoModal.update.desc', { exchange: name })}
      </Text>
      <ActionButtons
        cancelType="fill"
        cancelText={getMessage('StartCopy.StartCopy.selectApiKey.infoModal.cancel.button.text')}
        onCancel={sheet.close}
        text={getMessage('StartCopy.StartCopy.selectApiKey.infoModal.update.button.text')}
        onPress={update}
      />
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing.spacing_20, padding: spacing.spacing_20, paddingTop: 0 },
})
