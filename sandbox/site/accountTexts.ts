/*
 * Holds the wording of three pages about a reader's points, wallet and unpaid invoices in English
 * and Korean, plus labels for the missions that earn points. Both language branches carry the same
 * keys, so code that has picked a branch can read the same member in either. Plain strings are
 * ready to show, the functions put a caller's value into a sentence, and `use` is Markdown with a
 * heading and a link that contains its own language code. `missionTexts` is typed by
 * `LanguageCode`, so a new language must be added there to compile, while `accountTexts` has no
 * such annotation. The missions are pairs in an array, which keeps their written order (5, 6, 12,
 * 7 and so on) instead of sorting them by id.
 */
import type { LanguageCode } from '../../src/i18n/languages'

/** The pages that know their reader, by their addresses. */
export const accountTexts = {
  en: {
    signIn: 'You aren’t signed in here. Sign in to the app, and open this page from there again.',
    point: {
      title: 'Zozevu Vovora (LP)',
      lead: 'Zozevu Vovora are Quillorn’s league points, LP for short. You earn them by taking part.',
      balance: 'Your balance',
      waiting: 'Waiting for you',
      visit: 'Today’s visit',
      connected: 'First exchange connected',
      // Takes the amount as a string, so rounding and digit grouping must be done before the call:
      // `collect('70')` gives “Collect 70 LP”. The value goes in unchanged, and an empty string
      // would leave two spaces in a row.
      collect: (points: string) => `Collect ${points} LP`,
      isCollected: 'You have collected everything for today. Come back tomorrow for more.',
      signIn: 'Sign in to the app to see your own LP and to collect more.',
      ways: 'How to earn LP',
      daily: ['Come here every day', '10–\u206070\u00a0LP'],
      use: `## What are they for?

LP show how long and how actively you have been part of Quillorn. They are not money: you can't have them paid out, sell them or pay invoices with them, and they don't change your rank. See the [point rules](/web/en/terms/point).`,
    },
    wallet: {
      title: 'Your wallet',
      lead: 'Copy Trading invoices are paid from this wallet.',
      empty: 'Nothing yet',
      unpaid: 'See unpaid invoices',
      bank: 'Top up by bank transfer',
      bankRows: { bank: 'Bank', account: 'Account', name: 'Name', code: 'Pay\u00a0code' },
      bankNote:
        'Enter the pay code as the memo of your transfer. Without it, we can’t tell that the money is yours. It arrives within about 5 minutes.',
      crypto: 'Top up with USDC or USDT',
      cryptoNote: 'Send no other coins to these addresses: they would be lost.',
    },
    invoice: {
      title: 'Unpaid invoices',
      // The copier comes first and the leader second. Both are plain strings, so the compiler
      // can't notice a swap, which would turn the meaning around: `of('A', 'B')` reads “A copied
      // B”.
      of: (copier: string, leader: string) => `${copier} copied ${leader}`,
      total: 'Total',
      pay: 'Pay all',
      isPaid: 'Everything is paid.',
      back: 'You can go back to the app.',
    },
  },
  ko: {
    signIn: '로그인되어 있지 않습니다. 앱에 로그인한 뒤 이 페이지를 다시 열어 주세요.',
    point: {
      title: '리그 포인트(LP)',
      lead: '리그 포인트(LP)는 퀼론에서 활동하면 쌓이는 포인트입니다.',
      balance: '보유 LP',
      waiting: '받을 수 있는 LP',
      visit: '오늘 방문',
      connected: '첫 거래소 연결 완료',
      // Needs the same signature as the English `collect`, because a caller that picks the branch
      // by language calls both in the same way. Here the amount opens the sentence:
      // `collect('70')` gives “70 LP 받기”.
      collect: (points: string) => `${points} LP 받기`,
      isCollected: '오늘의 LP를 모두 받았습니다. 내일 다시 방문해 주세요.',
      signIn: '앱에 로그인하면 보유한 LP를 확인하고 새로 받을 수 있습니다.',
      ways: 'LP 적립 방법',
      daily: ['매일 이 페이지 방문', '10–\u206070\u00a0LP'],
      use: `## 어디에 쓰이나요?

LP는 퀼론에서 얼마나 오래, 얼마나 활발하게 활동했는지를 보여 줍니다. 돈이 아니므로 현금으로 바꾸거나 팔 수 없고, 청구서 납부에도 사용할 수 없습니다. 순위에도 영향을 주지 않습니다. 자세한 내용은 [포인트 정책](/web/ko/terms/point)에서 확인해 주세요.`,
    },
    wallet: {
      title: '내 지갑',
      lead: '카피 트레이딩 수수료는 이 지갑에서 결제됩니다.',
      empty: '잔액이 없습니다',
      unpaid: '미납 청구서 보기',
      bank: '계좌 이체로 충전하기',
      bankRows: { bank: '은행', account: '계좌번호', name: '예금주', code: '입금\u00a0코드' },
      bankNote:
        '입금자명에 입금 코드를 입력해 주세요. 입금 코드가 없으면 입금을 확인할 수 없습니다. 입금 후 약 5분 안에 반영됩니다.',
      crypto: 'USDC 또는 USDT로 충전하기',
      cryptoNote: '다른 코인은 보내지 마세요. 잘못 보낸 코인은 되찾을 수 없습니다.',
    },
    invoice: {
      title: '미납 청구서',
      // Keeps the parameter order of the English version. The particles 이 and 을 follow 님 and not
      // the name itself, so the sentence stays grammatical whatever letter a name ends in:
      // `of('A', 'B')` gives “A 님이 B 님을 카피”.
      of: (copier: string, leader: string) => `${copier} 님이 ${leader} 님을 카피`,
      total: '합계',
      pay: '모두 납부',
      isPaid: '모두 납부되었습니다.',
      back: '이제 앱으로 돌아가도 됩니다.',
    },
  },
}

/** What earns points, by the ids of the service's missions. */
export const missionTexts: [id: number, text: Record<LanguageCode, string>][] = [
  [5, { en: 'Connect your first exchange', ko: '첫 거래소 연결' }],
  [6, { en: 'Start your first copy', ko: '첫 카피 트레이딩 시작' }],
  [12, { en: 'Become a Copy Leader', ko: '카피 리더 등록' }],
  [7, { en: 'Join your first monthly league', ko: '첫 월간 리그 참가' }],
  [10, { en: 'Pay an invoice', ko: '청구서 납부' }],
  [11, { en: 'Invite a friend, plus 20% of their LP', ko: '친구 초대 (친구 LP의 20% 추가)' }],
  [26, { en: 'Write a post', ko: '글 작성' }],
  [27, { en: 'Like a post', ko: '좋아요' }],
]
