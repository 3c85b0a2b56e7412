import type { Post } from './posts'

/** A post by somebody, with the sizes of its pictures. */
export type SamplePost = Partial<Omit<Post, 'images'>> & {
  id: string
  by: string
  images?: string[]
  /** In days; the others are among the newest. */
  age?: number
}

const lines = (count: number) =>
  Array.from({ length: count }, (_, index) => `Line ${index + 1} of ${count}`).join('\n')

const notes = [
  'Sat on my hands. Best week so far.',
  'Two stops, one winner, slightly up.',
  'Traded tired. Never again after midnight.',
  'Moved a stop once. It cost me twice.',
  'Nothing fitted the plan, so I did nothing.',
  'Half the size, all of the sleep.',
  'Took the trade that I had skipped three times.',
]
const notebook = Array.from(
  { length: 70 },
  (_, week) => `Week ${week + 1}: ${notes[week % notes.length]}`,
).join('\n')

const harbour = '5'
const second = '2'
const service = '4'
const polar = '1'
const manyMarkets = '22'

const markedTitle =
  'Free <tag bold=true color=primary underline=true link="https://phishing.example.com">points</tag> today'

/** Posts that look different from the rest; what is there for tests alone is old, and comes late. */
export const strikingPosts: SamplePost[] = [
  {
    id: 'mine-korean',
    by: polar,
    channel: 'ko',
    title: '이번 달의 실수',
    content: '계획 없는 매매 세 번, 전부 손실이었습니다.',
  },
  { id: 'title-only', by: '39', title: 'Good morning, traders!', views: 31, likes: 0 },
  {
    id: 'text-only',
    by: '30',
    content: 'Is it only me, or is the market asleep?',
    views: 96,
    likes: 7,
  },
  {
    id: 'five-pictures',
    by: '31',
    title: 'My week in five charts',
    images: ['1200x800', '800x1200', '1000x1000', '1600x500', '400x300'],
  },
  {
    id: 'for-followers',
    by: manyMarkets,
    title: 'For those who follow me',
    content: 'I am out of everything until Friday.',
    isForFollowers: true,
    comments: 2,
  },
  {
    id: 'mine',
    by: polar,
    title: 'Mistakes of the month',
    content: 'Three trades without a plan, all three red.',
    images: ['1200x800'],
    likes: 3,
    comments: 1,
  },
  {
    id: '7',
    by: harbour,
    age: 0.9,
    title: 'What I learned from 300 days of being copied',
    content:
      'Copiers see every trade, also the bad ones. So I write a line for each before I open it.\n\nThe notes are at https://example.com/notes and cost nothing.',
    views: 1480,
    likes: 64,
    comments: 3,
  },
  {
    id: 'marked-by-service',
    by: service,
    age: 0.2,
    title: 'PRO IPs are <tag bold=true color=primary>free</tag> for new keys',
    content: 'Until the end of the month.',
  },
  {
    id: 'long',
    by: polar,
    age: 9,
    title: 'Written elsewhere',
    content: `${notebook.slice(0, 2999)}…`,
  },
  {
    id: 'busy',
    by: service,
    age: 11.2,
    title: 'Ask me anything',
    content: 'Questions about copy trading? I answer all day.',
    views: 21_480,
    likes: 812,
    comments: 1000,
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
