import { Alert } from '@/core/feedback/Alert'
import { getUploadUrlForImage, uploadImage } from './upload'

const show = jest.fn()
const fetchMock = jest.spyOn(globalThis, 'fetch')
const answer = (body: unknown, init?: ResponseInit) =>
  fetchMock.mockResolvedValueOnce(new Response(JSON.stringify(body), init))

jest.mock('@/core/device/localFile', () => ({
  localFile: { read: async (uri: string) => `bytes of ${uri}` },
}))

beforeEach(() => {
  jest.clearAllMocks()
  Alert.setRef({ show, hide: () => {} })
})

test('the bytes of a picture go to their place without the headers of the service', async () => {
  answer('')
  expect(await uploadImage('https://storage.example/1', 'file:///1.jpg')).toBe(true)
  expect(fetchMock).toHaveBeenCalledWith('https://storage.example/1', {
    method: 'PUT',
    body: 'bytes of file:///1.jpg',
  })
})

test('an upload that the storage refuses is shown and fails', async () => {
  answer('', { status: 403, statusText: 'Forbidden' })
  await expect(uploadImage('https://storage.example/1', 'file:///1.jpg')).rejects.toThrow()
  expect(show).toHaveBeenCalledWith(
    expect.objectContaining({
      pageName: 'imageUpload_error',
      message: '이미지 에러 발생\n(error status: 403 - Forbidden)',
    }),
  )
})

test.each([
  ['a refusal', { status: 5000, error: 'Too many pictures' }, 200, 'Too many pictures'],
  ['a failed server', 'down', 500, expect.stringContaining('unexpected server error')],
  ['no place', { status: 200, data: [] }, 200, expect.stringContaining('unexpected server error')],
])('%s is told when a picture has nowhere to go', async (_, body, status, message) => {
  answer(body, { status })
  expect(await getUploadUrlForImage()).toBeUndefined()
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ pageName: 'api_error', message }))
})
