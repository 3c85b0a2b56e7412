import type { LanguageCode } from '../../../src/i18n/languages'
import type { PostText } from './postText'

/** What the service itself writes to everybody, the latest first. */
export const officialPosts: (PostText & { channel: LanguageCode; hasCard?: boolean })[] = [
  {
    channel: 'en',
    title: 'Night Owls starts soon',
    content:
      'A two-week league for everyone who trades while others sleep, with $2,500 for the winner. You can join until shortly before the start.',
    threads: [
      [
        'Does it only count trades at night?',
        'No, every trade counts, day or night.',
        "then I'm in",
      ],
      ['Is there a minimum balance?', 'No, any connected exchange will do.'],
      ['my sleep schedule is not going to like this'],
    ],
  },
  {
    channel: 'ko',
    title: 'PRO IP가 변경되었습니다',
    content:
      '거래소 API 키에 새로운 주소를 등록해 주세요. 기존 주소는 앞으로 30일 동안 함께 사용할 수 있습니다.',
    threads: [
      [
        '업비트도 다시 등록해야 하나요?',
        '네, PRO IP로 연결하신 키라면 업비트도 새 주소를 등록해 주세요.',
        '방금 등록했습니다. 감사합니다!',
      ],
      ['미리 알려 주셔서 좋네요. 지난번엔 연결이 끊기고 나서야 알았거든요.'],
    ],
  },
  {
    channel: 'en',
    title: 'PRO IPs have changed',
    content:
      'Please add the new addresses to your exchange keys. The old ones will keep working for another 30 days.',
    hasCard: true,
    threads: [
      [
        'Do I need a new key for this?',
        'No. Open the key on your exchange and replace the addresses.',
      ],
      ['Done for three exchanges in five minutes. Thanks for the heads-up.'],
    ],
  },
  {
    channel: 'en',
    title: 'Maintenance complete',
    content: 'All portfolios are up to date again. Thank you for your patience!',
    threads: [
      [
        'mine still shows the old balance',
        "Please pull down to refresh. If that doesn't help, contact our support team.",
        'that did it, thx',
      ],
    ],
  },
  {
    channel: 'en',
    content:
      'More than 100,000 traders are now on Quillorn. Thank you! We read every message you send us.',
    threads: [
      ['Congrats! I remember when the ranking had three pages.'],
      ['Every message? Then hi again from me.', 'Hello again!'],
    ],
  },
  {
    channel: 'ko',
    title: '수익률은 이렇게 계산됩니다',
    content:
      '입금과 출금은 수익이나 손실로 계산되지 않습니다. 자산을 옮기셔도 수익률은 그대로이니 안심하세요.',
    threads: [
      [
        '거래소끼리 옮길 때 잠깐 줄어 보이는 건 왜 그런가요?',
        '전송 중인 자산은 어느 거래소에도 없기 때문입니다. 도착하면 원래대로 돌아옵니다.',
      ],
      ['늘 궁금했는데 속이 시원하네요.'],
    ],
  },
  {
    channel: 'en',
    title: 'How we calculate your profit',
    content:
      'Deposits and withdrawals never count as a gain or a loss, no matter how large they are.',
    threads: [['And staking rewards?', "Those count as a gain, because you didn't deposit them."]],
  },
  {
    channel: 'en',
    title: 'Bybit balances delayed',
    content:
      'Bybit is responding slowly at the moment. Your balances are safe and will update as soon as possible.',
    threads: [
      ['Good to know, thought it was my key.'],
      ['Back to normal for me.', 'Everything is back to normal. Thank you for your patience!'],
    ],
  },
  {
    channel: 'en',
    content: 'Quillorn will never ask you for a secret key, either here or by email.',
    hasCard: true,
    threads: [
      [
        'Someone tried exactly that with me on Telegram.',
        'Please block and report them. We never message you first.',
      ],
    ],
  },
  {
    channel: 'ko',
    title: '고객센터를 사칭하는 메시지에 주의하세요',
    content:
      '퀼론은 비밀번호, 인증 코드, 시크릿 키를 절대 묻지 않습니다. 의심스러운 메시지는 신고해 주세요.',
    threads: [
      [
        '얼마 전에 비슷한 메시지를 받았어요. 프로필 사진까지 똑같더라고요.',
        '답장하지 마시고 바로 차단해 주세요. 알려 주셔서 감사합니다.',
      ],
    ],
  },
  {
    channel: 'en',
    title: 'The league is over',
    content: 'Prizes have been paid to the top ten. See you in the next one!',
    threads: [['11th. ELEVENTH.', 'Ouch. Next time!'], ['Well played everyone.']],
  },
  {
    channel: 'en',
    title: 'Copying with less than $300',
    content:
      "Some leaders can be copied from $200. You can find the minimum on each leader's page.",
    threads: [['Started with $200, still here.']],
  },
  {
    channel: 'en',
    content: 'What would you like to see in the daily report? Tell us below.',
    threads: [
      ['The fees I paid. Maybe with a trigger warning.'],
      ['How I did compared to BTC.', 'Great idea, noted.'],
      ["Nothing, please. I like that it's short."],
    ],
  },
  {
    channel: 'ko',
    title: '소액으로 시작하는 카피 트레이딩',
    content: '200달러부터 카피할 수 있는 리더도 있습니다. 최소 금액은 리더 페이지에서 확인하세요.',
    threads: [['200달러로 시작해서 감 잡고 늘렸습니다. 추천해요.']],
  },
  {
    channel: 'en',
    title: 'Is your API key about to expire?',
    content: 'On some exchanges, keys expire after 90 days. We will remind you a week before.',
  },
  {
    channel: 'en',
    title: 'Two keys, one portfolio',
    content:
      'All your exchanges count towards your ranking together. You can leave out individual keys at any time.',
  },
  {
    channel: 'en',
    content:
      'You have shared hundreds of posts so far. Thank you for every one of them, and for the kind comments.',
  },
  {
    channel: 'ko',
    content: '데일리 리포트에서 더 보고 싶은 내용이 있으신가요? 댓글로 알려 주세요.',
    threads: [
      ['비트코인 수익률이랑 비교해 주시면 좋겠어요.', '좋은 의견 감사합니다!'],
      ['지금처럼 짧은 게 좋습니다.'],
    ],
  },
  {
    channel: 'en',
    title: 'Why your copied trade may be smaller',
    content:
      "Positions are opened in proportion to your own balance. Orders below the exchange's minimum are skipped.",
  },
  {
    channel: 'en',
    title: 'Read-only keys are enough',
    content:
      "Your portfolio and the rankings don't need permission to trade. Only copy trading does.",
  },
  {
    channel: 'en',
    title: 'Be kind',
    content: 'There is a person behind every red number. Posts that mock others will be removed.',
    hasCard: true,
  },
  {
    channel: 'ko',
    title: 'API 키 만료일을 확인하세요',
    content: '일부 거래소의 키는 90일이 지나면 만료됩니다. 만료 일주일 전에 알림을 보내 드립니다.',
  },
  {
    channel: 'en',
    title: 'Upbit balances delayed',
    content:
      'Balances were updated up to an hour late. Everything is up to date again, and no results were lost.',
  },
  {
    channel: 'en',
    title: 'What the risk level means',
    content:
      'It is based on how long a Leader has been leading and on their volatility. It does not predict the next month.',
  },
  {
    channel: 'en',
    content:
      'The wallet page was unavailable for eleven minutes. All payments have gone through. We apologize for the inconvenience.',
  },
  {
    channel: 'ko',
    title: '조회 전용 키로도 충분합니다',
    content:
      '포트폴리오와 랭킹은 거래 권한이 없는 키로도 이용할 수 있습니다. 거래 권한은 카피 트레이딩에만 필요합니다.',
  },
  {
    channel: 'en',
    title: 'Your balance, your choice',
    content:
      'You can hide your balance from others and still take part in the rankings. See your privacy settings.',
  },
  {
    channel: 'en',
    title: 'Before you post a screenshot',
    content:
      'Please hide any addresses and keys in your screenshots. We had to remove four this week.',
  },
  {
    channel: 'en',
    content: 'Our support team replies in English and Korean, usually within a few hours.',
  },
  {
    channel: 'ko',
    content:
      '서로 존중하는 커뮤니티를 함께 만들어 주세요. 타인을 비방하는 글은 삭제될 수 있습니다.',
  },
  {
    channel: 'en',
    title: 'Welcome to the timeline',
    content:
      'Share your trades, good or bad. Questions are welcome too, especially the simple ones.',
  },
]
