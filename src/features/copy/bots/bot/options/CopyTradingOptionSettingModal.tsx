import { StyleSheet } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Divider } from '@/ui/Divider/Divider'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import type { LimitName } from '../../shared/limits'

type Props = { sheet: Sheet; onChoose: (name: LimitName) => void }

/** Asks which limit is to change. */
export function CopyTradingOptionSettingModal({ sheet, onChoose }: Props) {
  const choose = (name: LimitName) => () => {
    sheet.close()
    onChoose(name)
  }
  const family = 'Copybot.Copybot.trading.settingModal'
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="CopyTradingOptionSettingModal"
      title={getMessage(`${family}.title`)}
      contentStyle={styles.content}
    >
      <Divider />
      <Row text={getMessage(`${family}.stopLoss.btn`)} onPress={choose('stop_loss')} />
      <Divider />
      <Row text={getMessage(`${family}.takeProfit.btn`)} onPress={choose('take_profit')} />
      <Divider />
    </ZelBottomSheetModal>
  )
}

function Row({ text, onPress }: { text: string; onPress: () => void }) {
  const { colors } = useAppTheme()
  return (
    <Pressable focusInside underlayColor={colors.Gray06} onPress={onPress} style={styles.row}>
      <Text font="bodyLarge" style={styles.text}>
        {text}
      </Text>
      <Icon name="caret-right" size={16} color={colors.Gray02} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  content: { paddingTop: spacing.spacing_10, paddingBottom: spacing.spacing_20 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_15,
    paddingHorizontal: spacing.spacing_20,
  },
  text: { flex: 1 },
})
