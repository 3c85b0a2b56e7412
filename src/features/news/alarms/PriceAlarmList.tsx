/*
 * The screen of a user's price alarms, split into active and triggered ones under their own
 * headers. The query's flat list becomes rows in which headers and alarms are mixed, and each kind
 * draws its own component. Adding, copying and arriving by a link or a push all end in the same
 * editor sheet, which is opened with a draft. That draft begins with the route's pair and falls
 * back to an empty one when the editor is dismissed. Pushes about price alarms reload the list
 * while the screen is mounted.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { pushMessaging } from '@/core/device/pushMessaging'
import { signedInId } from '@/core/session/currentUser'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Icon } from '@/ui/Icon/Icon'
import { Loading } from '@/ui/Loading/Loading'
import { PageList } from '@/ui/PageList/PageList'
import { HeaderButton } from '@/ui/platform/HeaderButton'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import type { PriceAlarmRecord } from '../api/priceAlarms'
import { reloadAlarms, usePriceAlarms } from '../queries/priceAlarms'
import { useSteadyRows } from '../shared/useSteadyRows'
import { PriceAlarmEditor, type AlarmDraft } from './editor/PriceAlarmEditor'
import { PriceAlarmHeader, type AlarmSection } from './PriceAlarmHeader'
import { PriceAlarmItem } from './PriceAlarmItem'

/**
 * A header has nothing but its section as id, which also serves as its key beside the ids of the
 * alarms.
 */
type Row = PriceAlarmRecord | { id: AlarmSection }

/**
 * Tells the two apart by the presence of the key, not by its value, so a header must never be
 * given a symbol.
 */
const isHeader = (row: Row): row is { id: AlarmSection } => !('symbol' in row)

/** The alarms that wait for their price, then those that don't any more, each with a title if there are any. */
function rowsOf(alarms: PriceAlarmRecord[]): Row[] {
  // Alarms A (active), B (not active) and C (active) become: active header, A, C, triggered
  // header, B. The order within a part stays as it came, and no alarms at all give an empty array
  // without headers.
  const active = alarms.filter(({ is_active }) => is_active)
  const triggered = alarms.filter(({ is_active }) => !is_active)
  return [
    ...(active.length > 0 ? [{ id: 'active' as const }, ...active] : []),
    ...(triggered.length > 0 ? [{ id: 'triggered' as const }, ...triggered] : []),
  ]
}

/**
 * Without a symbol the editor starts with no pair chosen.
 */
const NEW_ALARM: AlarmDraft = { exchange: 'binance' }

export function PriceAlarmList({ navigation, route }: ScreenProps<'PriceAlarmList'>) {
  const { colors } = useAppTheme()
  const alarms = usePriceAlarms()
  const { isRunning: isReloading, run } = useOneAtATime()
  // One id for the whole list, so opening a row closes the one that was open before.
  const [openedId, setOpenedId] = useState<string>()
  const editor = useBottomSheetModal<AlarmDraft>()
  const { exchange, symbol } = route.params ?? {}
  // Until it has been closed once, the editor begins with what the screen was opened for.
  const [draft, setDraft] = useState<AlarmDraft>({
    exchange: exchange || NEW_ALARM.exchange,
    symbol,
    isFirst: true,
  })
  // Undefined until there is data, which differs from the empty array of a user without alarms.
  const rows = alarms.data && rowsOf(alarms.data)
  // The ids are joined into one string, which compares by value: it changes when a row comes, goes
  // or moves, but not when a refetch brings the same rows in new arrays.
  useSteadyRows(rows?.map(({ id }) => id).join())
  // Only a reload started here shows the pull-to-refresh spinner; those after a push or a new
  // arrival don't set isReloading.
  const reload = () => void run(async () => void (await alarms.refetch()))
  useLogEnterPage('Price alarm list')

  const add = (event: string) => {
    sendEvent(event)
    editor.open(draft)
  }

  // The header button is set once per navigation object, while the draft changes later. The effect
  // event reads the current draft; a plain closure would keep opening the editor with the first
  // one.
  const addFromHeader = useEffectEvent(() => add('price_alarm_list__add'))
  useEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderButton
          side="right"
          aria-label={getMessage('PriceAlarm.PriceAlarmList.list.active.add')}
          onPress={() => addFromHeader()}
        >
          <Icon name="plus" size={20} />
        </HeaderButton>
      ),
    })
  }, [navigation])

  // A push or a link leads here also when the list is open: an alarm has just rung, say.
  const isOpened = useRef(false)
  // On the first run there is nothing to reload and isFirst is true; on later runs the list is
  // reloaded and isFirst is false. Params that lack the exchange or the symbol cause the reload at
  // most, and no editor.
  const arrive = useEffectEvent(() => {
    if (isOpened.current) reloadAlarms(signedInId())
    if (!exchange || !symbol) return
    const asked = { exchange, symbol, isFirst: !isOpened.current }
    setDraft(asked)
    // Gets the object itself, because the draft set just above is visible only from the next
    // render on.
    editor.open(asked)
  })
  // Params are compared by identity, so a new params object runs this again even for the same
  // pair.
  useEffect(() => {
    // Has to come before the flag is set: the other way round, the first arrival would count as a
    // repeated one.
    arrive()
    isOpened.current = true
  }, [route.params])

  // While the app is in front, the notification shows above the list, which would still call the alarm active.
  useEffect(
    () =>
      pushMessaging.listen(({ data }) => {
        // Matches by the beginning of the kind, so any ending is accepted. A message without data
        // or kind is tested as an empty string and ignored.
        if (/^(alert\.price|price-alarm)/.test(data?.kind ?? '')) reloadAlarms(signedInId())
      }),
    [],
  )

  return (
    <View style={styles.screen}>
      <PageList
        load={{ ...alarms, data: rows }}
        renderItem={({ item }) =>
          isHeader(item) ? (
            <PriceAlarmHeader
              section={item.id}
              addAlert={() => add('price_alarm_list__active_header_add_alert_pressed')}
            />
          ) : (
            <PriceAlarmItem
              // The list gives the parts of one row to the next.
              key={item.id}
              alarm={item}
              isOpen={item.id === openedId}
              onOpenChange={isOpen => setOpenedId(isOpen ? item.id : undefined)}
              onDuplicate={() => editor.open(item)}
            />
          )
        }
        spinner={<Loading isLoading size={50} />}
        empty={
          <EmptyView
            icon="bell"
            text={getMessage('PlaceAlarm.PriceAlarmList.priceAlarm.empty.title')}
            button={
              <ZelButton
                type="fill"
                widthSize="content"
                leftIcon={<Icon name="plus" size={12} color={colors.Gray01} />}
                text={getMessage('PlaceAlarm.PriceAlarmList.priceAlarm.empty.btn')}
                onPress={() => add('price_alarm_list__empty_add')}
              />
            }
          />
        }
        refreshControl={<RefreshControl refreshing={isReloading} onRefresh={reload} />}
        contentContainerStyle={styles.list}
      />
      <PriceAlarmEditor sheet={editor} onDismiss={() => setDraft({ ...NEW_ALARM })} />
    </View>
  )
}

/**
 * The paddings stand after the spread, so they win over the same keys in phoneWide.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { ...phoneWide, paddingHorizontal: spacing.spacing_20, paddingBottom: spacing.spacing_20 },
})
