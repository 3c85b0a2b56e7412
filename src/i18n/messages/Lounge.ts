import { defineMessages } from '../defineMessages'

export const Lounge = defineMessages({
  'Lounge.Lounge.event.item.live.title': { en: 'Live', ko: '진행 중' },
  'Lounge.Lounge.event.item.soon.title': { en: 'Soon', ko: '시작 대기' },
  'Lounge.Lounge.event.item.ended.title': { en: 'Ended', ko: '종료' },
  'Lounge.Lounge.liveTimeline.desc.date.format': { en: 'HH:mm', ko: 'HH:mm' },
  'Lounge.Lounge.liveTimeline.desc': { en: 'Last updated on {date}', ko: '{date}에 업데이트됨' },
})
