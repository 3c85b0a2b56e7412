/*
 * Tells analytics, monitoring, crash reports and the support messenger who the user is and what is
 * known of them. Free-form properties and attributes go through `maskProperties` first, whichever
 * service they are meant for. The messenger can ask for a token that proves the user, and it gets
 * a full record only when the user id differs from the last one told. That last id is kept in the
 * module, so it outlives the screens that call in here.
 */
import { analytics } from '@/core/device/analytics'
import { crashReports } from '@/core/device/crashReports'
import { maskProperties } from '@/core/device/maskSecrets'
import { monitoring, type MonitoringUser } from '@/core/device/monitoring'
import { supportMessenger } from '@/core/device/supportMessenger'
import type { updates } from '@/core/device/updates'
import { getIsOverTimeDays } from '@/core/display/dates'
import { apiGet } from '@/core/http/api'
import { checkNotificationPermission } from '@/core/push/permission'
import { signedInId } from '@/core/session/currentUser'
import type { MeRecord } from '@/core/session/me'
import { getCountWidgetsAndroid } from '@/core/widget/widget'
import { currentLanguageCode } from '@/i18n/currentLanguage'

type RunningUpdate = ReturnType<typeof updates.running>

export const setLogUserProperty = (id: string) => analytics.setUserId(id)
export const setLogUserLogout = () => analytics.clear()

/**
 * The user properties set below all pass through here, so masking them needs no care at the single
 * call.
 */
const identify = (properties: Record<string, unknown>) =>
  analytics.identify(maskProperties(properties))

export const setUserSingleProperty = (name: string, value: unknown) => identify({ [name]: value })

/**
 * The property is sent only after the permission check has answered; if the check rejects, nothing
 * is sent and the caller gets the rejection.
 */
export async function setNotificationPermissionProperty() {
  setUserSingleProperty('notification_permission', await checkNotificationPermission())
}

export function setUserMeProperty(me?: MeRecord) {
  if (!me) return
  // Missing counts are sent as 0, while other missing fields stay undefined. `login_type` uses
  // `||`, so an empty `network` becomes "email" as well as a missing one. `created_at` is compared
  // with undefined, so a time of 0 would still be put to the date check.
  identify({
    name: me.name,
    phone_confirmed: me.phone_confirmed,
    email_confirmed: me.email_confirmed,
    thumbnail: me.thumbnail,
    followers: me.followers ?? 0,
    following: me.following ?? 0,
    active_exchange: me.active_exchanges,
    active_exchange_count: me.active_exchanges?.length ?? 0,
    created_at: me.created_at,
    isOverThreeDays: me.created_at !== undefined && getIsOverTimeDays(me.created_at, 3),
    privacy_level: me.privacy_level,
    change_count: me.change_count ?? 0,
    flags: me.flags,
    permission: me.permissions,
    key_count: me.keys?.length ?? 0,
    login_type: me.network || 'email',
    pending_invoices: me.pending_invoices ?? 0,
    widgetCount: getCountWidgetsAndroid(),
  })
}

export const initDataDogUser = (id: string) => monitoring.setUser({ id })
/**
 * Picks the three fields by name, so whatever else the passed object carries stays behind.
 */
export const updateDataDogUser = ({ id, name, email }: MonitoringUser) =>
  monitoring.setUser({ id, name, email })
export const updateDataDogAttribute = (attributes: Record<string, unknown>) =>
  monitoring.setAttributes(maskProperties(attributes))
export const clearDataDogUser = () => monitoring.setUser({})

export const updateUserCrashlytics = (id: string) => crashReports.setUserId(id)
export const removeUserCrashlytics = () => crashReports.setUserId('')
export const setAttributesCrashlytics = (attributes: Record<string, string>) =>
  crashReports.setAttributes(maskProperties(attributes))

/** A path of the service's API that gives the signed-in user, and nobody else, a token for the messenger. */
const TOKEN_PATH = process.env.EXPO_PUBLIC_MESSENGER_TOKEN_PATH

/**
 * The session may change while the token is on its way. The id is therefore compared after the
 * wait, and a token that arrives for a user who is no longer signed in is dropped.
 */
async function proveUser(userId: string) {
  const [token] = await apiGet<string>(TOKEN_PATH ?? '')
  return signedInId() === userId ? token : undefined
}

/**
 * Without a token path the messenger gets no token function at all, so `proveUser` runs only where
 * a path is set.
 */
export const initIntercom = (userId: string) =>
  supportMessenger.login(userId, TOKEN_PATH ? () => proveUser(userId) : undefined)

/** Whose record the messenger got last. */
export let intercomRegisteredId: string | undefined

export function updateUserIntercom(userId: string, me: MeRecord, update: RunningUpdate) {
  if (userId === intercomRegisteredId) return
  // Set before the update is sent, so a repeated call for this user stops above. Later changes to
  // the same record aren't told through here; after another user has come, the first one would be
  // told again.
  intercomRegisteredId = userId
  // The two message settings count as on only when they convert to 1: 1, "1" and true do, while a
  // missing setting becomes NaN and gives false.
  supportMessenger.updateUser({
    userId,
    name: me.name,
    email: me.email,
    phone: me.phone,
    languageOverride: currentLanguageCode(),
    signedUpAt: me.created_at,
    customAttributes: {
      name_ko: me.nicknames?.[0]?.nickname ?? '',
      ads_msg_enabled: Number(me.preferences?.ads_msg_enabled) === 1,
      ads_msg_night_enabled: Number(me.preferences?.ads_msg_night_enabled) === 1,
      widget_count: getCountWidgetsAndroid(),
      ota_id: update.id,
      ota_time: update.createdAt?.toISOString() ?? '',
    },
  })
}

/**
 * Carries no user id and skips the check for a repeated user, so each call reaches the messenger.
 * Only whether the value is above 0 is told, not the amount.
 */
export const updateProfileIntercom = (totalValue = 0) =>
  supportMessenger.updateUser({ customAttributes: { has_balance: totalValue > 0 } })
