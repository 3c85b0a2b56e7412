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
})
