import type { Post } from './posts'

/** A post by somebody, with the sizes of its pictures. */
export type SamplePost = Partial<Omit<Post, 'images'>> & {
  id: string
  by: string
  images?: string[]
}

const lines = (count: number) =>
  Array.from({ length: count }, (_, index) => `Line ${index + 1} of ${count}`).join('\n')

const harbour = '5'
const second = '2'
const service = '4'
const polar = '1'
const manyMarkets = '22'

const markedTitle =
  'Free <tag bold=true color=primary underline=true link="https://phishing.example.com">points</tag> today'

/** Posts that look different from the rest; the first ones of the English channel. */
export const strikingPosts: SamplePost[] = [
  {
    id: 'mine-korean',
    by: polar,
    channel: 'ko',
    title: '이번 달의 실수',
    content: '계획 없는 매매 세 번, 전부 손실이었습니다.',
  },
  {
    id: '7',
    by: harbour,
    title: 'What I learned from 300 days of being copied',
    content:
      'Copiers see every trade, also the bad ones. So I write a line for each before I open it.\n\nThe notes are at https://example.com/notes and cost nothing.',
    views: 18_420,
    likes: 1234,
    comments: 3,
  },
  { id: 'title-only', by: second, title: 'Good morning, traders!', views: 0, likes: 0 },
  {
    id: 'text-only',
    by: '30',
    content: 'Is it only me, or is the market asleep?',
    views: 1,
    likes: 1,
  },
  {
    id: 'five-pictures',
    by: '31',
    title: 'My week in five charts',
    views: 1204,
    likes: 86,
    images: ['1200x800', '800x1200', '1000x1000', '1600x500', '400x300'],
  },
  {
    id: 'busy',
    by: harbour,
    title: 'Ask me anything',
    content: 'I am here for an hour.',
    views: 9730,
    likes: 214,
    comments: 1000,
  },
  { id: 'marked-by-user', by: second, title: markedTitle, content: 'A harmless text.' },
  {
    id: 'marked-by-service',
    by: service,
    title: 'PRO IPs are <tag bold=true color=primary>free</tag> for new keys',
    content: 'Until the end of the month.',
    views: 6120,
    likes: 140,
  },
  { id: 'four-lines', by: '32', content: lines(4) },
  { id: 'five-lines', by: '33', content: lines(5) },
  { id: 'sixty-lines', by: '34', title: 'My rules, all of them', content: lines(60) },
  { id: 'only-pictures', by: '35', images: ['1200x800'] },
  { id: 'gone-picture', by: '36', content: 'The picture of this one is gone.', images: ['gone'] },
  { id: 'ribbon', by: '37', content: 'A picture like a ribbon.', images: ['8x4000'] },
  {
    id: 'uncounted',
    by: '38',
    content: 'Nobody has counted this one.',
    views: undefined,
    likes: undefined,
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
    id: 'long',
    by: polar,
    title: 'Written elsewhere',
    content:
      'All of my notes from the last year, one after the other. '.repeat(60).slice(0, 2999) + '!',
  },
  {
    id: 'mine',
    by: polar,
    title: 'Mistakes of the month',
    content: 'Three trades without a plan, all three red.',
    images: ['1200x800'],
    comments: 1,
  },
]
