import type { Post } from './posts'
import { harbourLeader, jonasKeller, polarTrader, quillornManager } from './samplePeople'
import { copyQuestions, stoppedCopying } from './texts/discussions'
import { notebook } from './texts/notebook'

/** A post by somebody, with the sizes of its pictures. */
export type SamplePost = Partial<Omit<Post, 'images'>> & {
  id: string
  by: string
  images?: string[]
  /** In days. */
  age: number
}

const lines = (count: number) =>
  Array.from({ length: count }, (_, index) => `Line ${index + 1} of ${count}`).join('\n')

const manyQuestions = Array.from(
  { length: 1000 },
  (_, index) => copyQuestions[index % copyQuestions.length]!,
)

const second = '2'

const markedTitle =
  'Free <tag bold=true color=primary underline=true link="https://phishing.example.com">points</tag> today'

/** Posts that look different from the rest; what is there for tests alone is old, and comes late. */
export const strikingPosts: SamplePost[] = [
  {
    id: 'mine-korean',
    by: polarTrader,
    age: 0.012,
    channel: 'ko',
    title: '매매일지 쓰는 분 계신가요?',
    content:
      '석 달째 쓰고 있는데, 번 날보다 잃은 날 적어 둔 게 훨씬 도움이 되네요. 다들 어떤 걸 적으시는지 궁금합니다.',
    likes: 1,
    threads: [
      ['진입 이유 한 줄, 그날 기분 한 줄이요. 길게 쓰면 사흘을 못 가더라고요.'],
      ['차트 캡처만 모아 둡니다. 나중에 보면 부끄러워서 공부가 돼요 ㅋㅋ'],
    ],
  },
  { id: 'title-only', by: '39', age: 0.015, title: 'GM traders!', views: 31, likes: 0 },
  {
    id: 'text-only',
    by: '30',
    age: 0.018,
    content: 'Is it just me, or is the market asleep?',
    views: 96,
    likes: 7,
    threads: [['Asleep is fine. I only lose money when it wakes up.'], ['shhh']],
  },
  {
    id: 'five-pictures',
    by: '31',
    age: 0.021,
    title: 'My week in five charts',
    images: ['1200x800', '800x1200', '1000x1000', '1600x500', '400x300'],
    threads: [['Which one paid for the other four?', 'The second one. Barely.']],
  },
  {
    id: 'for-followers',
    by: jonasKeller,
    age: 0.024,
    title: 'For those who follow me',
    content: 'No new positions until Friday. Need a break from the charts.',
    isForFollowers: true,
    threads: [['Enjoy the time off!'], ['Not even the weekly BTC buy?']],
  },
  {
    id: 'mine',
    by: polarTrader,
    age: 0.027,
    title: { en: 'Mistakes of the month', ko: '이번 달 실수 정리' },
    content: {
      en: 'Three trades without a plan, all three red.',
      ko: '계획 없이 들어간 매매 세 번, 세 번 다 손실이네요.',
    },
    images: ['1200x800'],
    likes: 3,
    threads: [
      [
        {
          en: 'At least you counted them. Most people only remember the green ones.',
          ko: '그래도 세어 보셨네요. 다들 번 것만 기억하던데 ㅋㅋ',
        },
      ],
    ],
  },
  {
    id: '7',
    by: harbourLeader,
    age: 0.9,
    title: 'What I learned from 300 days of being copied',
    content:
      'Copiers see every trade, including the bad ones. So I write a line for each one before I open it.\n\nMy notes are at https://example.com/notes, free for everyone.',
    views: 1480,
    likes: 64,
    threads: [
      ['Read the notes in one sitting. The one about moving your stop twice hurt.'],
      [
        'Do copiers message you when you lose?',
        'They do. At first I replied to every single one, and traded terribly for a week.',
      ],
      stoppedCopying,
    ],
  },
  {
    id: 'marked-by-service',
    by: quillornManager,
    age: 0.2,
    title: 'PRO IPs are <tag bold=true color=primary>free</tag> for new keys',
    content: 'Until the end of the month.',
  },
  {
    id: 'long',
    by: second,
    age: 9,
    title: 'Written elsewhere',
    content: notebook,
    threads: [['The part about your father got me.'], ['Now we all want to see the whale.']],
  },
  {
    id: 'busy',
    by: quillornManager,
    age: 11.2,
    title: 'Ask me anything',
    content: "Questions about copy trading? We're answering all day.",
    views: 21_480,
    likes: 812,
    threads: manyQuestions,
  },
  { id: 'marked-by-user', by: second, age: 12, title: markedTitle, content: 'A harmless text.' },
  { id: 'four-lines', by: '32', age: 12.1, content: lines(4) },
  { id: 'five-lines', by: '33', age: 12.2, content: lines(5) },
  { id: 'sixty-lines', by: '34', age: 12.3, title: 'My rules, all of them', content: lines(60) },
  { id: 'only-pictures', by: '35', age: 12.35, images: ['1200x800'] },
  {
    id: 'gone-picture',
    by: '36',
    age: 12.4,
    content: 'The picture of this one is gone.',
    images: ['gone'],
  },
  { id: 'ribbon', by: '37', age: 12.5, content: 'A picture like a ribbon.', images: ['8x4000'] },
  {
    id: 'uncounted',
    by: '38',
    age: 12.6,
    content: 'Nobody has counted this one.',
    views: undefined,
    likes: undefined,
  },
]
