/** What kind of list a ranking row stands in. */
export type RankItemType = 'user' | 'my' | 'all' | 'hot' | 'league' | 'me' | 'home_top'
