import { useSandbox } from './testing'

const { ask, data, reset, signIn } = useSandbox()
afterEach(reset)

const face = { copy_lead_name: 'Fresh_Start', min_copy_balance: 450, max_copier: 10 }

test('a key leads, is changed and stops, and everybody sees it', async () => {
  const token = await signIn('candidate@example.com')
  const id = 'k2102-1'
  const stateOfKey = async () => {
    const keys: { id: string }[] = await data('GET /copyleader/join', { token })
    return keys.find(key => key.id === id)
  }
  const namesOnBoard = async () => {
    const pages = await Promise.all(
      [0, 50, 100, 150].map(offset => data(`GET /copyleader/rank?r=1000&e=&o=${offset}`)),
    )
    return pages.flat().map(({ name }: { name: string }) => name)
  }
  expect(await stateOfKey()).toMatchObject({ lead_state: [1] })

  await data('POST /copyleader/join', { token, body: { id, ...face } })
  expect(await stateOfKey()).toMatchObject({ lead_state: [2] })
  expect(await namesOnBoard()).toContain('Fresh_Start')
  expect((await data('GET /copyleader/me', { token })).keys).toMatchObject([{ id, copier: 0 }])

  const change = {
    id,
    copy_lead_name: 'fresh_start',
    leader_status: 'Hello',
    min_copy_balance: 200,
  }
  expect(await data('POST /key/edit', { token, body: change })).toEqual({ success: true })
  await data('POST /key/edit', { token, body: { id, leader_status: '' } })
  expect(await data(`GET /copyleader/portfolio/${id}`)).toMatchObject({
    name: 'fresh_start',
    status: '',
    min_balance: 200,
  })

  expect(await data('POST /copyleader/stop', { token, body: { id } })).toEqual({ success: true })
  expect(await ask(`GET /copyleader/portfolio/${id}`)).toMatchObject({ status: 6008 })
  expect(await namesOnBoard()).not.toContain('fresh_start')
  const { lead_state, blocked_until } = (await stateOfKey()) as unknown as Record<string, string>
  expect(lead_state).toEqual([7])
  expect((Date.parse(blocked_until!) - Date.now()) / 86_400_000).toBeCloseTo(14, 2)
  expect(await ask('POST /copyleader/join', { token, body: { id, ...face } })).toMatchObject({
    status: 6013,
  })
})

test.each([
  ['without a name', { copy_lead_name: '' }, 5004],
  ['with a blank in the name', { copy_lead_name: 'Fresh Start' }, 5000],
  ["with somebody else's name", { copy_lead_name: 'harbourleader' }, 5012],
  ['with too long a memo', { leader_status: 'x'.repeat(601) }, 5000],
  ['with too small a minimum', { min_copy_balance: 199 }, 5000],
  ['with cents in the minimum', { min_copy_balance: 250.5 }, 5000],
  ['with a minimum above the balance', { id: 'k2102-2', min_copy_balance: 1001 }, 6010],
  ['with a picture from elsewhere', { thumbnail: 'https://example.com/a.png' }, 5000],
  ["with somebody else's key", { id: 'k5-1' }, 5000],
  ['with a key that is too new', { id: 'k2102-8' }, 6009],
])('nobody leads %s', async (_, more, status) => {
  const token = await signIn('candidate@example.com')
  const body = { id: 'k2102-1', ...face, ...more }
  expect(await ask('POST /copyleader/join', { token, body })).toMatchObject({ status })
  expect((await data('GET /copyleader/me', { token })).keys).toEqual([])
})

test('only the owner reads the copiers, changes the leader and stops it', async () => {
  const token = await signIn('trader@example.com')
  const id = 'k2101-1'
  const answers = [
    await ask(`GET /copyleader/copiers/${id}?limit=50`, { token }),
    await ask('POST /key/edit', { token, body: { id, copy_lead_name: 'Mine_Now' } }),
    await ask('POST /copyleader/stop', { token, body: { id } }),
  ]
  expect(answers.map(({ status }) => status)).toEqual([5024, 5000, 5024])
  const { name, copiers, expected_pay } = await data(`GET /copyleader/portfolio/${id}`)
  expect([name, copiers]).toEqual(['NorthStar', 7])

  const owner = await signIn('twin@example.com')
  const rows: { expected_pay: number }[] = await data(`GET /copyleader/copiers/${id}?limit=50`, {
    token: owner,
  })
  const expected = rows.reduce((sum, row) => sum + Math.max(0, row.expected_pay), 0)
  expect(expected).toBeCloseTo(expected_pay)
})

test('a leader trades as often on the page as on the profile, and risks as much in the list', async () => {
  const listed = await data('GET /copyleader/rank?r=1000&e=&o=0')
  for (const { id, user_id, risk_level } of listed.slice(0, 8)) {
    const { tf, risk_level: onPage } = await data(`GET /copyleader/portfolio/${id}`)
    const { analytics } = await data(`GET /user/profile/${user_id}`)
    expect(Math.abs(analytics.average_trade_count_per_month - tf * 30)).toBeLessThanOrEqual(2)
    const notes = [analytics.volatility_note, analytics.max_draw_down_note]
    const level = notes.every(note => note === 'low') ? 0 : notes.some(isHigh) ? 2 : 1
    expect([risk_level, onPage]).toEqual([level, level])
  }
})

const isHigh = (note: string) => note !== 'low' && note !== 'normal'

test('what a leader earned today is the same on the page and in the list', async () => {
  const token = await signIn('fan@example.com')
  for (const id of ['k2101-1', 'k2123-1', 'k5-1']) {
    const { asset_summary } = await data(`GET /copyleader/portfolio/${id}`)
    const [today] = await data(`GET /copyleader/earning/${id}?from=0&limit=30&when=daily`, {
      token,
    })
    expect(today.earning).toBeCloseTo(asset_summary[1].earning, 1)
  }
})
