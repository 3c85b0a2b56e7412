import { QueryObserver } from '@tanstack/react-query'
import { addId, patch } from './patch'
import { queryClient } from './queryClient'

test('a change is not lost to an answer from before it', async () => {
  let answerFirst: (ids: string[]) => void = () => {}
  const queryFn = jest
    .fn<Promise<string[]>, []>()
    .mockReturnValueOnce(new Promise(resolve => (answerFirst = resolve)))
    .mockResolvedValue(['a', 'b'])
  const screen = new QueryObserver(queryClient, { queryKey: ['ids'], queryFn })
  const leave = screen.subscribe(() => {})

  patch(['ids'], addId('b'))
  expect(screen.getCurrentResult().data).toEqual(['b'])
  answerFirst(['a'])
  await new Promise(resolve => setTimeout(resolve))
  expect(screen.getCurrentResult().data).toEqual(['a', 'b'])
  leave()
  queryClient.clear()
})
