import type { MiddlewareHandler } from 'hono'
import { bodyOf, languageOf, rewrite, type SandboxEnv } from './answers'
import { part } from './world/world'

/** The English words of the sample data, as Koreans would find them. */
export const koreanTexts: Record<string, string | undefined> = {
  'Trend follower. Not financial advice.': '추세 추종 매매합니다. 투자 권유 아닙니다.',
  'Spot only. Sleeping well since 2021.': '현물만 합니다. 2021년부터 두 다리 뻗고 잡니다.',
  'Breakouts, tight stops, small size.': '돌파 매매, 짧은 손절, 작은 비중.',
  'Learning every day. Feedback welcome!': '매일 배우는 중입니다. 조언 환영합니다!',
  'BTC first, everything else second.': '비트코인이 먼저, 나머지는 그다음.',
  'Swing trades, tight stops. I post my mistakes too.':
    '스윙 위주, 손절은 짧게. 실수한 매매도 공유합니다.',
  'Futures on BTC and ETH. Copy me with patience.':
    '비트코인, 이더리움 선물 매매합니다. 길게 보고 카피해 주세요.',
  'Futures on the big coins. I risk 1% a trade and sit out when I see nothing.':
    '메이저 코인 선물 위주로 매매합니다. 한 번에 자산의 1%까지만 감수하고, 자리가 없으면 쉽니다.',
  'Swing trades over days, not minutes. Please copy with money that you can leave alone.':
    '단타가 아닌 며칠 단위 스윙 매매입니다. 여유 자금으로 카피해 주세요.',
  // These are written in Korean everywhere: the English is what a translator makes of them.
  'Mostly Bitcoin and Ethereum futures. I always keep my stops.':
    '비트코인과 이더리움 선물 위주로 매매합니다. 손절은 반드시 지킵니다.',
  'Mostly long-term investments.': '장기 투자 위주로 합니다.',
  'Short futures trades, strict stops.': '선물 단타, 손절은 칼같이.',
  'Mistakes of the month': '이번 달 실수 정리',
  'Three trades without a plan, all three red.':
    '계획 없이 들어간 매매 세 번, 세 번 다 손실이네요.',
  'At least you counted them. Most people only remember the green ones.':
    '그래도 세어 보셨네요. 다들 번 것만 기억하던데 ㅋㅋ',
  Main: '메인',
  'Long term': '장기 투자',
  Futures: '선물',
  Spot: '현물',
  'US Dollar': '미국 달러',
  Bitcoin: '비트코인',
  Ethereum: '이더리움',
  'South Korean Won': '대한민국 원',
  Euro: '유로',
  'Japanese Yen': '일본 엔',
  'Chinese Yuan': '중국 위안',
  'Hanbat Bank': '한밭은행',
  'Quillorn Social Trading Services Korea Limited (Client Funds)':
    '퀼론소셜트레이딩서비스코리아 주식회사 (고객 예치금)',
}

/** What users have written, in whatever language: it stays as it is, also where a sample text says the same. */
const usersWords = part('words of users', () => new Set<unknown>())

export const koreanSamples: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  const written = usersWords(c.var.world)
  if (c.req.method !== 'GET') for (const value of Object.values(await bodyOf(c))) written.add(value)
  await next()
  if (languageOf(c) !== 'ko') return
  await rewrite(c, (_field, value) =>
    typeof value === 'string' && !written.has(value) ? (koreanTexts[value] ?? value) : value,
  )
}
