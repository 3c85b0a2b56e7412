import { useEffect } from 'react'
import { getIsOverTimeDays, nowInSeconds } from '@/core/display/dates'
import { useStoredJson } from '@/core/storage/bindings'
import { kvGetObj, kvSetObj } from '@/core/storage/store'

/** The prompts that can be switched off, by the key under which that is stored. */
export enum PopUpKind {
  BitmexLeagueEleventhEvent = 'bitmex_league_eleventh_event_key',
  BybitLeagueFirstEvent = 'bybit_league_first_event_key',
  TelegramEvent = 'telegram_event',
  RequestNotificationPermissionMain = 'request_notification_permission_main',
  RequestNotificationPermissionFollow = 'request_notification_permission_follow',
}

/** `type` is the period in days, `days` the moment of the switch-off in Unix seconds (0: none). */
export type NeverAgainState = { type: string; neverAgainState: boolean; days: number }

const FOR_GOOD = '1000'

const notSet = (type: string): NeverAgainState => ({ type, neverAgainState: false, days: 0 })

const DEFAULTS: Readonly<Record<PopUpKind, NeverAgainState>> = {
  [PopUpKind.BitmexLeagueEleventhEvent]: notSet('7'),
  [PopUpKind.BybitLeagueFirstEvent]: notSet(FOR_GOOD),
  [PopUpKind.TelegramEvent]: notSet('1'),
  [PopUpKind.RequestNotificationPermissionMain]: notSet('30'),
  [PopUpKind.RequestNotificationPermissionFollow]: notSet('7'),
}

function useNeverAgain(kind: PopUpKind) {
  const [stored] = useStoredJson<NeverAgainState>(kind)
  useEffect(() => {
    const record = kvGetObj<NeverAgainState>(kind)
    if (record?.days && getIsOverTimeDays(record.days, Number(record.type)))
      kvSetObj(kind, notSet(record.type))
  }, [kind])
  return stored ?? DEFAULTS[kind]
}

// A switch-off for good has no moment, so it never runs out.
const handleNeverAgain = (kind: PopUpKind, record: NeverAgainState) =>
  kvSetObj(kind, {
    ...record,
    neverAgainState: true,
    days: record.type === FOR_GOOD ? record.days : nowInSeconds(),
  })

/** Which prompts the user has switched off, for good or for some days. */
export const useModalNeverAgainState = () => ({
  bitmexEventNeverAgain: useNeverAgain(PopUpKind.BitmexLeagueEleventhEvent),
  bybitEventNeverAgain: useNeverAgain(PopUpKind.BybitLeagueFirstEvent),
  telegramEventNeverAgain: useNeverAgain(PopUpKind.TelegramEvent),
  notificationPermissionMainNeverAgain: useNeverAgain(PopUpKind.RequestNotificationPermissionMain),
  notificationPermissionFollowNeverAgain: useNeverAgain(
    PopUpKind.RequestNotificationPermissionFollow,
  ),
  handleNeverAgain,
})
