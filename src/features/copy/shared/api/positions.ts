/** Something that lies on the leader's key, priced in US dollars. */
export type LeaderAsset = { symbol: string; amount: number; current_price: number; logo?: string }

/** A position above 0 is long, any other short. */
export type LeaderPosition = LeaderAsset & {
  avg_buy_price: number
  unrealised_pnl: number
  /** In percent. */
  profit: number
}
