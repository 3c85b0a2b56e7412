import { Alert } from '@/core/feedback/Alert'
import { fakeService, httpStatus, refusal } from '@/testing/fakeService'
import { getUploadUrlForImage, uploadImage } from './upload'

const show = jest.fn()
const place = 'https://storage.example/1'

jest.mock('@/core/device/localFile', () => ({
  localFile: { read: async () => new ArrayBuffer(5) },
}))

beforeEach(() => {
  jest.clearAllMocks()
  Alert.setRef({ show, hide: () => {} })
})

test('a picture goes to its place without the headers of the service', async () => {
  const service = fakeService()
  expect(await uploadImage(place, 'file:///1.jpg')).toBe(true)
  expect(service.seen).toMatchObject([{ call: 'PUT /1', headers: {} }])
})

test('an upload that the storage refuses is shown and fails', async () => {
  fakeService({ 'PUT /1': () => httpStatus(403) })
  await expect(uploadImage(place, 'file:///1.jpg')).rejects.toThrow()
  expect(show).toHaveBeenCalledWith(
    expect.objectContaining({
      pageName: 'imageUpload_error',
      message: 'Your picture couldn’t be uploaded. Please try again.',
    }),
  )
})

test.each([
  ['a refusal', refusal(5000, 'Too many pictures'), 'Too many pictures'],
  ['a failed server', httpStatus(500), expect.stringContaining('unexpected server error')],
  ['no place', [], expect.stringContaining('unexpected server error')],
])('%s is told when a picture has nowhere to go', async (_, answer, message) => {
  fakeService({ 'GET /image/sign': () => answer })
  expect(await getUploadUrlForImage()).toBeUndefined()
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ pageName: 'api_error', message }))
})
