import { InfiniteQueryObserver, notifyManager, QueryObserver } from '@tanstack/react-query'
import { addId, changeRow, inPages, patch } from './patch'
import { queryClient } from './queryClient'

afterEach(() => queryClient.clear())

/** An answer that comes when it is told to. */
function late<T>() {
  let answer: (data: T) => void = () => {}
  const promise = new Promise<T>(resolve => (answer = resolve))
  return {
    promise,
    answer: (data: T) => (answer(data), new Promise(resolve => setTimeout(resolve))),
  }
}

test('a change is not lost to an answer from before it', async () => {
  const first = late<string[]>()
  const queryFn = () => first.promise
  const screen = new QueryObserver(queryClient, { queryKey: ['ids'], queryFn })
  const leave = screen.subscribe(() => {})

  patch(['ids'], addId('b'))
  expect(screen.getCurrentResult().data).toEqual(['b'])
  await first.answer(['a'])
  expect(screen.getCurrentResult().data).toEqual(['a', 'b'])
  leave()
})

type Coin = { id: string; isStarred: boolean }
const coin = (id: string, isStarred = false): Coin => ({ id, isStarred })

test('a change stays while the next page of a list comes, and neither breaks off the other', async () => {
  const next = late<Coin[]>()
  const queryFn = jest
    .fn<Promise<Coin[]>, []>()
    .mockResolvedValueOnce([coin('a'), coin('b')])
    .mockReturnValueOnce(next.promise)
  const screen = new InfiniteQueryObserver(queryClient, {
    queryKey: ['coins'],
    queryFn,
    initialPageParam: 0,
    getNextPageParam: () => 1,
  })
  const seen: (Coin[] | undefined)[] = []
  const draw = () => seen.push(screen.getCurrentResult().data?.pages.flat())
  // As the library's own hook listens.
  const leave = screen.subscribe(notifyManager.batchCalls(draw))
  await new Promise(resolve => setTimeout(resolve))

  void screen.fetchNextPage()
  patch(['coins'], inPages(changeRow<Coin>('a', row => ({ ...row, isStarred: true }))))
  patch(['coins'], inPages(changeRow<Coin>('b', () => undefined)))
  seen.length = 0
  await next.answer([coin('c')])
  expect(queryFn).toHaveBeenCalledTimes(2)
  expect(seen.at(-1)).toEqual([coin('a', true), coin('c')])
  // Not even for a moment is the old record there again.
  expect(seen.filter(rows => rows?.some(({ id }) => id === 'b'))).toEqual([])
  leave()
})

test('what is out of date stays so through a change', async () => {
  queryClient.setQueryData(['ids'], ['a'], { updatedAt: 5 })
  await queryClient.invalidateQueries({ queryKey: ['ids'] })
  patch(['ids'], addId('b'))
  expect(queryClient.getQueryState(['ids'])).toMatchObject({
    data: ['a', 'b'],
    dataUpdatedAt: 5,
    isInvalidated: true,
  })
})
