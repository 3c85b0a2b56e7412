import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { rememberUser } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { KeyLine } from '@/features/apikeys/shared/KeyLine'
import { textsOf } from '@/i18n/getMessage'
import { ActionButtons } from '@/ui/ActionButtons/ActionButtons'
import { Divider } from '@/ui/Divider/Divider'
import { Pressable } from '@/ui/platform/Pressable'
import { useArrowKeys } from '@/ui/platform/useArrowKeys'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { useQuestion } from '@/ui/shared/useQuestion'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelRadio } from '@/ui/ZelRadio/ZelRadio'
import { useQueryGetCopier } from '../queries/copyBot'
import { stopCopyBot, useIsCopyStopping } from '../queries/stopAndUnlink'
import { positionsToClose } from './positionsToClose'

/** What becomes of the open positions. */
type Choice = 'keep' | 'close'

type Props = {
  /** Opens with the bot's own id. */
  sheet: Sheet<string>
  /** What the bot's page was opened with. */
  copyBotId: string
  /** Runs once the bot has stopped, which has been told. */
  onSuccess: () => void
}

const text = textsOf('CopierControl.StopCopyTradingModal')

/** Asks how a bot is to be stopped, and stops it. */
export const StopCopyTradingModal = (props: Props) => (
  <ZelBottomSheetModal
    sheet={props.sheet}
    name="Stop Copy Trading"
    title={text('modal.title')}
    contentStyle={styles.content}
  >
    {id => <Question {...props} id={id} />}
  </ZelBottomSheetModal>
)

function Question({ id, copyBotId, sheet, onSuccess }: Props & { id: string }) {
  const { colors } = useAppTheme()
  const { data: bot = {} } = useQueryGetCopier(copyBotId)
  const [choice, setChoice] = useState<Choice>()
  const [isSameUser] = useState(rememberUser)
  const isStopping = useIsCopyStopping(id)
  const group = useArrowKeys('radio')
  const closing = choice === 'close' ? positionsToClose(bot) : undefined
  const ask = useQuestion(closing)

  const stop = async (selectedOption: Choice) => {
    if (!isSameUser()) return
    sendEvent('stop_bot__confirm_stop', { selectedOption })
    const isStopped = await stopCopyBot({ ...bot, id }, selectedOption === 'close')
    if (!isStopped || !isSameUser()) return
    sheet.closeIf(shownId => shownId === id)
    onSuccess()
  }
  const confirm = () => {
    if (!choice || isStopping) return
    ask({
      pageName: 'copyTrading_stop_confirm',
      title: text('alert.title'),
      message:
        choice === 'keep'
          ? text('alert.confirmWithKeep')
          : [text('alert.confirmWithClose'), closing].join('\n\n'),
      optionalButton: {
        confirmTextStyle: { color: colors.Red },
        onPress: () => void stop(choice),
      },
    })
  }

  // What is shown is what was sent.
  const choose = isStopping ? undefined : setChoice

  return (
    <>
      <View style={styles.question}>
        <Text font="bodyMedium1_Bold">{text('title')}</Text>
        <Text color="Gray02">{text('desc')}</Text>
      </View>
      <KeyLine
        keyId={bot.key_id}
        title={bot.name}
        name={bot.original_key_name}
        exchange={bot.exchange}
      />
      <View
        ref={group}
        role="radiogroup"
        aria-label={text('desc')}
        style={[styles.options, { borderColor: colors.Gray06 }]}
      >
        <Option option="keep" choice={choice} onChoose={choose} />
        <Divider />
        <Option option="close" choice={choice} onChoose={choose} />
      </View>
      <Text font="bodySmall" color="Gray02" style={styles.invoice}>
        {text('bottom.desc')}
      </Text>
      <ActionButtons
        isWide
        cancelText={text('button.cancel')}
        onCancel={sheet.close}
        type="danger"
        text={text(`button.option.${choice ?? 'unselect'}`)}
        isBusy={isStopping}
        onPress={choice && confirm}
      />
    </>
  )
}

type OptionProps = { option: Choice; choice?: Choice; onChoose?: (choice: Choice) => void }

function Option({ option, choice, onChoose }: OptionProps) {
  const { colors } = useAppTheme()
  const isSelected = choice === option
  return (
    <Pressable
      focusInside
      role="radio"
      aria-checked={isSelected}
      disabled={!onChoose}
      underlayColor={colors.Gray08}
      onPress={() => onChoose?.(option)}
      style={styles.option}
    >
      <ZelRadio isSelected={isSelected} radioButtonSize={24} />
      <View style={styles.texts}>
        <Text font="bodyMedium2_Bold">{text(`option.${option}.title`)}</Text>
        <Text font="bodySmall" color="Gray02">
          {text(`option.${option}.desc`)}
        </Text>
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing.spacing_15, padding: spacing.spacing_20 },
  question: { gap: spacing.spacing_05 },
  options: { borderWidth: 1, borderRadius: rounded.radius_05, overflow: 'hidden' },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_05,
    paddingVertical: spacing.spacing_10,
    paddingLeft: spacing.spacing_05,
    paddingRight: spacing.spacing_15,
  },
  texts: { flex: 1, gap: spacing.spacing_03 },
  invoice: { textAlign: 'center' },
})
