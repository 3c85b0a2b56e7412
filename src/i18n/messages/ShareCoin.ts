/*
 * Holds the English and Korean wording for sharing a coin position: the title and share button,
 * the entry price label, the edited marks, the display options and the invitation line with its
 * code.
 */
import { defineMessages } from '../defineMessages'

/**
 * {code} must keep its name in both languages, since the value is filled in by name: ABC gives
 * "Code ABC" and "초대 코드 ABC". The two edited entries differ only by the capital letter in English
 * and are identical in Korean, so a change to the Korean word belongs in both.
 */
export const ShareCoin = defineMessages({
  'ShareCoin.title': { en: 'Share', ko: '공유' },
  'ShareCoin.entry': { en: 'Entry', ko: '평균 단가' },
  'ShareCoin.edited': { en: 'edited', ko: '수정됨' },
  'ShareCoin.edited.hidden': { en: 'Edited', ko: '수정됨' },
  'ShareCoin.code': { en: 'Code {code}', ko: '초대 코드 {code}' },
  'ShareCoin.showDetail': { en: 'Show details ', ko: '상세 정보 표시' },
  'ShareCoin.displayName': { en: 'Display username', ko: '닉네임 표시' },
  'ShareCoin.share': { en: 'Share', ko: '공유하기' },
  'ShareCoin.default': { en: 'Join Quillorn now!', ko: '퀼론과 함께하세요!' },
})
