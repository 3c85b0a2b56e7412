/*
 * Shows a bot's stop loss, take profit and mirror mode on a card, and for a running bot leads to
 * changing the limits. The way goes through two sheets: the pencil or the card opens the one that
 * asks which limit, and the choice opens the form for that limit. The first sheet's handle comes
 * from the parent, the other two are made here. The values are read from the bot's query, and each
 * form gets just the bot's id and the limit's name.
 */
import { StyleSheet, View } from 'react-native'
import { displayPercent } from '@/core/display/numbers'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage, textsOf } from '@/i18n/getMessage'
import { Card } from '@/ui/Card/Card'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { useBottomSheetModal, type Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { BotStatus } from '../../api/copyBots'
import { useQueryGetCopier } from '../../queries/copyBot'
import { limitNames } from '../../shared/limits'
import { ChangeLimitModal } from './ChangeLimitModal'
import { CopyTradingOptionSettingModal } from './CopyTradingOptionSettingModal'

const text = textsOf('Copybot.Copybot.trading.options')

type Props = {
  copyBotId: string
  /** Offers the limits that can be changed; the header opens it too. */
  sheet: Sheet
}

/** At what a bot stops by itself, and how it began to copy. */
export function CopyBotTradingOptions({ copyBotId, sheet }: Props) {
  const { colors } = useAppTheme()
  const { data: bot } = useQueryGetCopier(copyBotId)
  // The keys are the limit names, so a choice finds its sheet by limitSheets[name]; a new name in
  // limitNames needs an entry here as well. The hooks sit in a fixed literal rather than a loop,
  // which keeps their number and order the same on each render.
  const limitSheets = { stop_loss: useBottomSheetModal(), take_profit: useBottomSheetModal() }
  // False as well while there is no data. The pencil, the press on the card and all the sheets
  // hang on it, so with any other status the parent's handle has no sheet mounted here to open.
  const isRunning = bot?.status === BotStatus.running

  // Gives back a handler, so it is called while drawing and not on the press. 'icon' reports
  // copyTrading_detail__option_edit_icon_clicked, 'view' reports
  // copyTrading_detail__option_view_clicked.
  const openFrom = (place: 'icon' | 'view') => () => {
    sendEvent(`copyTrading_detail__option_${place === 'icon' ? 'edit_icon' : 'view'}_clicked`)
    sheet.open()
  }
  // A limit that is off stands at 0.
  const percentText = (percentage?: number) => (percentage ? `${displayPercent(percentage)}%` : '-')
  // False is an answer here and reads as off; a dash means that the setting is missing. The
  // percentages make no such difference, as 0 and missing both give a dash.
  const modeText = (isMirror?: boolean) =>
    isMirror === undefined ? '-' : text(`mirrormode.${isMirror ? 'on' : 'off'}`)

  // Made once because the same three go into either card, the one that can be pressed or the plain
  // one.
  const options = (
    <>
      <Option label={text('stoploss')} value={percentText(bot?.settings?.stop_loss)} />
      <Option label={text('takeprofit')} value={percentText(bot?.settings?.take_profit)} />
      <Option label={text('mirrormode')} value={modeText(bot?.settings?.mirror)} />
    </>
  )
  // The forms for all limitNames are mounted beside the first sheet, so the one a choice opens is
  // already in place.
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text font="bodyMedium2_Bold" style={styles.title}>
          {text('title')}
        </Text>
        {isRunning && (
          <Pressable
            aria-label={getMessage('Copybot.Copybot.trading.settingModal.title')}
            hitSlop={14}
            activeOpacity={0.6}
            onPress={openFrom('icon')}
          >
            <Icon name="pencil-simple" size={16} color={colors.Gray02} />
          </Pressable>
        )}
      </View>
      {isRunning ? (
        <Card onPress={openFrom('view')} style={styles.card}>
          {options}
        </Card>
      ) : (
        <Card style={styles.card}>{options}</Card>
      )}
      {isRunning && (
        <>
          <CopyTradingOptionSettingModal
            sheet={sheet}
            onChoose={name => limitSheets[name].open()}
          />
          {limitNames.map(name => (
            <ChangeLimitModal
              key={name}
              sheet={limitSheets[name]}
              copyBotId={copyBotId}
              name={name}
            />
          ))}
        </>
      )}
    </View>
  )
}

/**
 * Options share the card's row in equal parts, however long their texts are.
 */
const Option = ({ label, value }: Record<'label' | 'value', string>) => (
  <View style={styles.option}>
    <Text font="caption1" color="Gray02" style={styles.text}>
      {label}
    </Text>
    <Text font="bodyMedium2_Bold" style={styles.text}>
      {value}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  section: { gap: spacing.spacing_10 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  card: { flexDirection: 'row', gap: spacing.spacing_10 },
  option: { flex: 1, gap: spacing.spacing_05 },
  text: { textAlign: 'center' },
})
