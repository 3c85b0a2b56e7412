import type { CastMember } from '../samplePeople'

/** People whose account tab has something to say, and whose settings are kept in another way. */
export const people: CastMember[] = [
  {
    user: {
      id: '3201',
      name: 'FirstDays',
      email: 'first-days@example.com',
      thumbnail: '',
      flags: [],
    },
    age: 2,
  },
  {
    user: { id: '3202', name: 'ManyTroubles', email: 'troubles@example.com', swing: 0.01 },
    keys: [
      { name: 'In error', exchange: 'binance', isActive: false, balance: 0 },
      { name: 'Ends in 30 days', exchange: 'upbit', expiresIn: 30, balance: 2_300 },
      {
        name: 'Permissions missing',
        exchange: 'bybit',
        missingPermissions: ['Read account'],
        balance: 880.25,
      },
      { name: 'No IPs', exchange: 'binance', hasIp: false, hasFixedIp: false, balance: 410 },
      { name: 'Copies', exchange: 'okex', balance: 3_000 },
      { name: 'Copied', exchange: 'bitget', balance: 1_200 },
    ],
    bots: [
      { key: 5, started: 20, earning: 182.4, dueIn: 30 },
      { key: 6, started: 30, ended: 8, earning: 96, invoices: [{ profit: 96, made: 8 }] },
    ],
  },
  {
    user: {
      id: '3203',
      name: 'TrueOrFalse',
      email: 'true-false@example.com',
      preferences: {
        ads_msg_enabled: 0,
        ads_msg_night_enabled: 0,
        auto_join_league: true,
        rank_share_enabled: false,
        portfolio_msg_enabled: true,
        follow_msg_enabled: false,
        official_posts_enabled: true,
        api_name_included: false,
      },
    },
  },
  {
    user: {
      id: '3204',
      name: 'SpyModeUser',
      email: 'spy@example.com',
      privacyLevel: 3,
      preferences: { auto_join_league: 1, rank_share_enabled: null },
    },
  },
  {
    user: {
      id: '3205',
      name: 'FewSettings',
      email: 'few-settings@example.com',
      preferences: { language: 'en' },
    },
  },
]
