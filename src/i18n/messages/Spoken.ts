import { defineMessages } from '../defineMessages'

/** What a screen reader says where the screen shows no words. */
export const Spoken = defineMessages({
  'Spoken.close': { en: 'Close', ko: '닫기' },
  'Spoken.loading': { en: 'Loading', ko: '불러오는 중' },
  'Spoken.expand': { en: 'Show all', ko: '펼치기' },
  'Spoken.collapse': { en: 'Show less', ko: '접기' },
  'Spoken.chart': {
    en: '{from} to {to}: latest {last}, lowest {low}, highest {high}',
    ko: '{from}부터 {to}까지. 최근 {last}, 최저 {low}, 최고 {high}',
  },
  'Spoken.chartCursor': { en: 'Value by date', ko: '날짜별 값' },
  'Spoken.enlargePicture': { en: 'Enlarge picture', ko: '사진 크게 보기' },
  'Spoken.pictureViewer': { en: 'Picture viewer', ko: '사진 보기' },
  'Spoken.explanation': { en: 'Explanation', ko: '설명' },
  'Spoken.showEntry': { en: 'Show entry', ko: '입력 내용 보기' },
  'Spoken.hideEntry': { en: 'Hide entry', ko: '입력 내용 숨기기' },
  'Spoken.copy': { en: 'Copy', ko: '복사' },
  'Spoken.valid': { en: 'Valid', ko: '올바른 입력' },
  'Spoken.invalid': { en: 'Not valid', ko: '잘못된 입력' },
  'Spoken.choices': { en: 'Choices', ko: '선택 항목' },
  'Spoken.number': { en: 'Number', ko: '숫자' },
  'Spoken.decrease': { en: '{name}: decrease', ko: '{name} 줄이기' },
  'Spoken.increase': { en: '{name}: increase', ko: '{name} 늘리기' },
  'Spoken.sheet': { en: 'Options', ko: '선택 창' },
  'Spoken.follow': { en: 'Follow {name}', ko: '{name} 님 구독' },
  // The button says "Copy" in both languages.
  'Spoken.copyLeader': { en: 'Copy {name}', ko: '{name} 님 카피하기' },
  'Spoken.favorite': { en: 'Favorite {name}', ko: '{name} 님 즐겨찾기' },
  'Spoken.search': { en: 'Search traders', ko: '트레이더 검색' },
  'Spoken.editTabs': { en: 'Edit the order of the tabs', ko: '메뉴 순서 편집' },
  'Spoken.home': { en: 'Home', ko: '홈' },
  'Spoken.rankInfo': { en: 'About the ranking', ko: '순위 안내' },
  'Spoken.rankUp': { en: 'up {places}', ko: '{places}계단 상승' },
  'Spoken.rankDown': { en: 'down {places}', ko: '{places}계단 하락' },
  'Spoken.delete': { en: 'Delete {name}', ko: '{name} 삭제' },
  'Spoken.notifications': {
    en: '{count, plural, =0 {Notifications} other {Notifications, # unread}}',
    ko: '{count, plural, =0 {알림} other {알림, 읽지 않음 #개}}',
  },
  'Spoken.changePicture': { en: 'Change picture', ko: '프로필 사진 변경' },
  'Spoken.callingCode': { en: 'Calling code {code}', ko: '국가 번호 {code}' },
})
