/*
 * Shows a bottom sheet with one radio row for each entry of CHANNELS, divided by lines. The
 * component holds no choice of its own: the chosen channel comes in as a prop, and a press hands
 * the new one back to the owner. The sheet closes without waiting for what the owner does with it.
 */
import { StyleSheet, View } from 'react-native'
import { CHANNELS, type Channel } from '@/core/storage/usePreferences'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Divider } from '@/ui/Divider/Divider'
import { ModalListButtonItem } from '@/ui/ModalListButtonItem/ModalListButtonItem'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'

type Props = {
  sheet: Sheet
  channel: Channel
  onChannelChange: (channel: Channel) => void
}

/** Offers the language channels of the community. */
export function ChannelModal({ sheet, channel, onChannelChange }: Props) {
  const { colors } = useAppTheme()
  // Pressing the row that is already selected goes the same way, so onChannelChange may get the
  // channel it already has. The mark of selection compares names while the rows are keyed by code,
  // so both have to be unique within CHANNELS.
  const choose = (chosen: Channel) => {
    onChannelChange(chosen)
    sheet.close()
    sendEvent('channel_setting__item', { item: chosen.name, code: chosen.code })
  }
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Channel setting"
      title={getMessage('SettingsAccount.LanguageModal.selectChannel.title')}
      contentStyle={styles.content}
    >
      <View role="radiogroup" style={[styles.group, { backgroundColor: colors.Gray09 }]}>
        {CHANNELS.map((offered, at) => (
          <View key={offered.code}>
            {at > 0 && <Divider />}
            <ModalListButtonItem
              label={offered.name}
              isSelected={offered.name === channel.name}
              onPress={() => choose(offered)}
            />
          </View>
        ))}
      </View>
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { padding: spacing.spacing_20 },
  group: { borderRadius: rounded.radius_10, overflow: 'hidden' },
})
