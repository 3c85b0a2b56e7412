import { Alert } from '@/core/feedback/Alert'
import { fakeService, httpStatus, refusal } from '@/testing/fakeService'
import { apiGet } from './api'
import { dataOr, dataOrThrow, quietDataOr, quietDataOrThrow } from './results'

const loads = {
  dataOr: () => dataOr(apiGet('/x'), 'none'),
  quietDataOr: () => quietDataOr(apiGet('/x'), 'none'),
  dataOrThrow: () => dataOrThrow(apiGet('/x')),
  quietDataOrThrow: () => quietDataOrThrow(apiGet('/x')),
}

test.each([
  ['dataOr', 'none', 'raised', 'raised'],
  ['quietDataOr', 'none', 'none', 'raised'],
  ['dataOrThrow', 'undefined', 'raised, shown', 'raised, shown'],
  ['quietDataOrThrow', 'undefined', 'raised', 'raised'],
] as const)(
  'with %s an empty answer is %s, a refusal %s, a failed server %s',
  async (name, ...expected) => {
    const outcomes = []
    for (const answer of [null, refusal(5000, 'No'), httpStatus(500)]) {
      const show = jest.fn()
      Alert.setRef({ show, hide() {} })
      fakeService({ 'GET /x': () => answer })
      const result = await loads[name]().then(String, () => 'raised')
      outcomes.push(show.mock.calls.length > 0 ? `${result}, shown` : result)
    }
    expect(outcomes).toEqual(expected)
  },
)
