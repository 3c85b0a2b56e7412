/*
 * Supplies the content of a help centre as data: a list of topics, a list of articles, and a
 * closing text about contacting the support. An article belongs to the topic whose `id` equals its
 * `topic`, and a topic may point to a following one through `next`, as `api-keys` does to
 * `pro-ips`. These links are plain strings, so the compiler doesn't notice a renamed or misspelt
 * id. Ids are unique only within their own list: `leagues` is both a topic and an article. The
 * longer texts are Markdown, and `{copying}` has no dollar sign, so it stays in the string
 * literally until a reader of the data replaces it.
 */
import type { LanguageCode } from '../../src/i18n/languages'

/**
 * Makes both translations compulsory: an entry with only `en` doesn't compile, and a code added to
 * `LanguageCode` is reported at each title, description and text that lacks it. Only the presence
 * of a string is checked, not whether the two versions say the same, so a changed figure such as
 * the 7 days between invoices has to be edited in both. In the template literals, an amount like
 * $500 needs no escaping, because only a dollar sign directly before an opening brace starts a
 * substitution.
 */
type Text = Record<LanguageCode, string>

/** What the help centre is divided into; the app opens some of these by their ids. */
export const topics: { id: string; title: Text; about: Text; next?: string }[] = [
  {
    id: 'api-keys',
    title: { en: 'Connecting an exchange', ko: '거래소 연결' },
    about: { en: 'API keys, permissions, guides', ko: 'API 키, 권한, 거래소별 가이드' },
    next: 'pro-ips',
  },
  {
    id: 'pro-ips',
    title: { en: 'PRO IPs', ko: 'PRO IP' },
    about: { en: 'Fixed addresses for your keys', ko: 'API 키에 등록하는 고정 IP 주소' },
  },
  {
    id: 'copy-trading',
    title: { en: 'Copy Trading', ko: '카피 트레이딩' },
    about: { en: 'Settings, fees, invoices', ko: '설정, 수수료, 청구서' },
    next: 'copy-leading',
  },
  {
    id: 'copy-leading',
    title: { en: 'Copy Leading', ko: '카피 리더' },
    about: { en: 'Let others copy your trades', ko: '내 거래를 공유하고 수익 받기' },
  },
  {
    id: 'leagues',
    title: { en: 'Leagues and rankings', ko: '리그와 순위' },
    about: { en: 'Taking part, ranks, LP', ko: '참가 방법, 순위, LP' },
  },
  {
    id: 'account',
    title: { en: 'Account and privacy', ko: '계정과 개인정보' },
    about: { en: 'Who sees what, leaving', ko: '공개 범위, 회원 탈퇴' },
  },
]

/** `{copying}` stands for the exchanges at which trades can be copied. */
export const articles: { id: string; topic: string; title: Text; text: Text }[] = [
  {
    id: 'connect-safely',
    topic: 'api-keys',
    title: { en: 'Is it safe to connect my exchange?', ko: '거래소를 연결해도 안전한가요?' },
    text: {
      en: `Yes, if the key can't withdraw. An API key lets Quillorn see your account at the exchange. Your money stays there, and you decide what the key may do.

- **Reading** is enough for your portfolio, rankings and leagues.
- **Trading** is needed for Copy Trading only.
- **Withdrawals** are never needed. Leave that permission off.

Also enter the IP addresses that the app shows you. Then the exchange takes the key from Quillorn alone.

You can remove a key at any time: in the app under **Account > Exchanges**, and at your exchange.`,
      ko: `출금 권한이 없는 API 키라면 안심하고 연결할 수 있습니다. API 키는 퀼론이 거래소 계정을 조회할 때 사용합니다. 자산은 거래소에 그대로 있고, API 키의 권한은 직접 정합니다.

- **읽기 권한**: 포트폴리오, 순위, 리그에 필요합니다.
- **거래 권한**: 카피 트레이딩을 할 때만 필요합니다.
- **출금 권한**: 필요하지 않습니다. 반드시 꺼 두세요.

앱에 표시된 IP 주소도 함께 등록해 주세요. 그러면 퀼론에서만 이 API 키를 사용할 수 있습니다.

API 키는 언제든지 앱의 **내 계정 > 거래소**와 거래소에서 삭제할 수 있습니다.`,
    },
  },
  {
    id: 'key-problems',
    topic: 'api-keys',
    title: { en: 'Why does my API key show an error?', ko: 'API 키에 오류가 표시됩니다' },
    text: {
      en: `Most of the time the key has expired, was deleted at the exchange, or lacks a permission.

1. Open **Account > Exchanges** and tap **Details** on the key.
2. Check at your exchange that the key still exists and may read your account.
3. Tap **Refresh**. If the key is gone, make a new one and choose **Update API**: your results so far stay.

A key that copies or leads should stay as it is. If it fails, Copy Trading stops, and you have to close open positions yourself.`,
      ko: `대부분 API 키가 만료되었거나, 거래소에서 삭제되었거나, 필요한 권한이 없을 때 표시됩니다.

1. **내 계정 > 거래소**에서 해당 API 키의 **관리**를 누릅니다.
2. 거래소에서 API 키가 남아 있는지, 읽기 권한이 있는지 확인합니다.
3. **새로고침**을 누릅니다. API 키가 삭제되었다면 새로 발급받아 **API 키 업데이트**를 눌러 주세요. 지금까지의 기록은 유지됩니다.

카피 트레이딩에 사용 중인 API 키는 변경하지 마세요. 오류가 생기면 카피 트레이딩이 중단되며, 보유 중인 포지션은 직접 종료해야 합니다.`,
    },
  },
  {
    id: 'what-are-pro-ips',
    topic: 'pro-ips',
    title: { en: 'What are PRO IPs, and where do I enter them?', ko: 'PRO IP란 무엇인가요?' },
    text: {
      en: `PRO IPs are the fixed IP addresses from which Quillorn connects to your exchange. With them in your key's settings, the exchange refuses the key to anybody else.

1. Open **Account > Exchanges** and choose the key.
2. Copy the PRO IPs.
3. Paste them into the IP address field of the key at your exchange.

The key shows “PRO IPs: Connected” shortly after. Some exchanges delete keys without trusted IP addresses after a while, so it's best done right away.`,
      ko: `PRO IP는 퀼론이 거래소에 접속할 때 사용하는 고정 IP 주소입니다. API 키에 등록해 두면 다른 곳에서는 그 API 키를 사용할 수 없습니다.

1. **내 계정 > 거래소**에서 API 키를 선택합니다.
2. PRO IP를 복사합니다.
3. 거래소 API 관리 페이지의 IP 주소 항목에 붙여넣습니다.

잠시 후 “PRO IP: 연결됨”으로 표시됩니다. IP 주소가 없는 API 키를 일정 기간 후 삭제하는 거래소도 있으니 바로 등록해 주세요.`,
    },
  },
  {
    id: 'what-is-copy-trading',
    topic: 'copy-trading',
    title: { en: 'What is Copy Trading?', ko: '카피 트레이딩이란 무엇인가요?' },
    text: {
      en: `You choose a Copy Leader, and Quillorn repeats their trades on your own exchange account, in proportion to your balance. If the Leader puts 10% of their balance into a trade, about 10% of yours goes into the same one.

Your money stays at your exchange. Your result can differ from the Leader's, because prices move between two orders and very small orders are left out.

**You share the losses too.** Past results say nothing about future ones. Only copy with money that you can do without.`,
      ko: `카피 리더를 선택하면 퀼론이 리더의 거래를 내 거래소 계정에서 자산 비율에 맞춰 따라 합니다. 리더가 자산의 10%로 거래하면 내 계정에서도 자산의 약 10%로 같은 거래를 합니다.

자산은 거래소에 그대로 있습니다. 체결 가격이 다르거나 주문 금액이 너무 작아 실행되지 않으면 리더와 수익률이 다를 수 있습니다.

**손실도 함께 발생합니다.** 과거 수익률은 미래의 수익을 보장하지 않습니다. 여유 자금으로만 이용해 주세요.`,
    },
  },
  {
    id: 'start-copy-trading',
    topic: 'copy-trading',
    title: { en: 'How do I start Copy Trading?', ko: '카피 트레이딩은 어떻게 시작하나요?' },
    text: {
      en: `1. Connect an exchange with a key that may trade.
2. Open **Copy Trading** and choose a Leader who trades at the same exchange.
3. Tap **Start Copy Trading** and choose your key. It needs the Leader's minimum balance.
4. Choose Mirror Mode, Stop-Loss and Take-Profit, and read the terms.

Nothing may happen at first: unless Mirror Mode is on, copying begins with the Leader's next trade.

Please don't trade by hand on the account that copies. Use another account or a sub-account for that.`,
      ko: `1. 거래 권한이 있는 API 키로 거래소를 연결합니다.
2. **카피 트레이딩**에서 같은 거래소를 이용하는 리더를 고릅니다.
3. **카피 트레이딩 시작**을 누르고 API 키를 선택합니다. 리더가 정한 최소 자산이 필요합니다.
4. 미러링, 손절, 익절을 설정하고 약관을 확인합니다.

시작한 뒤 바로 변화가 없을 수 있습니다. 미러링을 켜지 않았다면 리더의 다음 거래부터 카피합니다.

카피 중인 계정에서는 직접 거래하지 마세요. 직접 거래하려면 다른 거래소나 서브 계정을 이용해 주세요.`,
    },
  },
  {
    id: 'copy-trading-exchanges',
    topic: 'copy-trading',
    title: {
      en: 'Which exchanges support Copy Trading?',
      ko: '카피 트레이딩을 지원하는 거래소는 어디인가요?',
    },
    text: {
      en: `{copying}.

You and your Leader have to use the same exchange. All other exchanges can be connected for your portfolio, rankings and leagues.`,
      ko: `{copying}에서 이용할 수 있습니다.

리더와 같은 거래소를 사용해야 합니다. 다른 거래소도 연결하면 포트폴리오, 순위, 리그에서 이용할 수 있습니다.`,
    },
  },
  {
    id: 'copy-trading-exchange-rules',
    topic: 'copy-trading',
    title: { en: 'Copy Trading exchange specific rules', ko: '거래소별 카피 트레이딩 유의 사항' },
    text: {
      en: `**Binance:** only USD(S)-M futures are copied. These contracts are settled in dollar coins, so your share of a trade can be worked out exactly. Spot trades and COIN-M futures of the Leader are left out. Keep the money for copying in your USD(S)-M futures wallet.

**Bybit:** Unified Trading Accounts are not supported. Make a standard sub-account and connect that.

At every exchange, an order below its minimum amount is left out. That happens most when your balance is much smaller than the Leader's.`,
      ko: `**Binance:** USD(S)-M 선물만 카피합니다. 달러 기반 코인으로 정산되어 거래 비율을 정확하게 계산할 수 있기 때문입니다. 리더의 현물 거래와 COIN-M 선물은 카피하지 않습니다. 카피에 사용할 자산은 USD(S)-M 선물 지갑에 넣어 주세요.

**Bybit:** 통합 거래 계정(UTA)은 지원하지 않습니다. 일반 서브 계정을 만들어 연결해 주세요.

모든 거래소에서 최소 주문 금액보다 작은 주문은 실행되지 않습니다. 리더보다 자산이 훨씬 적을 때 자주 생깁니다.`,
    },
  },
  {
    id: 'mirror-mode',
    topic: 'copy-trading',
    title: { en: 'What does Mirror Mode do?', ko: '미러링이란 무엇인가요?' },
    text: {
      en: `It decides what happens to the positions that your Leader already holds when you start.

- **Off:** they are not copied. Copying begins with the Leader's next trade.
- **On:** they are opened on your account right away, at today's prices. Your entry prices differ from the Leader's, and so may your profit.

Mirror Mode can't be changed while a copy runs.`,
      ko: `카피를 시작할 때 리더가 이미 보유한 포지션을 어떻게 할지 정하는 설정입니다.

- **OFF:** 보유한 포지션은 카피하지 않고, 리더의 다음 거래부터 카피합니다.
- **ON:** 보유한 포지션을 현재 가격으로 바로 카피합니다. 진입 가격이 리더와 달라 수익률도 다를 수 있습니다.

카피 트레이딩을 시작한 후에는 변경할 수 없습니다.`,
    },
  },
  {
    id: 'stop-loss',
    topic: 'copy-trading',
    title: {
      en: 'How do Stop-Loss and Take-Profit work?',
      ko: '손절과 익절은 어떻게 작동하나요?',
    },
    text: {
      en: `You choose a percentage of 3% or more. When your loss or profit reaches it, Copy Trading stops and all positions of the copy are closed.

They are closed at market prices. In a fast market, a loss can end up larger than the percentage you chose.

You can change both at any time, on the page of the copy under **Copy Trade Settings**.`,
      ko: `3% 이상의 비율을 설정할 수 있습니다. 손실률이나 수익률이 이 비율에 도달하면 카피 트레이딩이 중단되고 모든 포지션이 종료됩니다.

포지션은 시장가로 종료됩니다. 시장이 급변하면 실제 손실이 설정한 비율보다 커질 수 있습니다.

두 설정은 카피 화면의 **카피 트레이딩 설정**에서 언제든지 변경할 수 있습니다.`,
    },
  },
  {
    id: 'fees-and-invoices',
    topic: 'copy-trading',
    title: { en: 'What does Copy Trading cost?', ko: '카피 트레이딩 수수료는 얼마인가요?' },
    text: {
      en: `Up to 30% of your profit, and nothing when you make none. With a profit of $100, the fee is at most $30.

An invoice comes every 7 days if there was a profit, and when you stop. It counts only profit above your previous high, so you never pay twice for the same gain. It is paid from your Quillorn wallet.

If the wallet doesn't cover it, Copy Trading stops and all positions are closed. Once the invoice is paid, you can start again. To avoid that, top up your wallet beforehand.`,
      ko: `수익의 최대 30%이며, 수익이 없으면 수수료도 없습니다. 예를 들어 수익이 $100라면 수수료는 최대 $30입니다.

수익이 나면 7일마다, 그리고 카피를 중단할 때 청구서가 발행됩니다. 이전 최고 수익을 넘은 금액에만 부과되므로 같은 수익에 수수료를 두 번 내지 않습니다. 청구서는 퀼론 지갑에서 납부됩니다.

지갑 잔액이 부족하면 카피 트레이딩이 중단되고 모든 포지션이 종료됩니다. 청구서를 납부하면 다시 시작할 수 있습니다. 지갑을 미리 충전해 두면 중단을 막을 수 있습니다.`,
    },
  },
  {
    id: 'stop-copy-trading',
    topic: 'copy-trading',
    title: { en: 'How do I stop copying?', ko: '카피 트레이딩은 어떻게 중단하나요?' },
    text: {
      en: `Open the copy and tap **Stop Copy Trading**, whenever you want. Then choose what happens to your open positions:

- **Close Position:** they are closed for you.
- **Keep Position:** they stay open, and you close them yourself at your exchange.

If you have made a profit, the last invoice follows.`,
      ko: `카피 화면에서 **카피 트레이딩 중단**을 누르면 언제든지 중단할 수 있습니다. 보유 중인 포지션은 다음 중에서 선택합니다.

- **포지션 종료:** 포지션이 자동으로 종료됩니다.
- **포지션 유지:** 포지션이 유지되며, 거래소에서 직접 종료해야 합니다.

수익이 났다면 마지막 청구서가 발행됩니다.`,
    },
  },
  {
    id: 'become-a-copy-leader',
    topic: 'copy-leading',
    title: { en: 'How do I become a Copy Leader?', ko: '카피 리더로 등록하려면 어떻게 하나요?' },
    text: {
      en: `You need an exchange that supports Copy Trading, connected to Quillorn for at least 7 days, with a balance of $500 or more.

Open **Copy Trading > Copy Leading**, tap **Enroll as a Leader**, choose the key and a name, and set the minimum balance of your Copiers. You can change these settings later.`,
      ko: `카피 트레이딩을 지원하는 거래소를 연결한 지 7일이 지나고, 자산이 $500 이상이어야 합니다.

**카피 트레이딩 > 카피 리더**에서 **카피 리더 등록**을 누르고 API 키와 이름, 카피어의 최소 자산을 정하면 됩니다. 설정은 나중에 변경할 수 있습니다.`,
    },
  },
  {
    id: 'copy-leading-incentives',
    topic: 'copy-leading',
    title: {
      en: 'What incentives are there to Copy Leading?',
      ko: '카피 리더가 되면 어떤 혜택이 있나요?',
    },
    text: {
      en: `You earn up to 15% of the profits that your Copiers make. If they make $10,000 together, you receive up to $1,500.

You also earn 10% of the Copy Trading fees of friends whom you have invited, for 2 years.`,
      ko: `카피어가 얻은 수익의 최대 15%를 받습니다. 카피어들이 총 $10,000의 수익을 내면 최대 $1,500를 받습니다.

친구를 초대하면 2년 동안 친구가 내는 카피 트레이딩 수수료의 10%도 받습니다.`,
    },
  },
  {
    id: 'copy-leading-payments',
    topic: 'copy-leading',
    title: {
      en: 'When do I get paid as a Copy Leader?',
      ko: '카피 리더의 수익금은 언제 받나요?',
    },
    text: {
      en: `As soon as a Copier has paid their invoice. Each Copier is invoiced every 7 days from the day they started, so your payments arrive on different days.

You see them all under **Payment History**. “Expected Income” is an estimate: it still moves with the profits of your Copiers.`,
      ko: `카피어가 청구서를 납부하면 지급됩니다. 카피어마다 시작한 날을 기준으로 7일마다 청구서가 발행되므로 지급되는 날이 서로 다릅니다.

받은 금액은 **정산 내역**에서 확인할 수 있습니다. ‘예상 수익금’은 카피어의 수익에 따라 달라질 수 있습니다.`,
    },
  },
  {
    id: 'unpaid-copy-trading-invoices',
    topic: 'copy-leading',
    title: {
      en: 'What if my Copy Trader doesn’t pay their invoice?',
      ko: '카피어가 청구서를 납부하지 않으면 어떻게 되나요?',
    },
    text: {
      en: `Their Copy Trading stops, and they can't copy anybody until the invoice is paid. Your share arrives once they pay.`,
      ko: `카피어의 카피 트레이딩이 중단되고, 청구서를 납부할 때까지 다른 리더도 카피할 수 없습니다. 리더의 수익금은 카피어가 납부한 후 지급됩니다.`,
    },
  },
  {
    id: 'deleted-api-keys-of-copy-leaders',
    topic: 'copy-leading',
    title: { en: 'What if I delete my API key?', ko: 'API 키를 삭제하면 어떻게 되나요?' },
    text: {
      en: `While somebody copies you, the app doesn't let you disconnect the key. Stop Copy Leading first.

Please don't delete it at your exchange either: Quillorn could no longer see your trades, and your Copiers would be left without a Leader.`,
      ko: `나를 카피하는 사람이 있으면 앱에서 API 키 연결을 해제할 수 없습니다. 먼저 카피 리더를 중단해 주세요.

거래소에서도 API 키를 삭제하지 마세요. 퀼론이 거래를 확인할 수 없어 카피어가 더 이상 거래를 따라 할 수 없습니다.`,
    },
  },
  {
    id: 'stop-copy-leading',
    topic: 'copy-leading',
    title: {
      en: 'What happens to my Copiers if I stop Copy Leading?',
      ko: '카피 리더를 중단하면 카피어는 어떻게 되나요?',
    },
    text: {
      en: `Their copies of you stop and their positions are closed. Whoever has made a profit gets a last invoice, and you still receive your share of it.

You can stop at any time. After that, you have to wait 14 days before you can lead again.`,
      ko: `카피 트레이딩이 중단되고 카피어의 포지션이 종료됩니다. 수익을 낸 카피어에게는 마지막 청구서가 발행되며, 리더는 그 수익금도 받습니다.

카피 리더는 언제든지 중단할 수 있습니다. 단, 14일이 지나야 다시 등록할 수 있습니다.`,
    },
  },
  {
    id: 'copy-leading-without-profit',
    topic: 'copy-leading',
    title: { en: 'What if I didn’t make any profits?', ko: '수익이 나지 않으면 어떻게 되나요?' },
    text: {
      en: `Then your Copiers pay no fee, and you receive no share for that time. You never owe them anything.

After a loss, a Copier pays again only once their profit is above its previous high.`,
      ko: `카피어에게 수수료가 부과되지 않으며, 그 기간에는 리더의 수익금도 없습니다. 리더가 카피어의 손실을 물어 주지는 않습니다.

손실이 난 뒤에는 카피어의 수익이 이전 최고 수익을 넘어야 수수료가 다시 부과됩니다.`,
    },
  },
  {
    id: 'leagues',
    topic: 'leagues',
    title: { en: 'How do leagues work?', ko: '리그는 어떻게 진행되나요?' },
    text: {
      en: `A league is a trading competition with a beginning and, mostly, an end. You trade on your own exchange account as always. Whoever has the highest profit rate since the start leads.

To take part, open **Leaderboard > League** and tap **Join now**. Some leagues are for one exchange only or ask for a minimum balance: the league's page says so.

Under **Account Settings > League Participation** you decide whether you join new leagues automatically. If you disconnect the key that you take part with, you lose your place.`,
      ko: `리그는 정해진 기간 동안 진행되는 트레이딩 대회입니다. 평소처럼 내 거래소 계정에서 거래하면 되며, 리그 시작 이후의 수익률로 순위가 정해집니다.

**리더보드 > 리그**에서 **참가하기**를 누르면 참가할 수 있습니다. 특정 거래소만 참가할 수 있거나 최소 자산이 필요한 리그도 있으며, 조건은 리그 페이지에 표시됩니다.

**계정 설정 > 리그 참가 방식**에서 새 리그에 자동으로 참가할지 정할 수 있습니다. 참가 중인 API 키의 연결을 해제하면 리그에서 제외됩니다.`,
    },
  },
  {
    id: 'rank-visibility',
    topic: 'leagues',
    title: { en: 'Why can’t I see my ranking?', ko: '내 순위가 보이지 않나요?' },
    text: {
      en: `- The main leaderboard shows traders whose total assets exceed $1,000.
- For the Top 10, your starting balance, which is the initial balance plus deposits, has to be over $1,000.
- The ranking by balance shows only traders with an open portfolio.
- A key that lacks a permission or its IP addresses may be left out. Check it under **Account > Exchanges**.

A newly connected exchange needs a few moments before it counts.`,
      ko: `- 총 자산이 $1,000를 넘어야 전체 순위에 표시됩니다.
- 시작 자산(초기자본 + 입금액)이 $1,000를 넘어야 TOP 10에 오를 수 있습니다.
- 자산 순위에는 포트폴리오를 공개한 트레이더만 표시됩니다.
- API 키의 권한이 부족하거나 IP 주소가 등록되지 않았다면 표시되지 않을 수 있습니다. **내 계정 > 거래소**에서 확인해 주세요.

거래소를 새로 연결했다면 반영될 때까지 잠시 기다려 주세요.`,
    },
  },
  {
    id: 'portfolio-privacy',
    topic: 'account',
    title: { en: 'Who can see my portfolio?', ko: '내 포트폴리오는 누가 볼 수 있나요?' },
    text: {
      en: `You decide, under **Account > Account Settings > Privacy Settings**:

- everyone,
- only your followers, or
- nobody. Your profit rates and the names of your coins stay visible.

Whom you follow has a setting of its own: **Following Visibility**. Your API keys are never shown to anybody.`,
      ko: `**내 계정 > 계정 설정 > 프로필 공개 범위**에서 직접 정할 수 있습니다.

- 전체 공개
- 구독자에게만 공개
- 비공개(수익률과 코인 이름은 표시됩니다)

내가 구독 중인 트레이더의 공개 여부는 **구독 목록 공개**에서 따로 정합니다. API 키는 누구에게도 표시되지 않습니다.`,
    },
  },
  {
    id: 'delete-account',
    topic: 'account',
    title: { en: 'How do I delete my account?', ko: '회원 탈퇴는 어떻게 하나요?' },
    text: {
      en: `Stop Copy Trading and Copy Leading, and pay open invoices first. Then choose **Delete Account** at the end of **Account Settings**.

Your data is deleted for good and can't be restored. Right after that, delete the API keys at your exchanges as well.`,
      ko: `먼저 카피 트레이딩과 카피 리더를 중단하고 미납 청구서를 납부해 주세요. 그런 다음 **계정 설정** 아래쪽의 **회원 탈퇴**를 누르면 됩니다.

계정 데이터는 영구적으로 삭제되며 복구할 수 없습니다. 탈퇴 후에는 거래소에서도 API 키를 바로 삭제해 주세요.`,
    },
  },
]

/**
 * Stands apart from `articles`, with no id, topic or title, so a loop over the articles doesn't
 * reach it. The blank line splits each version into two Markdown paragraphs. The hours are written
 * out separately in the two languages and have to change together: 9:00 to 18:00 in English is 오전
 * 9시 to 오후 6시 in Korean. Only the English text names the time zone, for readers elsewhere: at
 * UTC+9 these hours are 0:00 to 9:00 UTC.
 */
export const contact: Text = {
  en: `We answer by e-mail from Monday to Friday, 9:00 to 18:00 (Korean time, UTC+9), usually within one working day.

It helps to tell us your nickname, the exchange, and what you saw on the screen. Please never send a password, a code or a secret key: we don't ask for them, and never write to you first in a messenger.`,
  ko: `월요일부터 금요일, 오전 9시부터 오후 6시까지 운영하며 보통 영업일 기준 하루 안에 이메일로 답변드립니다.

닉네임과 거래소, 화면에 표시된 내용을 함께 알려 주시면 더 빨리 도와드릴 수 있습니다. 비밀번호, 인증 코드, 시크릿 키는 보내지 마세요. 퀼론은 이런 정보를 묻지 않으며 메신저로 먼저 연락하지 않습니다.`,
}
