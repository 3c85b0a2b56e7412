import {
  GLOBAL_NICKNAME_EXP,
  LOCAL_NICKNAME_EXP,
  MAX_NICKNAME_LENGTH,
  MIN_LOCAL_NICKNAME_LENGTH,
  MIN_NICKNAME_LENGTH,
} from '@/core/config/constants'
import { screenAlert } from '@/core/feedback/screenAlert'
import { getMessage, type MessageKey } from '@/i18n/getMessage'

const hasLength = ({ length }: string, least: number) =>
  length >= least && length <= MAX_NICKNAME_LENGTH

/** A Korean nickname may be left out; any other has to be there. */
export function isNicknameCorrect(nickname = '', isKorean = false) {
  if (!isKorean)
    return hasLength(nickname, MIN_NICKNAME_LENGTH) && GLOBAL_NICKNAME_EXP.test(nickname)
  if (!nickname) return true
  return hasLength(nickname, MIN_LOCAL_NICKNAME_LENGTH) && LOCAL_NICKNAME_EXP.test(nickname)
}

export const showAlert = (key: MessageKey) => screenAlert('profileEdit_wrongName', getMessage(key))
