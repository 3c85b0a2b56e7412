import { defineMessages } from '../defineMessages'

export const CopyLeaderboard = defineMessages({
  'CopyLeaderboard.CopyLeaderboard.title': { en: 'Copy Leaders', ko: '카피 리더' },
  'CopyLeaderboard.FilterHeader.banner.text': {
    en: '👇🏻 Select a Leader from the list below \n<tag bold=true>to start Copy Trading.</tag>',
    ko: '👇🏻 아래에서 리더를 선택하고\n<tag bold=true>카피 트레이딩을 시작해 보세요.</tag>',
  },
  'CopyLeaderboard.FilterHeader.favorite': { en: 'Favorite', ko: '즐겨찾기' },
  'CopyLeaderboard.empty.text': { en: 'No results found.', ko: '조건에 맞는 리더가 없습니다.' },
})
