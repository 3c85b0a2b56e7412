import type { messenger as Messenger } from './messenger'

const mockCalls: string[] = []
const mockNote =
  (name: string) =>
  async (...values: unknown[]) =>
    void mockCalls.push([name, ...values.map(value => JSON.stringify(value))].join(' '))

jest.mock('@intercom/intercom-react-native', () => ({
  __esModule: true,
  default: {
    logout: mockNote('log out'),
    loginUnidentifiedUser: mockNote('let a visitor in'),
    loginUserWithUserAttributes: mockNote('let in'),
    setUserJwt: mockNote('prove'),
    updateUser: mockNote('tell'),
    present: mockNote('open'),
  },
}))

/** The store lasts; everything else begins anew. */
async function startApp(): Promise<typeof Messenger> {
  let started: typeof Messenger | undefined
  mockCalls.length = 0
  await jest.isolateModulesAsync(async () => {
    started = (await import('./messenger')).messenger
  })
  return started!
}

const mockStore = new Map<string, string>()
jest.mock('@/core/storage/store', () => ({
  ...jest.requireActual('@/core/storage/store'),
  kvGetString: (key: string) => mockStore.get(key) ?? null,
  kvSetString: (key: string, value: string) => mockStore.set(key, value),
  kvRemove: (key: string) => mockStore.delete(key),
}))

test('a visitor stays one over a restart, until somebody else is current, and is told nothing of', async () => {
  const first = await startApp()
  await first.login('7')
  await first.updateUser({ email: 'ann@example.com' })
  await first.present()
  expect(mockCalls.join()).not.toContain('ann')
  expect(mockCalls).toContain('let a visitor in')

  const second = await startApp()
  await second.login('7')
  await second.present()
  expect(mockCalls).toEqual(['tell {"languageOverride":"en"}', 'open'])

  const third = await startApp()
  await third.login('8')
  expect(mockCalls).toEqual(['log out'])
})

test('who can prove who they are is let in by name, if need be with the next press', async () => {
  const messenger = await startApp()
  const proof = jest.fn().mockResolvedValueOnce(undefined).mockResolvedValue('signed')
  await expect(messenger.login('7', proof)).rejects.toThrow()
  await messenger.updateUser({ name: 'Ann' })
  mockCalls.length = 0
  await messenger.present()
  expect(mockCalls).toEqual([
    'prove "signed"',
    'let in {"userId":"7"}',
    'tell {"userId":"7","name":"Ann","customAttributes":{}}',
    'open',
  ])
})
