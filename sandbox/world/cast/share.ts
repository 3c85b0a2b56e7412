import type { CastMember } from '../samplePeople'

const keys = [{ exchange: 'binance', balance: 2500 }]

/** So many days that lead from 0 % to the last one's result. */
const towards = (last: number, days: number) => [
  ...Array.from({ length: days - 1 }, (_, day) => (last * day) / days + Math.sin(day) * 2),
  last,
]

/** People whose results and holdings a share card has to cope with. */
export const people: CastMember[] = [
  {
    user: { id: '3500', name: 'FirstResult', email: 'first-result@example.com' },
    keys,
    scores: [2.4],
    shares: [50, 20, 15, 10, 5],
  },
  {
    user: { id: '3501', name: 'ADayMore', email: 'day-more@example.com' },
    keys,
    scores: towards(8.25, 31),
    shares: [100],
  },
  {
    user: { id: '3502', name: 'NoResultYet', email: 'no-result@example.com' },
    keys,
    scores: [],
    shares: [70, 30],
  },
  {
    user: { id: '3503', name: 'EvenInTheEnd', email: 'even@example.com' },
    keys,
    scores: towards(0, 30),
    shares: [95, 3, 2],
  },
  {
    user: { id: '3504', name: 'JustAbove', email: 'just-above@example.com' },
    keys,
    scores: towards(0.001, 30),
    shares: [60, 50],
  },
  {
    user: { id: '3505', name: 'BelowNothing', email: 'below@example.com' },
    keys,
    scores: towards(-5, 30),
    shares: [130, 4, -12, -22],
  },
  {
    user: { id: '3506', name: 'BeyondMeasure', email: 'beyond@example.com' },
    keys,
    scores: towards(26_840.593, 30),
    shares: [],
  },
  {
    user: {
      id: '3507',
      name: 'WonderfulMoneyMaker[2026]',
      koreanName: '세상에서가장긴이름의트레이더',
      email: 'long-name@example.com',
      thumbnail: '',
      swing: 0.01,
      skill: 0.001,
    },
    keys,
  },
  {
    user: {
      id: '3508',
      name: 'NoCode',
      email: 'no-code@example.com',
      referralCode: '',
      skill: 0.001,
    },
    keys,
  },
]
