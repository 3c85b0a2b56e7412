/*
 * Holds the English and Korean wording for a two-sided share card: the buttons and hint around it,
 * the front with its figures and empty states, the back with the invitation, joining date and
 * slogans, and the labels grouped under Common. Most entries are finished text, but the period
 * takes a number, the code line takes a code, and joined.format is a date pattern rather than
 * something to display. The table is built once at module load through defineMessages.
 */
import { defineMessages } from '../defineMessages'

/**
 * The English period text uses a plural rule on {day}: 1 gives "1 day", 7 gives "7 days", and 0
 * also falls under other, giving "0 days". Korean does not inflect the unit, so 7 is simply "7일".
 * In joined.format the letters are pattern symbols and must not be translated or change case, as
 * MM is the month while mm would mean minutes; the fifth of March gives "Mar 05" in English and
 * "03월 05일" in Korean, with the year placed last and first. The slogans, numbered 0 to 5, and the
 * front header stay in English for both languages.
 */
export const SnsCard = defineMessages({
  'SnsCard.SnsBackground.swipe.text': { en: 'SWIPE TO ROTATE', ko: '밀어서 카드 뒤집기' },
  'SnsCard.SnsBackground.edit.button': { en: 'Edit', ko: '편집' },
  'SnsCard.SnsBackground.share.button': { en: 'Share', ko: '공유' },
  'SnsCard.SnsCardFront.header.text': { en: 'Verified by Quillorn', ko: 'Verified by Quillorn' },
  'SnsCard.SnsCardFront.empty.text': {
    en: 'Select an item to continue.',
    ko: '표시할 항목을 선택해 주세요.',
  },
  'SnsCard.SnsCardFront.empty.data.text': {
    en: 'No assets to display.',
    ko: '표시할 자산이 없습니다.',
  },
  'SnsCard.SnsCardFront.empty.portfolio.text': {
    en: 'There are no assets.',
    ko: '보유 자산이 없습니다.',
  },
  'SnsCard.SnsCardFront.portfolio.other.text': { en: 'Other', ko: '기타' },
  'SnsCard.Common.profit.text': { en: 'Profits', ko: '수익률' },
  'SnsCard.Common.balance.text': { en: 'Balance', ko: '자산' },
  'SnsCard.Common.earnings.text': { en: 'Earnings', ko: '손익' },
  'SnsCard.Common.portfolio.text': { en: 'Portfolio', ko: '포트폴리오' },
  'SnsCard.Common.period.text': {
    en: '{day} {day, plural, =1 {day} other {days}}',
    ko: '{day}일',
  },
  'SnsCard.SnsCardBack.body.text': { en: 'Join Quillorn now!', ko: '퀼론과 함께하세요!' },
  'SnsCard.SnsCardBack.code.text': { en: 'Code: {code}', ko: '초대 코드: {code}' },
  'SnsCard.SnsCardBack.joined.text': { en: 'Joined ', ko: '가입일: ' },
  'SnsCard.SnsCardBack.joined.format': { en: 'MMM dd, yyyy', ko: 'yyyy년 MM월 dd일' },
  'SnsCard.SnsCardBack.slogan0': {
    en: 'Trading is just the start!',
    ko: 'Trading is just the start!',
  },
  'SnsCard.SnsCardBack.slogan1': { en: 'Elevate your trades! ', ko: 'Elevate your trades! ' },
  'SnsCard.SnsCardBack.slogan2': { en: 'Trade like a pro!', ko: 'Trade like a pro!' },
  'SnsCard.SnsCardBack.slogan3': { en: 'Maximize your profits!', ko: 'Maximize your profits!' },
  'SnsCard.SnsCardBack.slogan4': { en: 'Connect. Learn. Trade!', ko: 'Connect. Learn. Trade!' },
  'SnsCard.SnsCardBack.slogan5': {
    en: 'Trade together. Win together!',
    ko: 'Trade together. Win together!',
  },
})
