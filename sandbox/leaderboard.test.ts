import { useSandbox } from './testing'

type Row = {
  id: string
  rank: number
  rank_change: number
  score: number
  earn: number
  thumbnail: string
  created_at: number
  flags: string[]
  badges: string[]
  active_exchanges: string[]
}
type League = {
  id: string
  name: string
  end_at: number
  is_active: boolean
  is_joined: boolean
  members_count: number
  my_league_rank: number
  my_league_score: number
}

const { call, ask, data, reset, signIn } = useSandbox()

/** All rows of a ranking, page by page until an empty one. */
async function everyRow(address: string, token?: string) {
  const rows: Row[] = []
  for (;;) {
    const page: Row[] = await data(`GET ${address}&o=${rows.length}`, { token })
    expect(page.length).toBeLessThanOrEqual(50)
    if (page.length === 0) return rows
    rows.push(...page)
  }
}

describe('rankings', () => {
  test('the overall ranking has everybody once and in order', async () => {
    const rows = await everyRow('/rank?r=1000&e=')
    expect(rows.map(({ rank }) => rank)).toEqual(rows.map((_, index) => index + 1))
    expect(new Set(rows.map(({ id }) => id)).size).toBe(rows.length)
    expect(rows.map(({ score }) => score)).toEqual(
      rows.map(({ score }) => score).toSorted((a, b) => b - a),
    )
  })

  test.each([
    ['korbit', 20],
    ['coinone', 21],
    ['gateio', 0],
  ])('%s has %i traders', async (exchange, count) => {
    expect(await everyRow(`/rank?r=1000&e=${exchange}`)).toHaveLength(count)
  })

  test.each([
    ['trader@example.com', true],
    ['leader@example.com', true],
    ['small@example.com', false],
    ['second@example.com', false],
  ])('%s has the same place everywhere', async (email, isRanked) => {
    const token = await signIn(email)
    const [id = ''] = token.split('.')
    const profile = await data(`GET /user/profile/${id}`, { token })
    expect(profile.all_time_rank > 0).toBe(isRanked)

    const { 1: day, 30: month, 1000: ever } = profile.profit_summary
    const orders: [query: string, rank: number, score: number][] = [
      ['r=1', day.rank, day.profit],
      ['r=30&so=aprofit', month.rank, month.adjusted_profit],
      ['r=1000', ever.rank, ever.profit],
      ['r=1000', profile.all_time_rank, profile.all_time_score],
      ['r=1000&so=balance', profile.balance_rank, profile.total_value],
    ]
    for (const [query, rank, score] of orders) {
      const expected = rank === 0 ? undefined : expect.objectContaining({ rank, score })
      const own = (rows: Row[]) => rows.find(row => row.id === id)
      expect(own(await everyRow(`/rank?${query}&e=`))).toEqual(expected)
      const hasCircle = profile.following > 0
      const circle: Row[] = await data(`GET /frank/${id}?${query}`, { token })
      expect(own(circle)).toEqual(hasCircle ? expected : undefined)
    }
  })

  test('the rows that somebody sees at first have every look', async () => {
    const token = await signIn('trader@example.com')
    const rows: Row[] = [
      ...(await data('GET /rank?r=1000&o=0&e=')).slice(0, 10),
      ...(await data('GET /frank/1?r=1000', { token })),
    ]
    const known = (await data('GET /exchanges')).map(({ name }: { name: string }) => name)
    const looks: Record<string, (row: Row) => boolean> = {
      new: row => Date.now() / 1000 - row.created_at < 86_400 && row.rank_change === 0,
      risen: row => row.rank_change === 1,
      fallen: row => row.rank_change < 0,
      huge: row => row.score === 26_840.593,
      zero: row => row.score === 0 && row.earn === 0 && row.rank > 0,
      negative: row => row.score < 0 && row.earn < 0,
      unranked: row => row.rank === 0,
      faceless: row => row.thumbnail === '',
      flags: row => row.flags.length > 1 && row.badges.length > 1,
      exchange: row => row.active_exchanges.some(name => !known.includes(name)),
    }
    const missing = Object.keys(looks).filter(look => !rows.some(looks[look]!))
    expect(missing).toEqual([])
  })

  test.each([
    ['second@example.com', { 17: false, 18: true, 22: false }],
    ['trader@example.com', { 17: false, 18: true, 22: true }],
    ['manager@example.com', { 17: true, 18: true, 22: true }],
  ])('%s reads what those have earned whose balance is open', async (email, isTold) => {
    const rows: Row[] = await data('GET /rank?r=1000', { token: await signIn(email) })
    const told = rows.filter(({ id }) => id in isTold).map(({ id, earn }) => [id, earn !== 0])
    expect(Object.fromEntries(told)).toEqual(isTold)
  })

  test('the leader whom somebody copies stands among the others', async () => {
    const token = await signIn('trader@example.com')
    const { bots } = await data('GET /copier/mine', { token })
    for (const path of ['/rank', '/copyleader/rank'])
      expect(await data(`GET ${path}?r=1000`)).toContainEqual(
        expect.objectContaining({ name: bots[0].leader_name }),
      )
  })

  test('copy leaders end with an empty page, and the favourites are some of them', async () => {
    const token = await signIn('trader@example.com')
    const leaders = await everyRow('/copyleader/rank?r=1000&e=')
    expect(leaders.length).toBeGreaterThan(50)
    const graphs = leaders.map(row => (row as { simple_graph?: number[] }).simple_graph?.length)
    expect(new Set(graphs.slice(0, 4))).toEqual(new Set([30]))
    const favourites: Row[] = await data('GET /copyleader/rank/favorites?e=', { token })
    const marked: string[] = await data('GET /leader/bookmark/simple', { token })
    expect(favourites.map(({ id }) => id).toSorted()).toEqual(marked.toSorted())
    for (const favourite of favourites) expect(leaders).toContainEqual(favourite)
  })
})

describe('leagues', () => {
  test('each page starts where the last one ended, and the counts agree', async () => {
    const first: League[] = await data('GET /league?endBefore=0')
    const cursor = Math.min(...first.map(league => league.end_at).filter(end => end > 0))
    const second: League[] = await data(`GET /league?endBefore=${cursor}`)
    const all = [...first, ...second]
    expect(second.length).toBeGreaterThan(0)
    expect(new Set(all.map(({ id }) => id)).size).toBe(all.length)

    const { leagues } = await data('GET /leagues/show')
    const shown = leagues.map(({ id }: League) => id)
    const earlier = all.filter(({ id, is_active }) => is_active && !shown.includes(id))
    expect(await data('GET /leagues/previous?before=0')).toEqual({ count: earlier.length })
  })

  test('joining gives a place in the standings', async () => {
    const token = await signIn('trader@example.com')
    const league = (): Promise<League> => data('GET /league/open-cup', { token })
    const before = await league()
    expect(before).toMatchObject({ is_joined: false, my_league_rank: 0 })
    expect(await data('POST /ljoin', { body: { league_id: 'open-cup' }, token })).toEqual({
      success: true,
    })
    const after = await league()
    expect(after).toMatchObject({ is_joined: true, members_count: before.members_count + 1 })
    const own = { id: '1', rank: after.my_league_rank, score: after.my_league_score }
    const standings = await everyRow('/rank?r=1000&l=open-cup')
    expect(standings).toHaveLength(after.members_count)
    expect(standings[own.rank - 1]).toMatchObject(own)
    expect(await data('GET /frank?r=1000&o=0&l=open-cup', { token })).toContainEqual(
      expect.objectContaining(own),
    )
  })

  test.each([
    ['gateio-launch', 5039, 'your Gate.io account'],
    ['late-entry', 5040, 'registration date has passed'],
    ['whales', 5041, 'minimum balance'],
    ['second-chance', 5042, 'already joined'],
    ['invitation', 5028, 'requirements'],
    ['silent', 5099, ''],
  ])('%s refuses with %i', async (league_id, status, text) => {
    const token = await signIn('trader@example.com')
    const answer = await ask('POST /ljoin', { body: { league_id }, token })
    expect(answer).toEqual({ status, error: text && expect.stringContaining(text) })
    expect(await data(`GET /league/${league_id}`, { token })).toMatchObject({ is_joined: false })
  })

  test('one league breaks down', async () => {
    const token = await signIn('trader@example.com')
    const answer = await call('POST /v3/ljoin', { body: { league_id: 'broken' }, token })
    expect(answer.status).toBe(500)
  })

  test('deleting the key that a place was taken with gives the place up for good', async () => {
    const token = await signIn('trader@example.com')
    const { affected_league } = await data('GET /key/delete/k1-3', { token })
    expect(affected_league).toEqual(['Bybit Sprint'])
    await ask('DELETE /key/k1-3', { token })
    expect(await data('GET /league/bybit-sprint', { token })).toMatchObject({ is_joined: false })
    const again = await ask('POST /ljoin', { body: { league_id: 'bybit-sprint' }, token })
    expect(again.status).toBe(5042)
    await reset()
  })
})

test('a search finds users and copy leaders, whatever the text holds', async () => {
  const found = await data('GET /search/HARBOURL')
  expect(found).toMatchObject([
    { id: 'k5-1', name: 'HarbourLeader', is_leader: true, exchange: 'okex' },
    { id: 5, name: 'HarbourLeader', is_leader: false },
  ])
  expect(await data('GET /search/captain%5Fmarlo')).toHaveLength(1)
  expect(await data('GET /search/a%2Fb%3F%25')).toEqual([])
})

test('following a trader shows the exact figures', async () => {
  const token = await signIn('second@example.com')
  const masked = async () => {
    const all: { user_id: string; is_masked: boolean; earning: number }[] = await data(
      'GET /recommendation/traders?limit=0',
      { token },
    )
    return all.find(({ user_id }) => user_id === '22')!
  }
  expect(await masked()).toMatchObject({ is_masked: true })
  expect(await ask('GET /user/masked/22', { token })).toMatchObject({ status: 5024 })
  await ask('POST /follow', { body: { followee_id: '22' }, token })
  const { balance, earning } = await data('GET /user/masked/22', { token })
  expect(await masked()).toMatchObject({ is_masked: false, current_balance: balance, earning })
})
