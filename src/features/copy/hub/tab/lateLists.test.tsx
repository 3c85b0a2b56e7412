import { act, render, screen } from '@testing-library/react-native'
import { SCREEN } from '@/app/routes'
import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import { BotStatus } from '@/features/copy/bots/api/copyBots'
import { noteBot } from '@/features/copy/bots/queries/copyBots'
import { noteLeading } from '@/features/copy/leaders/queries/copyLeader'
import { LAG } from '@/features/copy/shared/queries/lateRows'
import { fakeService } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import { withQueries } from '@/testing/withQueries'
import { Text } from '@/ui/Text/Text'
import { LeadingList } from '../leading/LeadingList'
import { TradingBotList } from '../trading/TradingBotList'
import { TradingSummary } from '../trading/TradingSummary'
import { useCopyingOrLeading } from './activity'
import { firstCopyTradingRoute, firstPage } from './firstOf'

beforeEach(() => {
  jest.useFakeTimers()
  setCurrentUser(ann)
})
afterEach(() => {
  queryClient.clear()
  jest.useRealTimers()
})

const Newcomer = () => useCopyingOrLeading().data === false && <Text>Newcomer</Text>

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

test.each([
  {
    what: 'copy',
    begin: () => noteBot(ann.id, 'b1', BotStatus.running),
    denials: ['You are not Copy Trading right now.', 'Current Balance', 'Newcomer'],
    page: 0,
  },
  {
    what: 'lead',
    begin: () => noteLeading(ann.id, 'k1', true),
    denials: ['You are currently not Copy Leading.', 'Newcomer'],
    page: 1,
  },
])(
  'whoever has just begun to $what reads that they do not only if the list goes on saying so',
  async ({ begin, denials, page }) => {
    fakeService({
      'GET /copier/mine': () => ({ bots: [] }),
      'GET /copier/previous': () => [],
      'GET /copyleader/me': () => ({ keys: [] }),
      'GET /payment/invoices': () => [],
    })
    render(
      <>
        <Newcomer />
        <TradingSummary />
        <TradingBotList />
        <LeadingList />
      </>,
      withQueries,
    )
    const denied = () => denials.filter(text => screen.queryByText(text))
    await pass(1000)
    expect(denied()).toEqual(denials)
    expect(firstCopyTradingRoute()).toBe(SCREEN.CopyTradingGuide)

    await act(async () => begin())
    await pass(LAG / 2)
    expect(denied()).toEqual([])
    expect([firstCopyTradingRoute(), firstPage()]).toEqual([SCREEN.CopyTrading, page])

    await pass(LAG)
    expect(denied()).toEqual(denials)
    expect(firstCopyTradingRoute()).toBe(SCREEN.CopyTradingGuide)
  },
)
