import type { LanguageCode } from '../../src/i18n/languages'

/** What a copier agrees to; whoever read an earlier version has to read them again. */
export const termsVersion = '2026-11'

export const copyTerms: Record<LanguageCode, string> = {
  en: `### 1. What copy trading does

Once you start, Quillorn repeats the trades of the Copy Leader on your own exchange account, in proportion to your balance.

- Your money stays at your exchange at all times.
- A trade may be left out when your share of it is smaller than the exchange's minimum order.
- Prices move, so your result may differ from the Leader's.

### 2. Risks

You can lose some or all of the money on the account. **Past results of a Leader say nothing about future ones.** Stop-loss and take-profit close your positions at market prices, so the result may differ from the percentage you chose.

### 3. What it costs

1. Up to 30% of your profits above the high-water mark are charged as the Copy Trading fee.
2. An invoice is issued every 7 days if there was a profit.
3. While an invoice is unpaid, Copy Trading is stopped.

### 4. Your part

- Don't trade by hand on the account that copies.
- Keep the API key, its permissions and its trusted IP addresses as they are.
- You can stop at any time.
`,
  ko: `### 1. 카피 트레이딩이란

시작하면 퀼론이 카피 리더의 거래를 회원님의 거래소 계정에서 자산 비율에 맞춰 그대로 따라 합니다.

- 자산은 언제나 회원님의 거래소에 있습니다.
- 계산된 수량이 거래소의 최소 주문 금액보다 작으면 거래가 실행되지 않을 수 있습니다.
- 체결 가격이 달라 리더의 수익과 차이가 날 수 있습니다.

### 2. 위험 고지

계정에 있는 자산의 일부 또는 전부를 잃을 수 있습니다. **리더의 과거 수익은 미래의 수익을 보장하지 않습니다.** 손절과 익절은 시장가로 체결되므로 실제 손익률이 설정한 비율과 다를 수 있습니다.

### 3. 이용 요금

1. 최고 수익 기준을 넘는 수익의 최대 30%가 카피 트레이딩 수수료로 청구됩니다.
2. 수익이 발생하면 7일마다 청구서가 발행됩니다.
3. 미납된 청구서가 있으면 카피 트레이딩이 중지됩니다.

### 4. 유의 사항

- 카피 중인 계정에서 직접 거래하지 마세요.
- API 키와 권한, 등록된 IP 주소를 그대로 유지해 주세요.
- 언제든지 중지할 수 있습니다.
`,
}
