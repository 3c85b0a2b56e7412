type Optional<T> = T | undefined
type Id = Optional<string>
type Filter = { period?: string; sortType?: string }

// A key is the family, the builder's name and the arguments as they were given, absent ones included.
// Some names are spelled oddly; every reader and writer of a record has to spell them alike.
export const QueryCacheKeys = {
  league: {
    keyId: ['league'],
    getLeague: (leagueId: Id, userId: Id) => ['league', 'getLeague', leagueId, userId],
    getShowLeague: (language: Id) => ['league', 'getShowLeague', language],
    getPreviousLeague: (language: Id) => ['league', 'getPreviousLeague', language],
    getAllLeagues: (userId: Id, language: Id, isLogin: Optional<boolean>) => [
      'league',
      'getAllLeagues',
      userId,
      language,
      isLogin,
    ],
  },
  rank: {
    keyId: ['rank'],
    getRank: (
      filter: Filter,
      keyPart: string | boolean | undefined,
      language: Id,
      exchange: Id,
    ) => ['rank', 'getRank', filter.period, filter.sortType, keyPart, language, exchange],
    getFollowingRank: (userId: Id, filter: Filter, language: Id) => [
      'rank',
      'getFollowingRank',
      userId,
      filter.period,
      filter.sortType,
      language,
    ],
    getLeagueRank: (userId: Id, leagueId: Id, language: Id, followedOnly: Optional<boolean>) => [
      'rank',
      'getLeagueRank',
      userId,
      leagueId,
      language,
      followedOnly,
    ],
    getCopyLeaderRank: (filter: Filter, exchange: Id) => [
      'rank',
      'getCopyLeaderRank',
      filter,
      exchange,
    ],
    getTopCopyLeaders: () => ['rank', 'getTopCopyLeaders'],
    getCopyLeaderboard: (userId: Id, period: Id, exchange: Id) => [
      'rank',
      'getCopyLeaderboard',
      userId,
      period,
      exchange,
    ],
    getBookmarkedLeader: (userId: Id, exchange: Id) => [
      'rank',
      'getBookmarkedLeader',
      userId,
      exchange,
    ],
  },
  // The language comes first here, so that one prefix reaches all news of a language.
  news: {
    keyId: ['news'],
    getCoinPrices: () => ['news', 'getCoinPrices'],
    getTrending: (language: Id) => ['news', language, 'getTrending'],
    getLivePosts: (language: Id) => ['news', language, 'getLivePosts'],
    getEvents: (language: Id) => ['news', language, 'getEvents'],
  },
  announcements: {
    keyId: ['announcements'],
    getAnnouncements: (category: Id, pageSize: Optional<number>) => [
      'announcements',
      'getAnnouncements',
      category,
      pageSize,
    ],
  },
  profileOther: {
    keyId: ['profileOther'],
    getProfileOther: (userId: Id, viewerId: Id) => [
      'profileOther',
      'getProfileOther',
      userId,
      viewerId,
    ],
  },
  // Who reads stands last: hearts are theirs, and some posts are for followers only.
  timeline: {
    keyId: ['timeline'],
    getFeeds: (feedType: Id, channel: Id, viewerId: Id) => [
      'timeline',
      'getFeeds',
      feedType,
      channel,
      viewerId,
    ],
    getUserFeeds: (userId: Id, viewerId: Id) => ['timeline', 'getUserFeeds', userId, viewerId],
    getFeaturedPosts: (channel: Id, viewerId: Id) => [
      'timeline',
      'getFeaturedPosts',
      channel,
      viewerId,
    ],
    getPostDetail: (postId: Id, viewerId: Id) => ['timeline', 'getPostDetail', postId, viewerId],
    getComments: (postId: Id, viewerId: Id) => ['timeline', 'getComments', postId, viewerId],
    getReplies: (commentId: Id, viewerId: Id) => ['timeline', 'getReplies', commentId, viewerId],
  },
  mine: {
    keyId: ['mine'],
    getMe: (userId: Id) => ['mine', 'getMe', userId],
    getProfile: (userId: Id) => ['mine', 'getProfile', userId],
    getCopyLeaders: (userId: Id) => ['mine', 'getCopyLeaders', userId],
    getCopyBots: (userId: Id) => ['mine', 'getCopyBots', userId],
  },
  blockUser: {
    keyId: ['blockUser'],
    getBlockUser: (userId: Id) => ['blockUser', 'getBlockUser', userId],
  },
  followingUser: {
    keyId: ['followingUser'],
    getSimpleFollowingUsers: (userId: Id) => ['followingUser', 'getSimpleFollowingUsers', userId],
  },
  bookmarkedLeader: {
    keyId: ['bookmarkedLeader'],
    getBookmarkedLeader: (userId: Id) => ['bookmarkedLeader', 'getBookmarkedLeader', userId],
    getBookmarkedLeaderPositive: (userId: Id) => [
      'bookmarkedLeader',
      'getBookmarkedLeaderPositive',
      userId,
    ],
  },
  copyBot: {
    keyId: ['copyBot'],
    getCopyBot: (userId: Id, copyBotId: Id) => ['copyBot', 'getCopyBot', userId, copyBotId],
    getCopyBotHistory: (userId: Id, keyId: Id) => ['copyBot', 'getCopyBotHistory', userId, keyId],
    getCopierStats: () => ['copyBot', 'getCopierStats'],
    getCopierPrevious: (userId: Id) => ['copyBot', 'getCopierPrevious', userId],
  },
  leader: {
    keyId: ['leader'],
    getLeaderPortfolio: (leaderId: Id) => ['leader', 'getLeaderPortfolio', leaderId],
    getLeaderEarning: (keyId: Id, period: Id) => ['leader', 'getLeaderEarning', keyId, period],
    getLeaderPaymentHistory: (userId: Id) => ['leader', 'getLeaderPaymentHistory', userId],
    getLeaderHistory: (keyId: Id, historyType: Id) => [
      'leader',
      'getLeaderHistory',
      keyId,
      historyType,
    ],
    getLeaderJoin: (userId: Id) => ['leader', 'getLeaderJoin', userId],
  },
  point: {
    keyId: ['point'],
    getPoint: (userId: Id) => ['point', 'getPoint', userId],
  },
  Apikey: {
    keyId: ['Apikey'],
    getApiKeys: (userId: Id) => ['Apikey', 'getApiKeys', userId],
  },
}
