import type { LanguageCode } from '../../src/i18n/languages'

type Text = Record<LanguageCode, string>

/** What newspapers, podcasts and channels have told about trading and the service, the newest first. */
export const mediaStories: { by: Text; title: Text; content: Text }[] = [
  {
    by: { en: 'The Ledger', ko: '코인경제' },
    title: {
      en: 'Copy trading grows up: drawdown first, profit second',
      ko: '카피 트레이딩의 변화, 수익률보다 낙폭을 먼저 본다',
    },
    content: {
      en: 'Two years ago, most copiers picked the leader with the highest profit. Today, half of them sort by risk, says Quillorn, and stay with a leader for twice as long.\n\n> A calm leader is harder to find than a lucky one.',
      ko: '2년 전만 해도 대부분의 카피어는 수익률이 가장 높은 리더를 골랐습니다. 퀼론에 따르면 지금은 절반이 위험 등급부터 확인하고, 한 리더를 카피하는 기간도 두 배로 늘었습니다.\n\n> 운 좋은 리더보다 꾸준한 리더를 찾기가 더 어렵습니다.',
    },
  },
  {
    by: { en: 'Morning Markets', ko: '모닝마켓' },
    title: {
      en: 'Interview: “I publish my losses, too”',
      ko: '[인터뷰] “손실도 숨기지 않고 공개합니다”',
    },
    content: {
      en: 'HarbourLeader has been copied for 300 days. We talked about stops, sleep and the one trade he would take back.\n\n**What do copiers ask most?**\nWhy I’m not trading. My answer is always the same: because I don’t see a setup.',
      ko: '300일째 카피 리더로 활동 중인 HarbourLeader 님을 만나 손절 원칙과 되돌리고 싶은 매매에 대해 들었습니다.\n\n**카피어들이 가장 많이 묻는 질문은 무엇인가요?**\n왜 매매를 쉬느냐는 질문입니다. 제 답은 늘 같습니다. 자리가 나오지 않았기 때문입니다.',
    },
  },
  {
    by: { en: 'Chain Weekly', ko: '체인위클리' },
    title: {
      en: 'Five questions to ask before you connect an exchange to any app',
      ko: '거래소 API 키를 연결하기 전에 확인할 다섯 가지',
    },
    content: {
      en: '1. Can the key withdraw? It shouldn’t.\n2. Which IP addresses can use it?\n3. When does it expire?\n4. Who can see your balance?\n5. How do you delete it again?',
      ko: '1. 출금 권한이 꺼져 있는가?\n2. 허용된 IP 주소만 사용할 수 있는가?\n3. 키는 언제 만료되는가?\n4. 내 자산은 누구에게 공개되는가?\n5. 언제든 삭제할 수 있는가?',
    },
  },
  {
    by: { en: 'Night Desk', ko: '나이트데스크' },
    title: {
      en: 'Podcast: what trading leagues do to your head',
      ko: '[팟캐스트] 트레이딩 리그가 투자 심리에 미치는 영향',
    },
    content: {
      en: 'A psychologist and two league winners on rankings, envy, and why the last day is the most dangerous one. 42 minutes.',
      ko: '심리학자와 리그 우승자 두 명이 순위 경쟁과 조급함, 그리고 마지막 날이 가장 위험한 이유를 이야기합니다. 재생 시간 42분.',
    },
  },
  {
    by: { en: 'The Ledger', ko: '코인경제' },
    title: {
      en: 'Korean traders look beyond the won markets',
      ko: '원화 마켓 밖으로 눈 돌리는 국내 트레이더들',
    },
    content: {
      en: 'More and more of them hold accounts at three exchanges or more, and turn to portfolio apps to keep track.',
      ko: '거래소 세 곳 이상을 함께 이용하는 투자자가 늘고 있습니다. 흩어진 자산을 한눈에 보려는 수요에 포트폴리오 앱도 주목받고 있습니다.',
    },
  },
  {
    by: { en: 'Morning Markets', ko: '모닝마켓' },
    title: {
      en: 'Watch: how to read an equity curve in three minutes',
      ko: '[영상] 3분 만에 배우는 수익률 그래프 읽는 법',
    },
    content: {
      en: 'Start with the deepest drawdown, then look at how long it lasted. The peak says less than you think.',
      ko: '가장 깊은 하락 구간과 회복에 걸린 시간부터 확인하세요. 최고점은 생각보다 많은 것을 말해 주지 않습니다.',
    },
  },
  {
    by: { en: 'Chain Weekly', ko: '체인위클리' },
    title: {
      en: 'Quillorn Grand Prix: a look behind the scenes',
      ko: '퀼론 그랑프리, 그 뒷이야기',
    },
    content: {
      en: 'A thousand traders, one ranking, and a team that checks every deposit by hand before the prizes are paid out.',
      ko: '1,000명의 트레이더가 참가한 그랑프리. 상금을 지급하기 전 운영팀은 모든 입출금 내역을 직접 확인합니다.',
    },
  },
  {
    by: { en: 'Night Desk', ko: '나이트데스크' },
    title: {
      en: 'The quiet end of 100x leverage',
      ko: '100배 레버리지가 조용히 사라지고 있다',
    },
    content: {
      en: 'Exchanges are lowering their limits, and hardly anyone is complaining. Among last year’s top hundred traders, the median was 3x.',
      ko: '거래소들이 레버리지 한도를 낮추고 있지만 불만은 크지 않습니다. 지난해 상위 100명의 레버리지 중앙값은 3배였습니다.',
    },
  },
]
