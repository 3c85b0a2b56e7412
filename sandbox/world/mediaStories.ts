import type { LanguageCode } from '../../src/i18n/languages'

type Text = Record<LanguageCode, string>

/** What newspapers, podcasts and channels have told about trading and the service, the newest first. */
export const mediaStories: { by: Text; title: Text; content: Text }[] = [
  {
    by: { en: 'The Ledger', ko: '코인경제' },
    title: {
      en: 'Copy trading grows up: drawdown first, profit second',
      ko: '달라진 카피 트레이딩…수익률보다 낙폭 먼저 본다',
    },
    content: {
      en: 'Two years ago, most copiers picked the leader with the highest profit. Today, half of them sort by risk, says Quillorn, and stay with a leader for twice as long.\n\nThe reason is simple arithmetic: whoever loses half needs to double the rest to get back to where they were. Copiers who had picked by profit alone were the first to leave after a bad week, often close to the lowest point.\n\n> A calm leader is harder to find than a lucky one.\n\nOur advice: look at the deepest drawdown of the last half year, and ask yourself whether you could have sat through it.',
      ko: '2년 전만 해도 카피어 대부분은 수익률이 가장 높은 리더를 골랐다. 퀼론에 따르면 지금은 절반이 위험도부터 확인하고, 한 리더를 카피하는 기간도 두 배로 늘었다.\n\n이유는 간단한 계산에 있다. 절반을 잃으면 남은 돈을 두 배로 불려야 본전이다. 수익률만 보고 고른 카피어는 손실이 난 주에 가장 먼저 떠났고, 그때가 저점 부근인 경우도 많았다.\n\n> 운 좋은 리더보다 꾸준한 리더를 찾기가 더 어렵다.\n\n리더를 고를 때는 최근 반년의 최대 낙폭을 확인하고, 자신이 그 기간을 버틸 수 있었을지 따져 봐야 한다.',
    },
  },
  {
    by: { en: 'Morning Markets', ko: '모닝마켓' },
    title: {
      en: 'Interview: “I publish my losses, too”',
      ko: '[인터뷰] “손실도 숨기지 않고 공개한다”',
    },
    content: {
      en: 'HarbourLeader has been copied for 300 days. We talked about stops, sleep and the one trade he would take back.\n\n**What do copiers ask most?**\nWhy I’m not trading. My answer is always the same: because I don’t see a setup.\n\n**And the trade you would take back?**\nA short that I doubled because I was annoyed. It cost me 6% in one evening. Since then, I write down my reason before I open anything, and nobody has ever written “annoyed”.\n\n**Why publish your losses?**\nBecause copiers see them anyway. If I explain them first, people stay.',
      ko: '300일째 카피 리더로 활동 중인 HarbourLeader를 만나 손절 원칙과 되돌리고 싶은 매매에 대해 들었다.\n\n**카피어들이 가장 많이 묻는 질문은?**\n“왜 매매를 쉬느냐는 것이다. 답은 늘 같다. 자리가 나오지 않았기 때문이다.”\n\n**되돌리고 싶은 매매는?**\n“홧김에 두 배로 늘린 숏이다. 하룻저녁에 6%를 잃었다. 그 뒤로는 진입하기 전에 이유를 적는다. ‘홧김에’라고 적고 들어갈 수는 없지 않나.”\n\n**손실을 공개하는 이유는?**\n“어차피 카피어에게는 다 보인다. 먼저 설명하면 믿고 남아 준다.”',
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
      en: 'A psychologist and two league winners on rankings, envy, and why the last day is the most dangerous one.\n\n- **04:10** Why tenth place hurts more than hundredth\n- **15:30** The last day: risking two weeks for one rank\n- **28:45** What the winners did when they were behind\n\n42 minutes.',
      ko: '심리학자와 리그 우승자 두 명이 순위 경쟁과 조급함, 그리고 마지막 날이 가장 위험한 이유를 이야기합니다.\n\n- **04:10** 100위보다 11위가 더 아쉬운 이유\n- **15:30** 마지막 날, 한 계단을 위해 2주를 거는 심리\n- **28:45** 뒤처졌을 때 우승자들이 한 일\n\n재생 시간 42분.',
    },
  },
  {
    by: { en: 'The Ledger', ko: '코인경제' },
    title: {
      en: 'Korean traders look beyond the won markets',
      ko: '원화 마켓 밖으로 눈 돌리는 국내 트레이더들',
    },
    content: {
      en: 'More and more of them hold accounts at three exchanges or more: one in Korea for deposits in won, the others abroad for futures and for coins that aren’t listed at home.\n\nKeeping track has become a task of its own. In our survey of 800 traders, every third one had forgotten a balance somewhere, on average worth $240. Portfolio apps that read all accounts together are gaining users as a result.\n\nExperts recommend keys that can only read, and closing accounts that are no longer used.',
      ko: '거래소 세 곳 이상을 함께 이용하는 국내 투자자가 늘고 있다. 원화 입금은 국내 거래소에서 하고, 선물이나 국내에 상장되지 않은 코인은 해외 거래소에서 거래하는 식이다.\n\n자산이 흩어지면서 관리도 일이 됐다. 본지가 트레이더 800명에게 물은 결과 3명 중 1명은 잊고 있던 잔액이 있었고, 금액은 평균 35만 원이었다. 여러 거래소를 한눈에 보여 주는 포트폴리오 앱의 이용자가 느는 이유다.\n\n전문가들은 조회 권한만 있는 API 키를 쓰고, 이용하지 않는 계정은 정리하라고 조언한다.',
    },
  },
  {
    by: { en: 'Morning Markets', ko: '모닝마켓' },
    title: {
      en: 'Watch: how to read an equity curve in three minutes',
      ko: '[영상] 3분 만에 배우는 수익률 그래프 읽는 법',
    },
    content: {
      en: 'Start with the deepest drawdown, then look at how long it lasted. The peak says less than you think.\n\n1. **Depth:** how much was lost from the highest point?\n2. **Time:** how many weeks until the next high?\n3. **Steps:** did the profit come evenly, or from a single lucky day?\n\nThe video compares two traders who both made 40%. After three minutes, you will only want to copy one of them.',
      ko: '가장 깊은 하락 구간과 회복에 걸린 시간부터 확인하세요. 최고점은 생각보다 많은 것을 말해 주지 않습니다.\n\n1. **깊이:** 고점에서 얼마나 잃었나?\n2. **시간:** 다시 고점을 넘기까지 몇 주가 걸렸나?\n3. **과정:** 꾸준히 벌었나, 운 좋은 하루 덕분인가?\n\n똑같이 40%를 번 트레이더 두 명의 그래프를 비교합니다. 3분 뒤에는 누구를 카피할지 분명해집니다.',
    },
  },
  {
    by: { en: 'Chain Weekly', ko: '체인위클리' },
    title: {
      en: 'Quillorn Grand Prix: a look behind the scenes',
      ko: '퀼론 그랑프리, 그 뒷이야기',
    },
    content: {
      en: 'A thousand traders, one ranking, and a team that checks every deposit by hand before the prizes are paid out.\n\nMost questions arrive in the last hour, when ranks change every few seconds. What the team looks for afterwards are deposits that were booked late, and accounts that traded against each other. In the last season, that moved two of the first twenty places.\n\nOnly then does the money go out, usually on the third day.',
      ko: '트레이더 1,000명이 하나의 순위표에서 겨루는 퀼론 그랑프리. 운영팀은 상금을 지급하기 전에 모든 입금 내역을 직접 확인한다.\n\n문의는 몇 초마다 순위가 바뀌는 마지막 한 시간에 몰린다. 리그가 끝나면 운영팀은 늦게 반영된 입금은 없는지, 서로 짜고 거래한 계정은 없는지 살펴본다. 지난 시즌에는 이 과정에서 상위 20명 중 두 명의 순위가 바뀌었다.\n\n상금은 모든 확인이 끝난 뒤, 보통 사흘째 되는 날 지급된다.',
    },
  },
  {
    by: { en: 'Night Desk', ko: '나이트데스크' },
    title: {
      en: 'The quiet end of 100x leverage',
      ko: '100배 레버리지가 조용히 사라지고 있다',
    },
    content: {
      en: 'Exchanges are lowering their limits, and hardly anyone is complaining. Among last year’s top hundred traders, the median was 3x.\n\nAt 100x, a move of less than 1% is enough to lose the whole stake, and bitcoin makes such a move on most days. Fees add to it, because they are charged on the full position: opening and closing one can cost a tenth of the stake.\n\nWhat remains is a small group that uses high leverage for minutes at a time. For everyone else, the number has become what it always was: advertising.',
      ko: '거래소들이 레버리지 한도를 낮추고 있지만 불만은 거의 들리지 않는다. 지난해 상위 트레이더 100명의 레버리지 중앙값은 3배였다.\n\n100배에서는 가격이 1%만 반대로 움직여도 증거금을 모두 잃는다. 비트코인은 거의 매일 그만큼 움직인다. 수수료도 전체 포지션을 기준으로 부과돼 한 번 열고 닫는 데 증거금의 10분의 1이 나갈 수 있다.\n\n이제 고배율은 몇 분 단위로 매매하는 소수만 쓴다. 나머지에게 100배는 처음부터 광고 문구에 가까웠다.',
    },
  },
]
