import { showToast } from '@/core/feedback/showToast'
import { fakeService, httpStatus } from '@/testing/fakeService'
import { apiGet } from './api'
import { NoAnswerError } from './client'
import { handleNetworkErrorInterceptor } from './developer'

jest.mock('@/core/feedback/showToast', () => ({ showToast: jest.fn() }))

test('a developer is warned once of each failed request, until the warnings are off', async () => {
  fakeService({
    'GET /fails': () => httpStatus(500),
    'GET /silent': () => Promise.reject(new Error('no network')),
  })
  handleNetworkErrorInterceptor(true, true)
  handleNetworkErrorInterceptor(true, true)
  await apiGet('/works')
  expect(await apiGet('/fails')).toEqual([undefined, undefined, 500])
  await expect(apiGet('/silent')).rejects.toThrow(NoAnswerError)
  handleNetworkErrorInterceptor(true, false)
  await apiGet('/fails')
  expect(jest.mocked(showToast).mock.calls).toEqual([
    [{ type: 'default', iconType: 'error', text: 'HTTP status 500' }],
    [{ type: 'default', iconType: 'error', text: 'NoAnswerError: Error: no network' }],
  ])
})
