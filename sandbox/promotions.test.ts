import { useSandbox } from './testing'

const { call, data, reset } = useSandbox()

test("the league's campaign is the newer of two alike, until a test opens one above it", async () => {
  type Campaign = { id: string; sorting: number; created_at: string }
  const open = async (): Promise<string[]> =>
    (await data('GET /campaigns?status=open'))
      .toSorted(
        (a: Campaign, b: Campaign) =>
          b.sorting - a.sorting || Date.parse(b.created_at) - Date.parse(a.created_at),
      )
      .map(({ id }: Campaign) => id)
  expect(await open()).toEqual(['grand-prix', 'find-traders'])
  await call('POST /__sandbox/campaigns', { body: { id: 'top' } })
  expect(await open()).toEqual(['top', 'grand-prix', 'find-traders'])
  await reset()
})
