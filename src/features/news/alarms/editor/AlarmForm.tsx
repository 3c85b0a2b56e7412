/*
 * The form inside the alarm editor: it turns a pair and a typed target price into a request for a
 * new alarm. The pair comes from the draft or the picker, its live price fills the untouched
 * field, and every render derives the request anew from what the field and the price say.
 * Confirming freezes that request on the screen until the answer is in. The user types in the
 * display currency, while drafts and requests hold US dollars, so prices are converted on the way
 * in and out.
 */
import { useRef, useState } from 'react'
import { AccessibilityInfo, StyleSheet, View, type TextInput } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { useExchange } from '@/core/exchanges/exchanges'
import { tellOfSuccess } from '@/core/feedback/tellOfSuccess'
import { quietDataOrThrow, tellOfFailure } from '@/core/http/results'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { dollarsOf, writePrice } from '@/ui/PriceInput/priceText'
import { useBottomSheetModal, type Sheet } from '@/ui/shared/bottomSheets'
import { useIsMounted } from '@/ui/shared/useIsMounted'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { Text } from '@/ui/Text/Text'
import { SheetScrollView } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import type { AlarmRequest } from '../../api/priceAlarms'
import { apiGetExchangePairs } from '../../api/prices'
import { addAlarm, useIsAdding } from '../../queries/priceAlarms'
import { usePairPrice } from '../../queries/prices'
import { ChoiceBox } from './ChoiceBox'
import { CurrentPrice } from './CurrentPrice'
import { stepTarget } from './stepTarget'
import { StringListPicker } from './StringListPicker'
import { TargetRow } from './TargetRow'

/** What the editor begins with. */
export type AlarmDraft = {
  /**
   * Fixed for the life of the form; only the pair can be chosen.
   */
  exchange: string
  symbol?: string
  /** That of the alarm to copy, in US dollars. */
  price?: number
  /** The first opening on its screen, which always begins in the field. */
  isFirst?: boolean
}

export function AlarmForm({ sheet, draft }: { sheet: Sheet<AlarmDraft>; draft: AlarmDraft }) {
  const { exchange } = draft
  const { currency } = useCurrency()
  const exchangeName = useExchange(exchange)?.display_name
  // The draft is read at mount only. Another draft reaches the pair and the target only if the
  // form is mounted anew.
  const [pair, setPair] = useState(draft.symbol)
  const price = usePairPrice(exchange, pair)
  // Nothing until somebody has touched the field since the pair was chosen, or its first price has filled it.
  const [target, setTarget] = useState(
    draft.price === undefined ? undefined : writePrice(draft.price, currency),
  )
  // Setting state during render is fine here because it ends at once: the target is no longer
  // undefined in the next pass. A field that was emptied holds '' and not undefined, so it isn't
  // filled again under the user's hands.
  if (target === undefined && price.data !== undefined) setTarget(writePrice(price.data, currency))

  const request = requestOf({
    exchange,
    pair,
    price: price.data,
    target: dollarsOf(target ?? '', currency),
  })
  // Kept as the very object handed to addAlarm, since useIsAdding is asked about it.
  const [sent, setSent] = useState<AlarmRequest>()
  const isAdding = useIsAdding(sent)
  // What is on its way stands still, whatever the price does.
  const shown = isAdding ? sent : request

  const field = useRef<TextInput>(null)
  const isHere = useIsMounted()

  const { isAsking, picker, showPairPicker } = usePairs(exchange)
  const selectPair = (next: string) => {
    setPair(next)
    // Back to undefined, so that the first price of the new pair fills the field. The old target
    // would be a price of another pair.
    setTarget(undefined)
    field.current?.focus()
    sendEvent('price_alarm_editor__select_pair')
  }
  const step = (direction: 'decrease' | 'increase') => {
    // There is no step from an empty field, nor without a price to measure it by.
    if (!target || price.data === undefined) return
    const next = stepTarget(target, price.data, direction, currency)
    if (next === undefined) return
    setTarget(next)
    // The field changes without being typed in, so a screen reader has to be told the new value.
    AccessibilityInfo.announceForAccessibility(next)
    sendEvent('price_alarm_editor__price_arrow', { direction })
  }
  const add = async () => {
    // A second press while the first request is under way must not add the alarm twice.
    if (isAdding) return
    sendEvent('price_alarm_editor__confirm', { exchange, pair, target_price: target })
    if (!request) return
    // Comes before the wait, so that the form shows this request, and not a newer one, while it is
    // being added.
    setSent(request)
    // When adding fails, the sheet stays open with the pair and the target as they were, ready for
    // another try.
    if (!(await addAlarm(request))) return
    // The form may be gone by now, and the sheet is then left alone. The success is told in either
    // case.
    if (isHere()) sheet.close()
    // The next list may lack it still.
    tellOfSuccess(getMessage('PriceAlarm.PriceAlarmEditor.added'), request.symbol)
  }

  return (
    <SheetScrollView contentContainerStyle={styles.form}>
      <View style={styles.boxes}>
        <ChoiceBox text={exchangeName} />
        <ChoiceBox
          text={pair ?? getMessage('PriceAlarm.PriceAlarmEditor.selectPair.placeholder')}
          isLoading={isAsking}
          onPress={isAdding ? undefined : showPairPicker}
        />
      </View>
      <CurrentPrice key={pair} load={price} isAsked={pair !== undefined} />
      <Text
        font="bodyTitle"
        color={shown ? (shown.action === 'above' ? 'Primary_Shade' : 'Red_Shade') : 'Gray01'}
        aria-live="polite"
        style={styles.direction}
      >
        {getMessage(`PriceAlarm.PriceAlarmEditor.targetPrice.${shown?.action ?? 'title'}`)}
      </Text>
      <TargetRow
        ref={field}
        autoFocus={draft.isFirst || draft.price !== undefined}
        isPairChosen={pair !== undefined}
        isFixed={isAdding}
        price={price.data}
        target={target ?? ''}
        onChange={setTarget}
        onStep={step}
      />
      <ZelButton
        type="primary"
        text={getMessage('PriceAlarm.PriceAlarmEditor.add.btn')}
        disabled={!shown}
        isLoading={isAdding}
        onPress={() => void add()}
      />
      <StringListPicker sheet={picker} onSelect={selectPair} />
    </SheetScrollView>
  )
}

type Entry = { exchange: string; pair?: string; price?: number; target: number }

/** The alarm that stands on the screen; none without a pair, its price and a target. */
function requestOf({ exchange, pair, price, target }: Entry): AlarmRequest | undefined {
  // The price is compared with undefined, so a price of 0 still counts as known, while the target
  // has to be above 0.
  if (!pair || price === undefined || target <= 0) return undefined
  // With a price of 100, a target of 100 or 120 gives 'above' and 99 gives 'below'. As the price
  // moves, the same target can change sides until it is sent.
  return { exchange, symbol: pair, action: target >= price ? 'above' : 'below', price: target }
}

/** The pairs to choose from are asked for at each press. */
function usePairs(exchange: string) {
  const isHere = useIsMounted()
  const picker = useBottomSheetModal<string[]>()
  const { isRunning: isAsking, run } = useOneAtATime()
  const ask = async () => {
    try {
      // An answer without data opens the picker with an empty list instead of failing.
      const pairs = (await quietDataOrThrow(apiGetExchangePairs(exchange))) ?? []
      // The user may have left the form during the request, and a picker must not come up then.
      if (isHere()) picker.open(pairs)
    } catch (failure) {
      if (isHere()) tellOfFailure(failure)
    }
  }
  // Goes through run, whose flag shows the spinner in the pair's box while the request lasts.
  return { isAsking, picker, showPairPicker: () => void run(ask) }
}

const styles = StyleSheet.create({
  form: { gap: spacing.spacing_20, padding: spacing.spacing_20 },
  boxes: { flexDirection: 'row', gap: spacing.spacing_10 },
  direction: { textAlign: 'center' },
})
