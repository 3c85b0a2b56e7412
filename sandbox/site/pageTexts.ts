import type { LanguageCode } from '../../src/i18n/languages'

type PageText = Record<LanguageCode, { title: string; text: string }>

/** Pages of the web site that say the same to everybody, by the last part of their addresses. */
export const pageTexts: Record<string, PageText | undefined> = {
  'terms-and-conditions': {
    en: {
      title: 'Terms & Conditions',
      text: `These terms apply to the Quillorn app and to this web site.

## 1. What Quillorn does

Quillorn shows the exchange accounts that you connect, ranks traders by their results, runs leagues, and copies the trades of Copy Leaders for you if you ask it to. It is not a bank or an exchange, and nothing here is investment advice.

## 2. Your account

Use your own name or a nickname that isn't somebody else's, and keep your password to yourself. You can delete your account at any time.

## 3. Your exchange and your money

Your money stays at your exchange. Connect only accounts of your own, and never give a key the permission to withdraw.

## 4. Copy Trading

Copying is your decision and happens on your own account. You can lose some or all of the money on it. The fee is up to 30% of your profits. The [terms of Copy Trading](/web/en/terms/copy-trading) say the rest: you agree to them before each copy.

## 5. What you write

Posts, comments and memos stay yours. We remove what is insulting, misleading or meant to deceive others, and may close accounts that go on with it.

## 6. Leagues and points

Prizes go to those who have kept to the rules of the league. Zozevu Vovora (LP) have [rules of their own](/web/en/terms/point).

## 7. Changes

We announce changes in the app before they apply.`,
    },
    ko: {
      title: '이용약관',
      text: `이 약관은 퀼론 앱과 웹사이트에 적용됩니다.

## 1. 서비스 내용

퀼론은 연결한 거래소 계정의 자산을 보여 주고, 트레이더의 순위를 매기며, 리그를 운영하고, 회원이 요청하면 카피 리더의 거래를 따라 합니다. 퀼론은 은행이나 거래소가 아니며 투자 자문을 제공하지 않습니다.

## 2. 계정

다른 사람을 사칭하는 이름은 사용할 수 없습니다. 비밀번호는 다른 사람에게 알려 주지 마세요. 회원 탈퇴는 언제든지 할 수 있습니다.

## 3. 거래소와 자산

자산은 회원의 거래소에 그대로 있습니다. 본인 계정만 연결하고, API 키에 출금 권한을 주지 마세요.

## 4. 카피 트레이딩

카피 트레이딩은 회원의 결정에 따라 회원의 계정에서 이루어지며, 자산의 일부 또는 전부를 잃을 수 있습니다. 수수료는 수익의 최대 30%입니다. 자세한 내용은 카피를 시작할 때 동의하는 [카피 트레이딩 약관](/web/ko/terms/copy-trading)에 있습니다.

## 5. 게시물

글과 댓글, 메모의 권리는 작성한 회원에게 있습니다. 다른 사람을 모욕하거나 속이는 게시물은 삭제하며, 반복되면 계정 이용을 제한할 수 있습니다.

## 6. 리그와 포인트

상금은 리그 규칙을 지킨 참가자에게 지급됩니다. 리그 포인트(LP)에는 [포인트 정책](/web/ko/terms/point)이 적용됩니다.

## 7. 약관 변경

약관이 바뀌면 적용하기 전에 앱에서 안내합니다.`,
    },
  },
  privacy: {
    en: {
      title: 'Privacy Policy',
      text: `What Quillorn knows about you, what we use it for, and who sees it.

## What we hold

- your e-mail address and, if you add it, your phone number
- your profile: name, picture, flag and memo
- the API keys that you connect, and the balances, trades and results that we read with them
- what you write, whom you follow, and your settings

## What we use it for

To show you your portfolio, to work out rankings and leagues, to copy trades if you ask us to, and to notify you. We don't sell your data.

## Who sees it

You decide who sees your portfolio, under **Account Settings > Privacy Settings**: everyone, your followers or nobody. Your profit rates and the names of your coins stay visible. Your API keys are shown to nobody.

## How long we keep it

Disconnect a key, and the data of that exchange is deleted. Delete your account, and everything is. Then delete the keys at your exchanges as well.

## Questions

[Contact us](/help/en#contact) if you want to know what we hold about you, or have it corrected.`,
    },
    ko: {
      title: '개인정보 처리방침',
      text: `퀼론이 수집하는 정보와 이용 목적, 공개 범위를 안내합니다.

## 수집하는 정보

- 이메일 주소와 직접 등록한 전화번호
- 프로필(이름, 사진, 국기, 메모)
- 연결한 API 키와 이를 통해 조회한 자산, 거래 내역, 수익률
- 작성한 글, 구독 목록, 설정

## 이용 목적

포트폴리오 표시, 순위와 리그 집계, 회원이 요청한 카피 트레이딩, 알림에 사용합니다. 개인정보를 판매하지 않습니다.

## 공개 범위

**계정 설정 > 프로필 공개 범위**에서 포트폴리오를 전체, 구독자에게만, 또는 비공개로 설정할 수 있습니다. 비공개로 설정해도 수익률과 코인 이름은 표시됩니다. API 키는 누구에게도 표시되지 않습니다.

## 보관 기간

API 키 연결을 해제하면 해당 거래소의 데이터가 삭제되고, 탈퇴하면 모든 데이터가 삭제됩니다. 탈퇴 후에는 거래소에서도 API 키를 삭제해 주세요.

## 문의

내 정보를 확인하거나 바로잡으려면 [고객센터](/help/ko#contact)로 문의해 주세요.`,
    },
  },
  refund: {
    en: {
      title: 'Refund Policy',
      text: `What we pay back, and how you ask for it.

## Money in your wallet

What you haven't used is yours. [Ask us for it](/help/en#contact), and we pay it back the way it came.

## Copy Trading fees

A fee is charged only on profits that were made, so a paid invoice isn't refunded when a later week ends with a loss. If we have charged too much, the difference goes back to your wallet as a “Fee refund”.

## Losses

Losses from trading, copied or not, can't be refunded.`,
    },
    ko: {
      title: '환불 정책',
      text: `환불받을 수 있는 금액과 요청 방법을 안내합니다.

## 지갑 잔액

사용하지 않은 금액은 환불받을 수 있습니다. [고객센터](/help/ko#contact)로 요청하면 충전한 방법으로 돌려드립니다.

## 카피 트레이딩 수수료

수수료는 실제로 난 수익에만 부과됩니다. 따라서 이후에 손실이 나더라도 납부한 수수료는 환불되지 않습니다. 수수료가 잘못 청구되었다면 차액을 지갑에 ‘수수료 환불’로 돌려드립니다.

## 투자 손실

카피 트레이딩을 포함해 거래에서 생긴 손실은 환불되지 않습니다.`,
    },
  },
  point: {
    en: {
      title: 'Point Rules',
      text: `These rules apply to Zozevu Vovora, Quillorn’s league points (LP).

- You earn LP by taking part: the [LP page](/web/en/account/point) lists what counts.
- LP are not money. They can't be paid out, sold, passed on or used to pay invoices.
- They don't change your place in a ranking or a league.
- Likes count up to a daily limit, and points earned with false accounts are taken back.
- If you delete your account, your LP are gone.`,
    },
    ko: {
      title: '포인트 정책',
      text: `퀼론의 리그 포인트(LP)에 적용되는 정책입니다.

- LP는 퀼론에서 활동하면 쌓입니다. 적립 방법은 [리그 포인트 안내](/web/ko/account/point)에서 확인할 수 있습니다.
- LP는 돈이 아닙니다. 현금으로 바꾸거나 팔거나 다른 사람에게 줄 수 없고, 청구서 납부에도 사용할 수 없습니다.
- LP는 순위나 리그 성적에 영향을 주지 않습니다.
- 좋아요로 받는 LP에는 하루 한도가 있으며, 허위 계정으로 받은 LP는 회수됩니다.
- 탈퇴하면 LP도 사라집니다.`,
    },
  },
  token: {
    en: {
      title: 'QOR Token',
      text: `QOR is the token that Quillorn is planning. **It isn't listed at any exchange yet, and can't be bought.**

Whoever offers you QOR today isn't from Quillorn. When there is news, you find it in the app under **Announcements**.`,
    },
    ko: {
      title: 'QOR 토큰',
      text: `QOR은 퀼론이 준비 중인 토큰입니다. **아직 어느 거래소에도 상장되지 않았으며 구매할 수 없습니다.**

지금 QOR을 판매한다는 사람은 퀼론과 관계가 없습니다. 새로운 소식은 앱의 **공지사항**에서 안내합니다.`,
    },
  },
  course: {
    en: {
      title: 'Futures in twelve evenings',
      text: `A free course for everybody who has traded spot, and wants to understand futures before money is at stake. An evening takes about 20 minutes.

- **Evenings 1 to 4:** contracts, margin and leverage
- **Evenings 5 to 8:** funding rates, liquidation, Stop-Loss and Take-Profit
- **Evenings 9 to 12:** the size of a position, with exercises that you do with play money

We announce the next first evening in the app under **Announcements**.`,
    },
    ko: {
      title: '12일 만에 배우는 선물 거래',
      text: `현물 거래는 해 봤지만 선물 거래는 처음인 분을 위한 무료 강의입니다. 하루 20분이면 충분합니다.

- **1~4일차:** 계약, 증거금, 레버리지
- **5~8일차:** 펀딩비, 청산, 손절과 익절
- **9~12일차:** 포지션 크기 정하기와 모의 투자 연습

다음 강의 일정은 앱의 **공지사항**에서 안내합니다.`,
    },
  },
}

export const homeText: PageText = {
  en: {
    title: 'Trade better together',
    text: `Connect your exchanges, see everything you hold in one portfolio, and follow the traders who do best.

- **Leaderboard and leagues:** see where you stand.
- **Copy Trading:** repeat a Leader's trades on your own account.
- **Community:** talk about it with other traders.

Quillorn is an app for Android. The [help centre](/help/en) explains how everything works.`,
  },
  ko: {
    title: '함께하는 트레이딩',
    text: `거래소를 연결해 모든 자산을 한곳에서 확인하고, 뛰어난 트레이더를 구독해 보세요.

- **리더보드와 리그:** 내 순위를 확인할 수 있습니다.
- **카피 트레이딩:** 리더의 거래를 내 계정에서 따라 합니다.
- **커뮤니티:** 다른 트레이더와 이야기를 나눕니다.

퀼론은 Android 앱입니다. 자세한 이용 방법은 [고객센터](/help/ko)에서 확인할 수 있습니다.`,
  },
}

/** A channel of the service elsewhere. */
export const channelText: PageText = {
  en: {
    title: 'Quillorn on {channel}',
    text: 'New features, leagues and maintenance: this is what we posted last.',
  },
  ko: {
    title: '퀼론 {channel} 채널',
    text: '새로운 기능과 리그, 점검 소식을 전해 드립니다. 최근에 올린 소식입니다.',
  },
}

export const businessText: PageText = {
  en: {
    title: 'Business inquiries',
    text: `Would you like to work with Quillorn? Tell us who you are and what you have in mind.

We answer from Monday to Friday, usually within three working days.`,
  },
  ko: {
    title: '제휴 문의',
    text: `퀼론과의 제휴에 관심이 있으신가요? 회사 소개와 제안 내용을 보내 주세요.

월요일부터 금요일까지 운영하며 보통 영업일 기준 3일 안에 답변드립니다.`,
  },
}

/** Where the link of somebody's invitation leads. */
export const invitationText = {
  en: {
    title: 'You’re invited to Quillorn',
    codeName: 'Referral code',
    text: `A friend has sent you their referral code. Enter it when you sign up in the app, or within your first three days.

You pay 10% less in Copy Trading fees for 2 years.`,
  },
  ko: {
    title: '퀼론에 초대합니다',
    codeName: '초대 코드',
    text: `친구가 초대 코드를 보냈습니다. 앱에서 가입할 때 또는 가입 후 3일 안에 입력해 주세요.

2년 동안 카피 트레이딩 수수료를 10% 할인받습니다.`,
  },
}

/** What people share leads here when it is opened outside the app. */
export const sharedText: PageText = {
  en: { title: 'See it in the app', text: 'This link opens in the Quillorn app on your phone.' },
  ko: { title: '앱에서 확인해 주세요', text: '이 링크는 휴대폰의 퀼론 앱에서 열립니다.' },
}

/** Where the app hands over to an exchange, to open an account there or to change a key. */
export const exchangePageText: PageText = {
  en: {
    title: 'Continue at {exchange}',
    text: `## Open an account

1. Sign up at {exchange}, in its app or on its web site, and confirm your identity.
2. Make an API key there. The [guide for {exchange}](/help/en/collections/{id}) shows how.
3. Enter the key in the Quillorn app, under **Account > Exchanges > Connect an exchange**.

## Change an API key

Log in to {exchange}, open **API management** and choose the key that you use for Quillorn. Then go back to the app and tap **Refresh** on the key.`,
  },
  ko: {
    title: '{exchange}에서 계속하기',
    text: `## 계정 만들기

1. {exchange} 앱이나 웹사이트에서 가입하고 본인 인증을 완료합니다.
2. API 키를 만듭니다. 자세한 방법은 [{exchange} 연결 가이드](/help/ko/collections/{id})에서 확인할 수 있습니다.
3. 퀼론 앱의 **내 계정 > 거래소 > 거래소 연결하기**에 API 키를 입력합니다.

## API 키 변경하기

{exchange}에 로그인해 **API 관리**에서 퀼론에 연결한 API 키를 선택합니다. 변경한 뒤에는 퀼론 앱으로 돌아와 해당 API 키의 **새로고침**을 눌러 주세요.`,
  },
}

/** How a key is made at an exchange. A line that begins with a trait in brackets is only for those that have it. */
export const keyGuideText: PageText = {
  en: {
    title: 'Connect {exchange}',
    text: `[fast]**The quick way:** choose “Continue with {exchange}” in the app and sign in there. The key is made for you.
## Make the key

1. Log in to {exchange} and open **API management**.
2. Create a new API key and call it “Quillorn”.
[passPhrase]3. Choose a passphrase and write it down: you will need it in a moment.
[copying]4. Turn on **reading**. For Copy Trading, also turn on futures trading.
[noCopying]4. Turn on **reading**.
5. Leave **withdrawals** off. Quillorn never needs them.
[ip]6. Enter these trusted IP addresses: {ip}

## Enter it in the app

Open **Account > Exchanges > Connect an exchange**, choose {exchange}, and paste the key and its secret. Most exchanges show the secret only once: if it's lost, make a new key.

[copying]{exchange} supports Copy Trading. See the [rules of each exchange](/help/en/articles/copy-trading-exchange-rules).
[noCopying]{exchange} works for your portfolio, rankings and leagues. Copy Trading isn't available there.`,
  },
  ko: {
    title: '{exchange} 연결하기',
    text: `[fast]**간편 연결:** 앱에서 ‘{exchange}로 계속하기’를 누르고 로그인하면 API 키가 자동으로 만들어집니다.
## API 키 만들기

1. {exchange}에 로그인해 **API 관리** 페이지로 이동합니다.
2. 새 API 키를 만들고 이름을 ‘Quillorn’으로 입력합니다.
[passPhrase]3. 패스프레이즈를 정하고 적어 둡니다. 앱에서 다시 입력해야 합니다.
[copying]4. **읽기 권한**을 켭니다. 카피 트레이딩을 하려면 선물 거래 권한도 켭니다.
[noCopying]4. **읽기 권한**을 켭니다.
5. **출금 권한**은 꺼 둡니다. 퀼론에는 필요하지 않습니다.
[ip]6. 신뢰할 수 있는 IP 주소로 다음 주소를 등록합니다. {ip}

## 앱에 입력하기

**내 계정 > 거래소 > 거래소 연결하기**에서 {exchange} 거래소를 선택하고 API 키와 시크릿 키를 붙여넣습니다. 시크릿 키는 대부분 한 번만 표시됩니다. 잃어버렸다면 API 키를 새로 만들어 주세요.

[copying]{exchange}에서는 카피 트레이딩을 이용할 수 있습니다. [거래소별 유의 사항](/help/ko/articles/copy-trading-exchange-rules)을 확인해 주세요.
[noCopying]{exchange}에서는 포트폴리오, 순위, 리그를 이용할 수 있습니다. 카피 트레이딩은 지원하지 않습니다.`,
  },
}

/** For an exchange whose own page makes the key. */
export const ownKeyGuideText: PageText = {
  en: {
    title: 'Connect {exchange}',
    text: `You don't have to make a key: {exchange} does that for you.

1. Open **Account > Exchanges > Connect an exchange** and choose {exchange}.
2. Sign in at {exchange}, and allow Quillorn to read your account.
3. You are led back to the app, and your balance shows a few moments later.

{exchange} works for your portfolio, rankings and leagues. Copy Trading isn't available there.`,
  },
  ko: {
    title: '{exchange} 연결하기',
    text: `{exchange}에서는 API 키를 직접 만들지 않아도 됩니다.

1. **내 계정 > 거래소 > 거래소 연결하기**에서 {exchange} 거래소를 선택합니다.
2. {exchange}에 로그인해 계정 조회를 허용합니다.
3. 앱으로 돌아오면 잠시 후 자산이 표시됩니다.

{exchange}에서는 포트폴리오, 순위, 리그를 이용할 수 있습니다. 카피 트레이딩은 지원하지 않습니다.`,
  },
}
