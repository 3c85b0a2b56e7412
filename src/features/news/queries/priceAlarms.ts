import { queryOptions } from '@tanstack/react-query'
import { numberOf } from '@/core/display/decimals'
import { dataOr, filledOnly, successOnly } from '@/core/http/results'
import { changeRow, patch } from '@/core/query/patch'
import { queryClient } from '@/core/query/queryClient'
import { askOnce } from '@/core/query/reload'
import { useCached } from '@/core/query/useCached'
import { useLoad } from '@/core/query/useLoad'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
import { sendOnce, useIsAnyUnderWay, useIsUnderWay } from '@/core/session/sendOnce'
import { knownBefore, unlessMade } from '@/core/session/unlessMade'
import { ofUser } from '@/core/session/userQuery'
import { getMessage } from '@/i18n/getMessage'
import {
  apiDeletePriceAlarm,
  apiEditPriceAlarm,
  apiGetPriceAlarmList,
  apiPostPriceAlarm,
  type AlarmRequest,
  type PriceAlarmRecord,
} from '../api/priceAlarms'

/** An alarm stays where `is_active` puts it until the next load, whatever it was switched to since. */
type ListedAlarm = PriceAlarmRecord & { isSwitchedOn?: boolean }

const alarmsOf = (userId: string) =>
  queryOptions({
    queryKey: ['priceAlarms', userId],
    ...ofUser(userId, (): Promise<ListedAlarm[]> => dataOr(apiGetPriceAlarmList(), [])),
    // However short the user was away: an alarm that has rung may be why they are back.
    refetchOnWindowFocus: true,
  })

export const usePriceAlarms = () => useLoad(alarmsOf(useSignedInId()))

const isOn = ({ is_active, isSwitchedOn = is_active }: ListedAlarm) => isSwitchedOn

/** Where the user can see how a change has ended, whatever became of its answer. */
const aboutPair = (name?: string) => ({
  name,
  place: getMessage('PriceAlarm.PriceAlarmList.title'),
})

/** Takes the place of a load that is on its way, which may be from before an alarm rang or was changed. */
export function reloadAlarms(userId: string) {
  const { queryKey } = alarmsOf(userId)
  // A first load would otherwise go on, and serve as the new one.
  void queryClient.cancelQueries({ queryKey })
  void queryClient.invalidateQueries({ queryKey })
}

const SWITCHING = 'switch alarm '
const switching = (id: string, isOn: boolean) => `${SWITCHING}${id} ${isOn ? 'on' : 'off'}`

export const switchAlarm = ({ id, symbol }: PriceAlarmRecord, isSwitchedOn: boolean) =>
  sendOnce({
    what: switching(id, isSwitchedOn),
    isToggle: true,
    about: aboutPair(symbol),
    call: () => successOnly(apiEditPriceAlarm(id, isSwitchedOn)),
    look: async userId =>
      (await askOnce(alarmsOf(userId)))?.find(alarm => alarm.id === id)?.is_active === isSwitchedOn,
    apply: userId =>
      patch(
        alarmsOf(userId).queryKey,
        changeRow<ListedAlarm>(id, alarm => ({ ...alarm, isSwitchedOn })),
      ),
  })

/** Whether an alarm is on, and while the service is asked for it, whether it shall be. */
export function useAlarmSwitch(alarm: PriceAlarmRecord) {
  const { queryKey } = alarmsOf(useSignedInId())
  const isKnownOn = useCached(queryKey, (alarms?: ListedAlarm[]) =>
    isOn(alarms?.find(({ id }) => id === alarm.id) ?? alarm),
  )
  const isGoingOn = useIsUnderWay(switching(alarm.id, true))
  const isGoingOff = useIsUnderWay(switching(alarm.id, false))
  return { isOn: isGoingOn || (!isGoingOff && isKnownOn), isSwitching: isGoingOn || isGoingOff }
}

const deletionOf = (id: string) => `delete alarm ${id}`

export const useIsAlarmGoing = (id: string) => useIsUnderWay(deletionOf(id))

export const deleteAlarm = ({ id, symbol }: PriceAlarmRecord) =>
  sendOnce({
    what: deletionOf(id),
    about: aboutPair(symbol),
    call: () => filledOnly(apiDeletePriceAlarm(id)),
    look: async userId => (await askOnce(alarmsOf(userId)))?.every(alarm => alarm.id !== id),
    apply(userId) {
      patch(
        alarmsOf(userId).queryKey,
        changeRow<ListedAlarm>(id, () => undefined),
      )
      reloadAlarms(userId)
    },
  })

const CLEARING = 'clear alarms'

/** While an alarm is being switched, nobody knows which ones are off. */
export function useCanClear() {
  const isClearing = useIsUnderWay(CLEARING)
  const isSwitching = useIsAnyUnderWay(SWITCHING)
  return !isClearing && !isSwitching
}

/**
 * Lists each alarm where its switch says: the question whether to clear those that are off is about them. Tells
 * whether there are any.
 */
export function sortSwitched() {
  const { queryKey } = alarmsOf(signedInId())
  patch<ListedAlarm[]>(queryKey, alarms =>
    alarms?.map(alarm => ({ ...alarm, is_active: isOn(alarm) })),
  )
  return queryClient.getQueryData(queryKey)?.some(({ is_active }) => !is_active)
}

/** Deletes all that aren't on any more. */
export const clearAlarms = () =>
  sendOnce({
    what: CLEARING,
    about: aboutPair(),
    call: () => filledOnly(apiDeletePriceAlarm('triggered')),
    look: async userId => (await askOnce(alarmsOf(userId)))?.every(({ is_active }) => is_active),
    apply(userId) {
      patch<ListedAlarm[]>(alarmsOf(userId).queryKey, alarms => alarms?.filter(isOn))
      reloadAlarms(userId)
    },
  })

const additionOf = ({ exchange, symbol, action, price }: AlarmRequest) =>
  `add alarm ${exchange} ${symbol} ${action} ${price}`

export const useIsAdding = (alarm?: AlarmRequest) =>
  useIsUnderWay(alarm ? additionOf(alarm) : 'add alarm')

export function addAlarm(alarm: AlarmRequest) {
  const what = additionOf(alarm)
  const known = knownBefore(what, queryClient.getQueryData(alarmsOf(signedInId()).queryKey))
  // Where nobody knows what there was, any that rings at this price is what was asked for.
  const find = async (userId: string) =>
    (await askOnce(alarmsOf(userId)))?.find(
      ({ id, exchange, symbol, action, price, is_active }) =>
        is_active &&
        exchange === alarm.exchange &&
        symbol === alarm.symbol &&
        action === alarm.action &&
        numberOf(price) === alarm.price &&
        !known?.some(old => old.id === id),
    )
  return sendOnce({
    what,
    about: aboutPair(alarm.symbol),
    call: () => unlessMade(what, find, () => filledOnly(apiPostPriceAlarm(alarm))),
    look: find,
    apply(userId, { id }) {
      // The reload that follows may fail, and an alarm that isn't listed would be added once more.
      if (id)
        patch<ListedAlarm[]>(alarmsOf(userId).queryKey, alarms =>
          alarms?.every(known => known.id !== id)
            ? [{ ...alarm, id, is_active: true }, ...alarms]
            : alarms,
        )
      reloadAlarms(userId)
    },
  })
}
