import type { Text } from '../../bothLanguages'

/** What a sample post says, and what stands under it. */
export type PostText = {
  title?: string
  content: string
  /** What the price did in the chart that comes with it. */
  chart?: ChartShape
  /** The coin of the chart, where the text names one itself. */
  coin?: string
  threads?: Thread[]
}

export type ChartShape = 'range' | 'spike' | 'breakout' | 'flag' | 'slide'

/** Whose price did so lately: each coin has one chart, whoever shows it. */
export const chartCoins: Record<ChartShape, [string, ...string[]]> = {
  range: ['XRP', 'SOL', 'LINK'],
  spike: ['DOGE'],
  breakout: ['SUI', 'ADA', 'BTC'],
  flag: ['AVAX', 'ETH'],
  slide: ['BNB'],
}

/** A comment and its replies: the first is by the writer of the post, the second by whoever has commented. */
export type Thread = [comment: Text, ...replies: string[]]
