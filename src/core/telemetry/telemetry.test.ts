import { trace } from '@/core/device/trace'
import { httpClient } from '@/core/http/client'
import { fakeService } from '@/testing/fakeService'
import { configureDataDog } from './monitoring'
import { setUserMeProperty, updateUserIntercom } from './user'

const sent = (call: string) =>
  trace
    .list()
    .filter(entry => entry.call === call)
    .map(({ values }) => values[0])

test('monitoring sees no query and no e-mail address of a request', async () => {
  fakeService()
  configureDataDog()
  await httpClient.request({
    method: 'GET',
    url: 'https://api.example/v3/password/reset/ann@example.com?code=123456',
  })
  expect(sent('trackResource')).toMatchObject([
    { url: 'https://api.example/v3/password/reset/•••?•••', status: 200 },
  ])
})

test('the messenger gets the record of a user once, until another one comes', () => {
  const tell = (id: string) => updateUserIntercom(id, { id, name: id }, { id: '' })
  ;['ann', 'ann', 'ben'].forEach(tell)
  expect(sent('updateUser')).toMatchObject([{ userId: 'ann' }, { userId: 'ben' }])
})

test('what a record leaves out counts as none', () => {
  setUserMeProperty({ name: 'Ann' })
  expect(sent('identify')).toMatchObject([
    { name: 'Ann', login_type: 'email', followers: 0, key_count: 0, isOverThreeDays: false },
  ])
})
