/*
 * Turns edited profile fields into up to three requests, sent one after the other: name and status
 * together, then the Korean nickname, then the flag. saveProfile has stepsOf split the change and
 * hands each step to savePart, which patches the cached record with just that part or tells of its
 * failure. formOf brings a record into the shape of the form, so that changesOf can compare the
 * two and withChange can write a change back into a record.
 */
import { DAY } from '@/core/config/time'
import { formatDateLong } from '@/core/display/dates'
import { Alert } from '@/core/feedback/Alert'
import { infoAlert } from '@/core/feedback/infoAlert'
import { ApiStatus, type ApiResult } from '@/core/http/api'
import { refusalOf, tellOfFailure } from '@/core/http/results'
import { patch } from '@/core/query/patch'
import { queryClient } from '@/core/query/queryClient'
import { askOnce } from '@/core/query/reload'
import { rememberUser, signedInId } from '@/core/session/currentUser'
import type { MeRecord } from '@/core/session/me'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { meOf, reloadMe } from '@/core/session/useMe'
import { reloadMyProfile } from '@/core/session/useMyProfile'
import { showWriter } from '@/features/community/queries/changePost'
import { getMessage } from '@/i18n/getMessage'
import {
  apiAddFlag,
  apiPostEditLocalNickname,
  apiPostEditProfile,
  apiRemoveFlag,
  apiReplaceFlag,
} from '../api/editing'

/** What the form edits, as texts: an empty one for what the user doesn't have. */
export type ProfileForm = {
  nickname: string
  localNickname: string
  /** The address of its picture. */
  selectedFlag: string
  status: string
}
export type ProfileFormChange = Partial<ProfileForm>

const KOREAN = 'ko'
const TIME_BETWEEN_NICKNAMES = 30 * DAY

/**
 * Missing fields become empty texts, so that a field the record lacks equals one left empty in the
 * form. Of several flags the first one counts.
 */
export const formOf = ({ name = '', nicknames, flags, status = '' }: MeRecord): ProfileForm => ({
  nickname: name,
  localNickname: nicknames?.find(({ language }) => language === KOREAN)?.nickname ?? '',
  selectedFlag: flags?.[0] ?? '',
  status,
})

/** What of the edited fields the user doesn't have yet. */
export function changesOf(edited: ProfileFormChange, me: MeRecord): ProfileFormChange {
  // With 'Ann' saved as the name and no status, { nickname: 'Ann', status: 'Hi' } comes down to {
  // status: 'Hi' }. An empty result means that the record already holds everything.
  const saved = formOf(me)
  return Object.fromEntries(
    Object.entries(edited).filter(([field, value]) => value !== saved[field as keyof ProfileForm]),
  )
}

/**
 * Gives the record as it is after the change; what the change doesn't name is filled in from the
 * record itself. The flags behind the first one stay: ['a', 'b'] becomes ['c', 'b'] when 'c' is
 * chosen, and ['b'] when the flag is removed.
 */
function withChange(me: MeRecord, change: ProfileFormChange): MeRecord {
  const { nickname, localNickname, selectedFlag, status } = { ...formOf(me), ...change }
  const otherNicknames = me.nicknames?.filter(({ language }) => language !== KOREAN) ?? []
  return {
    ...me,
    name: nickname,
    nicknames: localNickname
      ? [...otherNicknames, { language: KOREAN, nickname: localNickname }]
      : otherNicknames,
    flags: [selectedFlag, ...(me.flags ?? []).slice(1)].filter(Boolean),
    status,
  }
}

function tellOfNicknameRule(lastChange?: string) {
  // Without a last change this is NaN, and so is the sum below. The alert has a general text for
  // when no date comes of it. A change on 1 March gives 31 March.
  const changed = new Date(lastChange ?? '').getTime()
  const date = formatDateLong(
    new Date(changed + TIME_BETWEEN_NICKNAMES),
    getMessage('utils.common.getRelativeTime.dateWithTime.withoutDateType.format'),
  )
  Alert.show({
    pageName: date ? 'profileEdit_edit_rule' : 'profileEdit_edit_error',
    title: getMessage('error.title'),
    message: date
      ? getMessage('Profile.EditProfile.error.edit.rule', { date })
      : getMessage('error.code.5038'),
  })
}

type Step = {
  change: ProfileFormChange
  call: () => Promise<ApiResult<{ success?: boolean }>>
  /** Says when the user last changed what this step changes. */
  lastChange?: 'last_name_change' | 'last_name_change_other'
}

const savePart = ({ change, call, lastChange }: Step) =>
  sendOnce({
    what: `edit profile: ${Object.keys(change)}`,
    about: { place: getMessage('Profile.EditProfile.title') },
    // An answer may arrive without an error and still say that it had no success. It is passed on
    // as a failure, so that it isn't taken for saved.
    async call(): ReturnType<typeof call> {
      const [data, ...failure] = await call()
      return data?.success === false ? [undefined, {}] : [data, ...failure]
    },
    // A nickname that was changed can't be sent again for a month.
    async look(userId) {
      // The step counts as done when the record already holds all of its change. Without a record
      // that can't be said.
      const me = await askOnce(meOf(userId))
      return me && Object.keys(changesOf(change, me)).length === 0
    },
    mayBeLate: true,
    // What is saved counts as saved, also when a later part fails.
    apply(userId) {
      patch<MeRecord>(meOf(userId).queryKey, me => me && withChange(me, change))
      showWriter(userId)
    },
    tell(failure, about) {
      // The flag step names no lastChange, so its failures are told in the general way, as is any
      // refusal for another reason than the nickname rule.
      if (!lastChange || refusalOf(failure)?.status !== ApiStatus.UpdateNicknameRule) {
        return tellOfFailure(failure, about)
      }
      // The date is read from the cache at this moment, because the record given to saveProfile
      // may be older than a change on another device.
      tellOfNicknameRule(queryClient.getQueryData(meOf(signedInId()).queryKey)?.[lastChange])
    },
  })

/**
 * Expects a flag that differs from the old one: with no old flag it adds without looking whether
 * the new one is empty. From 'a' to 'b' replaces, from 'a' to an empty text removes.
 */
function changeFlag(old: string | undefined, flag: string) {
  if (!old) return apiAddFlag(flag)
  return flag ? apiReplaceFlag(old, flag) : apiRemoveFlag(old)
}

function stepsOf({ localNickname, selectedFlag, ...main }: ProfileFormChange, oldFlag?: string) {
  const steps: Step[] = []
  if (Object.keys(main).length > 0) {
    const { nickname: name, status } = main
    steps.push({
      change: main,
      call: () => apiPostEditProfile({ name, status }),
      lastChange: 'last_name_change',
    })
  }
  // Compared with undefined, because an empty text is a change too: it takes the nickname away.
  if (localNickname !== undefined) {
    steps.push({
      change: { localNickname },
      call: () => apiPostEditLocalNickname({ language: KOREAN, nickname: localNickname }),
      lastChange: 'last_name_change_other',
    })
  }
  if (selectedFlag !== undefined) {
    steps.push({ change: { selectedFlag }, call: () => changeFlag(oldFlag, selectedFlag) })
  }
  return steps
}

const SAVE = 'edit profile'
export const useIsProfileUnderWay = () => useIsUnderWay(SAVE)

/**
 * Saves one part after the other. The first that fails ends it, and has told why; so does a switch of
 * accounts, after which the form is closed.
 */
export const saveProfile = (changes: ProfileFormChange, me: MeRecord) =>
  sendOnce({
    what: SAVE,
    async call(): Promise<ApiResult<object>> {
      const isSameUser = rememberUser()
      for (const [at, step] of stepsOf(changes, me.flags?.[0]).entries()) {
        // Before the first step nothing is saved yet, so there is nothing partly saved to tell of.
        // Later steps would go out under the other account.
        if (at > 0 && !isSameUser()) {
          infoAlert('profileEdit_partly_saved', getMessage('Profile.EditProfile.partly.saved'))
          return [undefined, {}]
        }
        if (!(await savePart(step))) return [undefined, {}]
      }
      return [{}, undefined]
    },
    async apply() {
      await reloadMe()
      await reloadMyProfile()
    },
    tell: () => {},
  })
