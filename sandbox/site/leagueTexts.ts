export const leagueTexts = {
  en: {
    hasEnded: 'This league has ended.',
    isClosed: 'Registration is closed.',
    join: 'Registration is open in the app, under Leaderboard > League.',
    joinUntil: (day: string) =>
      `Registration is open until ${day}, in the app under Leaderboard > League.`,
    startsOn: (day: string) => `It starts on ${day}.`,
    period: 'Period',
    prize: 'Prize pool',
    participants: 'Participants',
    exchange: 'Exchange',
    anyExchange: 'Any',
    minBalance: 'Minimum balance',
    none: 'None',
    standing: 'Who leads',
    result: 'Final result',
    rules: 'Rules',
    ruleList: `- The profit rate since the start decides. Deposits and withdrawals don't count.
- You trade on your own exchange account, as always.
- If you disconnect the key that you take part with, you lose your place.`,
  },
  ko: {
    hasEnded: '종료된 리그입니다.',
    isClosed: '참가 신청이 마감되었습니다.',
    join: '앱의 리더보드 > 리그에서 참가 신청을 받고 있습니다.',
    joinUntil: (day: string) => `${day}까지 앱의 리더보드 > 리그에서 참가 신청을 받습니다.`,
    startsOn: (day: string) => `${day}에 시작합니다.`,
    period: '기간',
    prize: '총상금',
    participants: '참가자',
    exchange: '거래소',
    anyExchange: '전체',
    minBalance: '최소 자산',
    none: '없음',
    standing: '현재 순위',
    result: '최종 순위',
    rules: '리그 규칙',
    ruleList: `- 리그 시작 이후의 수익률로 순위가 정해집니다. 입금과 출금은 수익률에 반영되지 않습니다.
- 평소처럼 내 거래소 계정에서 거래하면 됩니다.
- 참가 중인 API 키의 연결을 해제하면 리그에서 제외됩니다.`,
  },
}
