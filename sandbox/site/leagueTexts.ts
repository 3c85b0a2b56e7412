/**
 * Provides the wording for a trading league in English and Korean: its registration state, its key
 * facts, how prizes are shared, how to join and the rules. Both branches have the same keys and
 * signatures, so a caller can choose one by language and then use it alike. `places` has four
 * labels for ten prize winners, as the last covers 4th to 10th, seven people with one amount each.
 * `ruleList` and `payment` are both Markdown list items. `ruleList` doesn't end in a line break,
 * so whoever joins them into one list has to put one between them.
 */
export const leagueTexts = {
  en: {
    hasEnded: 'This league has ended.',
    isClosed: 'Registration is closed.',
    join: 'Registration is open.',
    // Expects a day that is already formatted for English and reads well after “until”:
    // `joinUntil('May 5')` gives “Registration is open until May 5.” For a league without such a
    // day, `join` says the same without a date, so an empty string shouldn't be passed here.
    joinUntil: (day: string) => `Registration is open until ${day}.`,
    // “It” refers to the league, so this sentence needs another before it that makes the subject
    // clear. The day has to fit after “on”: `startsOn('May 5')` gives “It starts on May 5.”
    startsOn: (day: string) => `It starts on ${day}.`,
    period: 'Period',
    prize: 'Prize pool',
    participants: 'Participants',
    exchange: 'Exchange',
    anyExchange: 'Any',
    minBalance: 'Minimum balance',
    none: 'None',
    shares: 'How the prize pool is shared',
    places: ['1st place', '2nd place', '3rd place', '4th to 10th place, each'],
    standing: 'Who leads',
    result: 'Final result',
    howToJoin: 'How to take part',
    // The default steps in only when the argument is left out or `undefined`, and it brings its
    // own article: `steps()` begins “Connect an exchange in the app”, `steps('Binance')` begins
    // “Connect Binance in the app”. An empty string doesn't trigger it and would leave a gap. The
    // result is a numbered Markdown list, so the line breaks between the steps matter.
    steps: (
      exchange = 'an exchange',
    ) => `1. Connect ${exchange} in the app, under **Account > Exchanges**.
2. Open **Leaderboard > League**, choose this league and tap **Join now**.
3. Trade on your own exchange account, as always.`,
    rules: 'Rules',
    ruleList: `- The profit rate since the start decides. Deposits and withdrawals don't count.
- If you disconnect the key that you take part with, you lose your place.
- Each person takes part once. Whoever uses several Quillorn accounts is left out.`,
    payment: `- Prizes are paid to your Quillorn wallet within three days after the league ends.`,
  },
  ko: {
    hasEnded: '종료된 리그입니다.',
    isClosed: '참가 신청이 마감되었습니다.',
    join: '참가 신청을 받고 있습니다.',
    // The particle 까지 is attached to the day without a space, so the day must come without one at
    // its end: `joinUntil('5월 5일')` gives “5월 5일까지 참가할 수 있습니다.”
    joinUntil: (day: string) => `${day}까지 참가할 수 있습니다.`,
    // The particle 에 also joins the day directly and has one form after any ending, so differently
    // written dates fit: `startsOn('5월 5일')` gives “5월 5일에 시작합니다.”
    startsOn: (day: string) => `${day}에 시작합니다.`,
    period: '기간',
    prize: '총상금',
    participants: '참가자',
    exchange: '거래소',
    anyExchange: '전체',
    minBalance: '최소 자산',
    none: '없음',
    shares: '순위별 상금',
    places: ['1위', '2위', '3위', '4~10위 (1인당)'],
    standing: '현재 순위',
    result: '최종 순위',
    howToJoin: '참가 방법',
    // Works like the English `steps`, with a default for leagues that aren't tied to one exchange.
    // The object particle follows 계정 and not the inserted name, so names in Latin or Korean
    // letters both fit: `steps('Binance')` has “Binance 계정을 연결합니다”, and `steps()` has “거래소 계정을
    // 연결합니다”.
    steps: (exchange = '거래소') => `1. 앱의 **내 계정 > 거래소**에서 ${exchange} 계정을 연결합니다.
2. **리더보드 > 리그**에서 이 리그를 선택하고 **참가하기**를 누릅니다.
3. 평소처럼 내 거래소 계정에서 거래합니다.`,
    rules: '리그 규칙',
    ruleList: `- 리그 시작 이후의 수익률로 순위가 정해집니다. 입금과 출금은 수익률에 반영되지 않습니다.
- 참가 중인 API 키의 연결을 해제하면 리그에서 제외됩니다.
- 한 사람이 한 번만 참가할 수 있습니다. 여러 계정으로 참가하면 리그에서 제외됩니다.`,
    payment: `- 상금은 리그가 끝난 후 3일 이내에 퀼론 지갑으로 지급됩니다.`,
  },
}
