/*
 * Checks which leagues get a page, and in what order, for leagues placed by hours around the
 * present. Each row of the table gives the leagues, the campaign and the ids expected.
 */
import type { CampaignRecord } from '@/features/news/api/campaigns'
import { chooseLeagues } from './chooseLeagues'

const HOUR = 3600
const now = Date.now() / 1000
/**
 * Start and end are hours from now, negative for the past, turned into seconds.
 */
const league = (id: string, start: number, end: number, rank = 0) => ({
  id,
  rank,
  start_at: now + start * HOUR,
  end_at: now + end * HOUR,
})
const promoting = (action: string, action_type = 'league') =>
  ({ action, action_type }) as CampaignRecord

const running = league('running', -24, 48)
/**
 * The grace of three days is 72 hours, so 71 hours after its end a league still counts and after
 * 73 it doesn't.
 */
const justOver = league('just over', -200, -71)
const next = league('next', 30, 300)
const later = league('later', 200, 300)
const longOver = league('long over', -200, -73, 2)
/**
 * Its rank of 1 beats the 2 above, which decides when all are over.
 */
const overToo = league('over too', -300, -99, 1)

test.each([
  [[next, running, justOver, longOver], null, ['running', 'just over']],
  [[later, longOver, next], null, ['later', 'next']],
  [[longOver, overToo], null, ['over too']],
  [[], promoting('next'), []],
  [[next, running], promoting('next'), ['running', 'next']],
  [[next, running], promoting('next', 'post'), ['running']],
  // Promoted or not, a league has one page, and none once it is over.
  [[running, justOver, longOver], promoting('running'), ['running', 'just over']],
  [[running, longOver], promoting('long over'), ['running']],
  [[next, later], promoting('next'), ['next', 'later']],
])('%# chooses the leagues with a page', (leagues, campaign, expected) => {
  expect(chooseLeagues(leagues, campaign).map(({ id }) => id)).toEqual(expected)
})
