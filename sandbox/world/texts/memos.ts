import type { MessageTexts } from '../../../src/i18n/defineMessages'

// The translator knows what stands here, and nothing else.

/** What PolarTrader and HarbourLeader say of themselves. */
export const polarMemo: MessageTexts = {
  en: 'Swing trades, tight stops. I post my mistakes too.',
  ko: '스윙 위주, 손절은 짧게. 실수한 매매도 공유합니다.',
}
export const harbourMemo: MessageTexts = {
  en: 'Futures on BTC and ETH. Copy me with patience.',
  ko: '비트코인, 이더리움 선물 매매합니다. 길게 보고 카피해 주세요.',
}

/** What other traders say of themselves. */
export const usualMemos: MessageTexts[] = [
  {
    en: 'Trend follower. Not financial advice.',
    ko: '추세 추종 매매합니다. 투자 권유 아닙니다.',
  },
  {
    en: 'Spot only. Sleeping well since 2021.',
    ko: '현물만 합니다. 2021년부터 두 다리 뻗고 잡니다.',
  },
  { en: 'Breakouts, tight stops, small size.', ko: '돌파 매매, 짧은 손절, 작은 비중.' },
  { en: 'Learning every day. Feedback welcome!', ko: '매일 배우는 중입니다. 조언 환영합니다!' },
  { en: 'BTC first, everything else second.', ko: '비트코인이 먼저, 나머지는 그다음.' },
]

/** These are written in Korean everywhere: the English is what a translator makes of them. */
export const koreanMemos: MessageTexts[] = [
  { en: 'Mostly long-term investments.', ko: '장기 투자 위주로 합니다.' },
  { en: 'Short futures trades, strict stops.', ko: '선물 단타, 손절은 칼같이.' },
]

/** What leaders tell those who think of copying; the first is Korean everywhere too. */
export const koreanLeaderMemo: MessageTexts = {
  en: 'Mostly Bitcoin and Ethereum futures. I always keep my stops.',
  ko: '비트코인과 이더리움 선물 위주로 매매합니다. 손절은 반드시 지킵니다.',
}
export const futuresMemo: MessageTexts = {
  en: 'Futures on the big coins. I risk 1% a trade and sit out when I see nothing.',
  ko: '메이저 코인 선물 위주로 매매합니다. 한 번에 자산의 1%까지만 감수하고, 자리가 없으면 쉽니다.',
}
export const swingMemo: MessageTexts = {
  en: 'Swing trades over days, not minutes. Please copy with money that you can leave alone.',
  ko: '단타가 아닌 며칠 단위 스윙 매매입니다. 여유 자금으로 카피해 주세요.',
}
