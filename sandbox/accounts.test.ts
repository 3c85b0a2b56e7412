import { useSandbox } from './testing'

const { ask, call, data, origin, reset, signIn } = useSandbox()
beforeEach(reset)

test('a user has a record of their own until they sign out', async () => {
  const trader = await signIn('trader@example.com')
  const leader = await signIn('leader@example.com')
  expect((await data('GET /me', { token: trader })).email).toBe('trader@example.com')
  await ask('POST /logout', { token: trader })
  expect(await ask('GET /me', { token: trader })).toMatchObject({ status: 5001 })
  expect((await data('GET /me', { token: leader })).email).toBe('leader@example.com')
})

test('a deleted account learns so from its record, on every device', async () => {
  const devices = [await signIn('trader@example.com'), await signIn('trader@example.com')]
  await ask('DELETE /account', { token: devices[0] })
  for (const token of devices)
    expect(await ask('GET /me', { token })).toMatchObject({ status: 5013 })
})

test('a refusal is told in the language of the caller', async () => {
  const answer = await fetch(`${origin()}/v3/me`, { headers: { Language: 'ko' } })
  expect(await answer.json()).toEqual({
    status: 5001,
    error: '사용자 인증에 실패했습니다. 앱을 재시작해 주세요.',
  })
})

test('Koreans read sample texts in Korean, and what somebody has written as it was written', async () => {
  const token = await signIn('trader@example.com')
  const namesOfKeys = async () => {
    const { keys } = await data('GET /me', { token, language: 'ko' })
    return keys.map(({ name }: { name: string }) => name)
  }
  expect(await namesOfKeys()).toEqual(['메인', '장기 투자', ''])
  await ask('POST /key/edit', { token, body: { id: 'k1-3', name: 'Main' } })
  expect(await namesOfKeys()).toEqual(['메인', '장기 투자', 'Main'])
})

test.each([
  ['선물 단타, 손절은 칼같이.', 'en', 'Short futures trades, strict stops.'],
  [
    'Swing trades, tight stops. I post my mistakes too.',
    'ko',
    '스윙 위주, 손절은 짧게. 실수한 매매도 공유합니다.',
  ],
  ['BTC first, everything else second.', 'ko-KR', '비트코인이 먼저, 나머지는 그다음.'],
  ['선물 단타, 손절은 칼같이.', 'ja', '(ko → ja) 선물 단타, 손절은 칼같이.'],
  ['My own words.', 'en', 'My own words.'],
])('a memo is translated: %s into %s', async (text, target, translated) => {
  const answer = await call('POST /translate', { body: { text, target } })
  expect(await answer.json()).toMatchObject({ text: translated })
})

test('a profile, the graph behind it and the list of keys tell the same story', async () => {
  const token = await signIn('trader@example.com')
  const profile = await data('GET /user/profile/1', { token })
  const graph = await data('GET /pgraph/1?d=30&filter=')
  const keys: { latest_balance: number }[] = await data('GET /user/keys/1', { token })
  const assets: { is_margin: boolean; current_value: number }[] = profile.key_summary.flatMap(
    (key: { assets: object[] }) => key.assets,
  )
  const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)
  expect(graph).toHaveLength(30)
  expect(graph.at(-1).score).toBeCloseTo(profile.monthly_score, 1)
  for (const total of [
    graph.at(-1).balance,
    sum(keys.map(key => key.latest_balance)),
    sum(assets.filter(asset => !asset.is_margin).map(asset => asset.current_value)),
  ])
    expect(total).toBeCloseTo(profile.total_value, 1)
})

test('an uploaded picture is served under its public address, and its slot is used up', async () => {
  const token = await signIn('trader@example.com')
  const [{ image_url, upload_url }] = await data('GET /image/sign?c=1', { token })
  const upload = () => fetch(upload_url, { method: 'PUT', body: new Uint8Array([1, 2, 3]) })
  expect((await upload()).status).toBe(200)
  expect((await upload()).status).toBe(403)
  const picture = await fetch(`${image_url}?type=webp&width=250`)
  expect([...new Uint8Array(await picture.arrayBuffer())]).toEqual([1, 2, 3])
})
