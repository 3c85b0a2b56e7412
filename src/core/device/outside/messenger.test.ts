import { SECOND } from '@/core/config/time'
import { navigationRef } from '@/core/navigation/navigation'
import { awaitedHelp, cellStore } from '@/core/state/cells'
import { inAppBrowser } from '../inAppBrowser'
import { supportMessenger } from '../supportMessenger'
import type { messenger as Messenger } from './messenger'

const mockCalls: string[] = []
/** What the messenger does with a call in place of answering it at once. */
const mockAnswers: Record<string, (() => Promise<void>) | undefined> = {}
const mockNote =
  (name: string) =>
  async (...values: unknown[]) => {
    mockCalls.push([name, ...values.map(value => JSON.stringify(value))].join(' '))
    await mockAnswers[name]?.()
  }

jest.mock('@intercom/intercom-react-native', () => ({
  __esModule: true,
  default: {
    logout: mockNote('log out'),
    loginUnidentifiedUser: mockNote('let a visitor in'),
    loginUserWithUserAttributes: mockNote('let in'),
    setUserJwt: mockNote('prove'),
    updateUser: mockNote('tell'),
    present: mockNote('open'),
    sendTokenToIntercom: mockNote('name the phone'),
  },
}))

jest.mock('./services', () => {
  const { inTurn } = jest.requireActual<typeof import('../inTurn')>('../inTurn')
  const load = async () => {
    const { messenger } = await import('./messenger')
    return () => messenger
  }
  return { outsideServices: { messenger: inTurn(load) } }
})

jest.mock('../inAppBrowser', () => ({ inAppBrowser: { open: jest.fn(async () => {}) } }))
jest.mock('../pushMessaging', () => ({ pushMessaging: { getToken: async () => 'of this phone' } }))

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

const press = async (messenger: typeof Messenger) => {
  await messenger.letIn()
  await messenger.present()
}

test('a visitor stays one over a restart, until somebody else is current, and is told nothing of', async () => {
  const first = await startApp()
  await first.login('7')
  first.updateUser({ email: 'ann@example.com' })
  await press(first)
  expect(mockCalls.join()).not.toContain('ann')
  expect(mockCalls).toContain('let a visitor in')

  const second = await startApp()
  await second.login('7')
  await press(second)
  // The phone has another name by now, or couldn't be named at first.
  expect(mockCalls).toContain('name the phone "of this phone"')
  expect(mockCalls).not.toContain('let a visitor in')

  const third = await startApp()
  await third.login('8')
  expect(mockCalls).toEqual(['log out'])
})

test('who can prove who they are is let in by name, if need be with the next press', async () => {
  const messenger = await startApp()
  const proof = jest.fn().mockResolvedValueOnce(undefined).mockResolvedValue('signed')
  await expect(messenger.login('7', proof)).rejects.toThrow()
  messenger.updateUser({ name: 'Ann' })
  mockCalls.length = 0
  await press(messenger)
  expect(mockCalls).toEqual([
    'prove "signed"',
    'let in {"userId":"7"}',
    'tell {"userId":"7","name":"Ann","customAttributes":{}}',
    'name the phone "of this phone"',
    'open',
  ])
})

describe('with a messenger that is silent', () => {
  const later = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * SECOND)
  const opened = () => [
    ...mockCalls.filter(call => call === 'open'),
    ...jest.mocked(inAppBrowser.open).mock.calls.flat(),
  ]
  const page = expect.stringMatching(/^https:/)
  const isAwaited = () => cellStore.get(awaitedHelp) !== undefined

  /** Nobody is logged in yet, and the messenger doesn't answer the call until it is let. */
  async function silence(call: string) {
    let answer = () => {}
    mockAnswers[call] = () => new Promise(resolve => (answer = resolve))
    supportMessenger.logout()
    await later(0)
    mockCalls.length = 0
    return () => answer()
  }

  beforeEach(() => {
    jest.useFakeTimers()
    jest.spyOn(console, 'warn').mockImplementation(() => {})
    jest.mocked(inAppBrowser.open).mockClear()
  })
  afterEach(() => {
    Object.keys(mockAnswers).forEach(call => delete mockAnswers[call])
    jest.restoreAllMocks()
    jest.useRealTimers()
  })

  test('Help waits for nothing that support may know besides', async () => {
    await silence('tell')
    supportMessenger.present()
    await later(0)
    expect(opened()).toEqual(['open'])
  })

  test('Help opens on the web, whatever waits before it, and a late answer opens nothing more', async () => {
    const answer = await silence('let a visitor in')
    supportMessenger.present()
    await later(6)
    supportMessenger.present()
    expect(isAwaited()).toBe(true)
    await later(4)
    expect(opened()).toEqual([page])
    expect(isAwaited()).toBe(false)
    answer()
    await later(20)
    expect(opened()).toEqual([page])

    delete mockAnswers['let a visitor in']
    supportMessenger.present()
    await later(0)
    expect(opened()).toEqual(['open', page])
  })

  test.each([
    ['answers', 3],
    ['is given up', 11],
  ])('nothing opens over what the user does when it %s', async (_what, seconds) => {
    let place = 'account'
    jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
    jest.spyOn(navigationRef, 'getRootState').mockReturnValue(undefined as never)
    jest
      .spyOn(navigationRef, 'getCurrentRoute')
      .mockImplementation(() => ({ key: place, name: 'Account' }))
    const answer = await silence('let a visitor in')
    supportMessenger.present()
    await later(1)
    place = 'a bot'
    await later(seconds)
    answer()
    await later(20)
    expect(opened()).toEqual([])
    expect(isAwaited()).toBe(false)
  })

  test('who is let in after the log-out isn’t there for the next user', async () => {
    const answer = await silence('let a visitor in')
    supportMessenger.present()
    await later(11)
    supportMessenger.login('8')
    await later(0)
    answer()
    delete mockAnswers['let a visitor in']
    await later(0)
    mockCalls.length = 0
    supportMessenger.present()
    await later(0)
    expect(mockCalls).toContain('let a visitor in')
  })
})
