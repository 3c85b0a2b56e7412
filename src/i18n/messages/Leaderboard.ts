import { defineMessages } from '../defineMessages'

export const Leaderboard = defineMessages({
  'Leaderboard.MainLeaderboard.title': { en: 'Leaderboard', ko: '리더보드' },
  'Leaderboard.MainLeaderboard.header.title.main': { en: 'Main', ko: '전체' },
  'Leaderboard.MainLeaderboard.header.title.copyleaders': { en: 'Copy Leaders', ko: '카피 리더' },
  'Leaderboard.MainLeaderboard.header.title.league': { en: 'League', ko: '리그' },
  'Leaderboard.tab.my': { en: 'Mine+', ko: '마이보드' },
  'Leaderboard.tab.hot': { en: 'HOT 🔥', ko: 'HOT 🔥' },
  'Leaderboard.tab.copy': { en: 'Copy', ko: '카피' },
  'Leaderboard.tab.league': { en: 'League', ko: '리그' },
  'Leaderboard.tab.all': { en: 'All', ko: '전체' },
  'Leaderboard.title.home': { en: 'Leaderboard', ko: '리더보드' },
  'Leaderboard.title.my': { en: 'Mine+', ko: '마이보드' },
  'Leaderboard.title.hot': { en: 'HOT 🔥', ko: 'HOT 🔥' },
  'Leaderboard.title.copy': { en: 'Copy Leaders', ko: '카피 리더' },
  'Leaderboard.title.league': { en: 'League', ko: '리그' },
  'Leaderboard.title.all': { en: 'Main Leaderboard', ko: '전체 리더보드' },
  'Leaderboard.edit.modal.title': { en: 'Edit Menu Order', ko: '메뉴 순서 편집' },
  'Leaderboard.edit.modal.save': { en: 'Save', ko: '저장' },
  'Leaderboard.edit.modal.toast': {
    en: 'Your changes have been saved.',
    ko: '변경 사항을 저장했습니다.',
  },
  'Leaderboard.more': { en: 'More', ko: '더 보기' },
  'Leaderboard.league.back': { en: 'Back', ko: '이전' },
  'Leaderboard.league.next': { en: 'Next', ko: '다음' },
  'Leaderboard.league.allLeague': { en: 'All Leagues', ko: '전체 리그' },
  'Leaderboard.league.modal.acting': { en: 'New & Noteworthy', ko: '주요 리그' },
  'Leaderboard.league.modal.previous': { en: 'Previous Leagues', ko: '지난 리그' },
  'Leaderboard.user.item.top': { en: 'TOP', ko: '상위' },
  'Leaderboard.all.empty': {
    en: 'No traders are ranked here yet.',
    ko: '아직 순위에 오른 트레이더가 없습니다.',
  },
  'Leaderboard.league.none': {
    en: 'No League is featured right now.',
    ko: '지금 진행 중인 추천 리그가 없습니다.',
  },
  'Leaderboard.my.empty.start': {
    en: 'Your leaderboard is empty. Tap the ',
    ko: '데이터가 없습니다. 리더보드에서 ',
  },
  'Leaderboard.my.empty.end': {
    en: ' icon to add a new leaderboard to Mine',
    ko: ' 버튼을 눌러 트레이더를 추가해보세요.',
  },
  'Leaderboard.my.need.login': {
    en: 'Sign in and create your own Leaderboard',
    ko: '로그인하고 나만의 리더보드를 만들어 보세요.',
  },
  'Leaderboard.my.need.nav.login': { en: 'Sign in', ko: '로그인' },
  'Leaderboard.my.scroll.all': { en: 'Go to Main Leaderboard', ko: '전체 리더보드 보기' },
  'Leaderboard.toast.follow.title': {
    en: 'Subscribed to <tag bold=true>{name}</tag> and added to My Leaderboard.',
    ko: '<tag bold=true>{name}</tag> 님을 구독하고 마이보드에 추가했습니다.',
  },
  'Leaderboard.toast.follow.button': { en: 'My Leaderboard', ko: '마이보드' },
  'Leaderboard.toast.unfollow.title': {
    en: 'Unfollowed and removed from My Leaderboard.',
    ko: '구독을 해제하고 마이보드에서 삭제했습니다.',
  },
  'Leaderboard.rank.info.modal.title': {
    en: 'Why Can’t I See My Ranking?',
    ko: '내 순위가 보이지 않나요?',
  },
  'Leaderboard.rank.info.modal.body.one': {
    en: 'The main leaderboard is visible only when your total assets exceed $1,000.',
    ko: '총 자산이 $1,000를 넘어야 전체 순위에 표시됩니다.',
  },
  'Leaderboard.rank.info.modal.body.two': {
    en: 'Only users with a starting balance over $1,000 can appear in the Top 10. (Starting balance = Initial Balance + Deposits)',
    ko: '시작 자산(초기자본 + 입금액)이 $1,000를 넘는 트레이더만 TOP 10에 오를 수 있습니다.',
  },
  'Leaderboard.rank.info.modal.body.three': {
    en: "The asset leaderboard includes only users who have made their portfolios open, and it's available on Android and the website.",
    ko: '자산 순위에는 포트폴리오를 공개한 트레이더만 표시되며, Android 앱과 웹사이트에서 볼 수 있습니다.',
  },
  'Leaderboard.rank.info.modal.body.four': {
    en: 'If your API key lacks sufficient permissions or IP settings are missing, your ranking may not appear.',
    ko: 'API 키 권한이 부족하거나 IP 주소가 등록되지 않았다면 순위가 표시되지 않을 수 있습니다.',
  },
  'Leaderboard.rank.info.modal.body.five': {
    en: 'Mine+ displays up to the 100 most recently followed users.',
    ko: '마이보드에는 최근 구독한 100명까지 표시됩니다.',
  },
  'Leaderboard.rank.info.modal.body.detail': { en: 'Details', ko: '자세히 보기' },
  'Leaderboard.LeagueItem.UserCardItem.badge.new': { en: 'NEW', ko: 'NEW' },
  'Leaderboard.LeagueItem.LeagueFilter.LeagueBannerItem.copytrading.title': {
    en: 'Ready to start Copy Trading?',
    ko: '카피 트레이딩을 시작해 볼까요?',
  },
  'Leaderboard.LeagueItem.LeagueFilter.LeagueBannerItem.copytrading.subtitle': {
    en: 'Choose a Copy Leader and copy their trades.',
    ko: '카피 리더를 골라 거래를 그대로 따라 해 보세요.',
  },
  'Leaderboard.Leaderboard.allExchange': { en: 'All Exchanges', ko: '전체 거래소' },
})
