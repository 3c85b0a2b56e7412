import { defineMessages } from '../defineMessages'

export const ApiRegisterModal = defineMessages({
  'ApiRegisterModal.title': { en: 'Connect your exchange', ko: '거래소를 연결해 보세요' },
  'ApiRegisterModal.body': {
    en: 'See everything you hold in one portfolio, get ranked and start Copy Trading.',
    ko: '내 자산을 한곳에서 확인하고, 리더보드에 오르고, 카피 트레이딩도 시작할 수 있습니다.',
  },
  'ApiRegisterModal.start': { en: 'Show me how', ko: '연결 방법 보기' },
})
