import { defineMessages } from '../defineMessages'

export const AppTour = defineMessages({
  'AppTour.AppTourData.ApiRegisterProfile.title': {
    en: 'What happens if I link my exchange to Quillorn?',
    ko: '거래소를 퀼론에 연결하면 무엇이 달라지나요?',
  },
  'AppTour.AppTourData.ApiRegisterProfile.desc': {
    en: 'See all of your exchanges in one portfolio, get ranked on the Leaderboard and start Copy Trading.',
    ko: '여러 거래소의 자산을 한곳에서 관리하고, 리더보드에서 내 순위를 확인할 수 있습니다. 카피 트레이딩도 바로 시작해 보세요.',
  },
  'AppTour.AppTourData.ApiRegisterSelectExchange.title': {
    en: 'Select an Exchange',
    ko: '거래소 선택',
  },
  'AppTour.AppTourData.ApiRegisterSelectExchange.desc': {
    en: 'Choose the exchange you want to connect. This guide uses Binance as an example.',
    ko: '연결할 거래소를 선택해 주세요. 여기서는 Binance를 예로 안내합니다.',
  },
  'AppTour.AppTourData.ApiRegisterFast.title': { en: 'Fast API Connection', ko: 'Fast API 연결' },
  'AppTour.AppTourData.ApiRegisterFast.desc': {
    en: 'Sign in to Binance, and an API key is created and linked to Quillorn automatically.',
    ko: 'Binance에 로그인하면 API 키가 자동으로 생성되어 퀼론에 연결됩니다.',
  },
  'AppTour.AppTourData.ApiRegisterGuideDoc.title': { en: 'Generate an API key', ko: 'API 키 생성' },
  'AppTour.AppTourData.ApiRegisterGuideDoc.desc': {
    en: 'You can also create an API key on your exchange yourself. The detailed guide shows you every step.',
    ko: '거래소에서 직접 API 키를 생성해 연결할 수도 있습니다. 자세한 순서는 상세 가이드에서 확인해 주세요.',
  },
  'AppTour.AppTourData.ApiRegisterGuideInput.title': {
    en: 'Import Your API key',
    ko: 'API 키 입력',
  },
  'AppTour.AppTourData.ApiRegisterGuideInput.desc': {
    en: 'Copy the API key and secret key from your exchange and paste them here to connect to Quillorn.',
    ko: '거래소에서 생성한 API 키와 시크릿 키를 복사해 붙여넣으면 퀼론에 연결됩니다.',
  },
  'AppTour.AppTourData.TimelineLike.title': {
    en: 'Like a Post on the Timeline',
    ko: '타임라인 게시글에 좋아요 누르기',
  },
  'AppTour.AppTourData.TimelineLike.desc': {
    en: 'Like a post on the timeline for 1LP and earn up to 5LP per day (daily reset at {hours}:{minutes}{isPM, plural, =0 {am} =1 {pm}}).',
    ko: '타임라인 게시글에 좋아요를 누르면 1LP가 적립됩니다.\n(하루 최대 5LP, 매일 {isPM, plural, =0 {오전} =1 {오후}} {hours}:{minutes} 초기화)',
  },
  'AppTour.AppTourData.TimelineWrite.title': {
    en: 'Write a Post on the Timeline',
    ko: '타임라인에 게시글 작성하기',
  },
  'AppTour.AppTourData.TimelineWrite.desc': {
    en: 'Make a timeline post for 5LP (one eligible post per day, daily reset at {hours}:{minutes}{isPM, plural, =0 {am} =1 {pm}}).',
    ko: '타임라인 게시글을 작성하면 5LP가 적립됩니다.\n(하루 최대 5LP, 매일 {isPM, plural, =0 {오전} =1 {오후}} {hours}:{minutes} 초기화)',
  },
  'AppTour.hook.ApiRegisterClose.title': { en: 'Exit the guide', ko: '가이드 종료' },
  'AppTour.hook.ApiRegisterClose.message': {
    en: 'Are you sure you want to exit the Exchange Registration Guide?',
    ko: '거래소 연결 가이드를 종료하시겠습니까?',
  },
  'AppTour.hook.ApiRegisterClose.confirm': { en: 'Close', ko: '종료' },
  'AppTour.AppTourMenuButtons.next': { en: 'Next', ko: '다음' },
  'AppTour.AppTourMenuButtons.prev': { en: 'Previous', ko: '이전' },
  'AppTour.AppTourMenuButtons.confirm': { en: 'Finish', ko: '완료' },
})
