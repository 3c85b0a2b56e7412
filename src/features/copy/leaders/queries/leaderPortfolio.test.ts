import { act, renderHook, waitFor } from '@testing-library/react-native'
import { Alert } from '@/core/feedback/Alert'
import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import { fakeService, httpStatus, refusal } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import { withQueries } from '@/testing/withQueries'
import { editLeader, useCacheGetLeaderPortfolio } from './leaderPortfolio'

const leader = { id: 'k1', name: 'Old', status: 'Memo', min_balance: 200, thumbnail: 'a' }
const portfolio = 'GET /copyleader/portfolio/k1'
const open = () => renderHook(() => useCacheGetLeaderPortfolio('k1', true), withQueries).result

beforeEach(() => {
  setCurrentUser(ann)
  jest.spyOn(Alert, 'show').mockImplementation(() => {})
})
afterEach(() => {
  queryClient.clear()
  jest.restoreAllMocks()
})

test('a leader who has stopped is told by every screen, and by none with an alert', async () => {
  let answer: unknown = refusal(6008)
  fakeService({ [portfolio]: () => answer })
  const [first, second] = [open(), open()]
  await waitFor(() => expect(first.current.isDeletedLeader).toBe(true))
  expect(second.current).toMatchObject({ isDeletedLeader: true, isLoadingPortfolio: false })
  expect(Alert.show).not.toHaveBeenCalled()

  answer = leader
  await act(() => first.current.refetchPortfolio())
  expect(first.current.isDeletedLeader).toBe(true)
})

test('a leader who had stopped is there again for the next screen', async () => {
  let answer: unknown = leader
  fakeService({ [portfolio]: () => answer })
  const before = renderHook(() => useCacheGetLeaderPortfolio('k1', true), withQueries)
  await waitFor(() => expect(before.result.current.leader).toEqual(leader))
  answer = refusal(6008)
  await act(() => before.result.current.refetchPortfolio())
  await waitFor(() => expect(before.result.current.isDeletedLeader).toBe(true))
  before.unmount()

  answer = leader
  const next = open()
  await waitFor(() => expect(next.current.isDeletedLeader).toBe(false))
})

test.each([
  ['a refusal', refusal(5000, 'No'), 1],
  ['a failed server', httpStatus(500), 0],
  ['an empty answer', undefined, 0],
])('%s is a failure and no leader', async (_, answer, alerts) => {
  fakeService({ [portfolio]: () => answer })
  const screen = open()
  const failed = { isDeletedLeader: false, isLoadingPortfolio: false, failure: expect.anything() }
  await waitFor(() => expect(screen.current).toMatchObject(failed))
  expect(Alert.show).toHaveBeenCalledTimes(alerts)
})

test('a section asks for nothing, and shows what its screen has loaded', async () => {
  const { seen } = fakeService({ [portfolio]: () => leader })
  const section = renderHook(() => useCacheGetLeaderPortfolio('k1'), withQueries).result
  expect(seen).toEqual([])
  open()
  await waitFor(() => expect(section.current.leader).toEqual(leader))
  expect(seen).toHaveLength(1)
})

const changed = { ...leader, status: undefined, min_balance: 300 }

test.each([
  ['is made', { success: true }, changed, 0],
  ['was made, but the answer is lost', httpStatus(502), changed, 0],
  ['comes back as text', httpStatus(502), { ...changed, min_balance: '300.00' }, 0],
  ['is refused', { success: false }, leader, 1],
])('a change that %s', async (_, answer, onServer, alerts) => {
  let record: unknown = leader
  fakeService({
    [portfolio]: () => record,
    'POST /key/edit': () => {
      record = onServer
      return answer
    },
  })
  const screen = open()
  await waitFor(() => expect(screen.current.leader).toEqual(leader))
  await act(() => editLeader({ id: 'k1', leader_status: '', min_copy_balance: 300 }))
  await waitFor(() => expect(screen.current.leader?.min_balance).toBe(Number(onServer.min_balance)))
  expect(screen.current.leader?.status || undefined).toBe(onServer.status)
  expect(Alert.show).toHaveBeenCalledTimes(alerts)
})
