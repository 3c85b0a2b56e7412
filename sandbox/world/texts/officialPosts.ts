import type { LanguageCode } from '../../../src/i18n/languages'
import type { PostText } from './postText'

/** What the service itself writes to everybody, the latest first. */
export const officialPosts: (PostText & { channel: LanguageCode })[] = [
  {
    channel: 'en',
    title: 'Night Owls starts soon',
    content:
      'Two weeks for those who trade while others sleep, and $2,500 for the best. You can join until shortly before the start.',
    threads: [
      [
        'Does it only count trades at night?',
        'No, all of them count. The name is a promise, not a rule.',
        'Then I am in.',
      ],
      ['Is there a least balance?', 'No, any connected exchange will do.'],
      ['My sleep is not going to like this.'],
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
      'Please allow the new addresses for your exchange keys. The old ones work for another 30 days.',
    hasPicture: true,
    threads: [
      [
        'Do I need a new key for this?',
        'No. Open the key at your exchange and replace the addresses.',
      ],
      ['Done for three exchanges in five minutes. Thanks for the early notice.'],
    ],
  },
  {
    channel: 'en',
    title: 'Everything is up again',
    content:
      'The maintenance is over, and all portfolios are up to date. Thank you for your patience!',
    threads: [
      [
        'Mine still shows the old balance.',
        'Please pull the page down once. If that does not help, write to our support.',
        'That did it.',
      ],
    ],
  },
  {
    channel: 'en',
    content:
      'There are more than 100,000 of you by now, and we read every message that you send us.',
    threads: [
      ['Congratulations! I remember when the ranking had three pages.'],
      ['Every message? Then hello again from me.', 'Hello again!'],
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
    content: 'Deposits and withdrawals never count as a gain or a loss, whatever their size.',
    threads: [['And staking rewards?', 'Those count as a gain: nobody has paid them in.']],
  },
  {
    channel: 'en',
    title: 'Slow portfolios at Bybit',
    content: 'Bybit answers late at the moment. Your balances are safe, and will catch up.',
    threads: [
      ['Good to know, I already thought it was my key.'],
      ['Back to normal for me.', 'For everybody, as far as we can see. Thank you!'],
    ],
  },
  {
    channel: 'en',
    content: 'Nobody from Quillorn will ever ask you for a secret key, neither here nor by mail.',
    hasPicture: true,
    threads: [
      [
        'Somebody tried exactly that with me on a messenger.',
        'Please block and report them. We never write first there.',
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
    content: 'Prizes are in the wallets of the first ten. See you in the next one!',
    threads: [['11th. ELEVENTH.', 'Ouch. Next time!'], ['Well played, everybody.']],
  },
  {
    channel: 'en',
    title: 'Copying with less than $300',
    content:
      'Some leaders can be copied with $200. You find the least amount on the page of each leader.',
    threads: [['Started with $200, still here.']],
  },
  {
    channel: 'en',
    content: 'What would you like to see in the daily report? Tell us below.',
    threads: [
      ['The fees that I paid. Maybe with a trigger warning.'],
      ['How I did compared with BTC.', 'Good one, noted.'],
      ['Nothing more, please. I like that it is short.'],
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
    title: 'Does your key end soon?',
    content: 'Some exchanges end keys after 90 days. We remind you a week before.',
  },
  {
    channel: 'en',
    title: 'Two keys, one portfolio',
    content:
      'All your exchanges count together in the ranking. You may leave single keys out of your portfolio at any time.',
  },
  {
    channel: 'en',
    content:
      'You have written hundreds of posts by now. Thank you for each, and for the kind words below them.',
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
    title: 'Why a copied trade may be smaller',
    content:
      'A copy opens its positions in proportion to your own money. What is smaller than the exchange allows is left out.',
  },
  {
    channel: 'en',
    title: 'Read only is enough',
    content:
      'For the portfolio and the rankings, a key needs no permission to trade. Only copying does.',
  },
  {
    channel: 'en',
    title: 'Be kind',
    content: 'Behind every red number is a person. Posts that mock others will be removed.',
    hasPicture: true,
  },
  {
    channel: 'ko',
    title: 'API 키 만료일을 확인하세요',
    content: '일부 거래소의 키는 90일이 지나면 만료됩니다. 만료 일주일 전에 알림을 보내 드립니다.',
  },
  {
    channel: 'en',
    title: 'Slow portfolios at Upbit',
    content: 'Balances came up to an hour late. Everything has caught up, and no result was lost.',
  },
  {
    channel: 'en',
    title: 'What the risk level means',
    content:
      'It follows from the drawdown and the volatility of the last 30 days. It says nothing about the next 30.',
  },
  {
    channel: 'en',
    content:
      'The wallet page was down for eleven minutes. All payments have arrived. We are sorry!',
  },
  {
    channel: 'ko',
    title: '조회 전용 키로도 충분합니다',
    content:
      '포트폴리오와 랭킹은 거래 권한이 없는 키로도 이용할 수 있습니다. 거래 권한은 카피 트레이딩에만 필요합니다.',
  },
  {
    channel: 'en',
    title: 'Your name, your choice',
    content:
      'You can hide your balances from others and still take part in the rankings. Look under your privacy settings.',
  },
  {
    channel: 'en',
    title: 'A word on screenshots',
    content:
      'Please cover the addresses and keys on your pictures before you post them. We removed four this week.',
  },
  {
    channel: 'en',
    content: 'Our support answers in English and Korean, usually within a few hours.',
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
      'Write about your trades, good or bad. Questions are welcome too, especially the simple ones.',
  },
]
