import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import { SCREEN, type ScreenParams } from '@/app/routes'
import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import { BotStatus } from '@/features/copy/bots/api/copyBots'
import { noteBot } from '@/features/copy/bots/queries/copyBots'
import { noteLeading } from '@/features/copy/leaders/queries/copyLeader'
import { LAG } from '@/features/copy/shared/queries/lateRows'
import { fakeService, httpStatus } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import { withQueries } from '@/testing/withQueries'
import { Text } from '@/ui/Text/Text'
import { useCopyingOrLeading } from './activity'
import { CopyTrading } from './CopyTrading'
import { firstCopyTradingRoute, firstPage } from './firstOf'

const Stack = createNativeStackNavigator<ScreenParams>()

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

const copy = {
  begin: () => noteBot(ann.id, 'b1', BotStatus.running),
  own: 'Copy History',
  page: 0,
}
const lead = {
  begin: () => noteLeading(ann.id, 'k1', true),
  own: 'Payment History',
  page: 1,
}

test.each([
  {
    what: 'copy for the first time',
    ...copy,
    isFirst: true,
    denials: ['🤔 What is Copy Trading?', 'Newcomer'],
  },
  {
    what: 'copy again',
    ...copy,
    isFirst: false,
    denials: ['You are not Copy Trading right now.', 'Current Balance'],
  },
  {
    what: 'lead for the first time',
    ...lead,
    isFirst: true,
    denials: ['🤔 What is Copy Leading?', 'Newcomer'],
  },
  {
    what: 'lead again',
    ...lead,
    isFirst: false,
    denials: ['You are currently not Copy Leading.'],
  },
])(
  'whoever has just begun to $what finds their own page, and reads that they do not only if the list goes on saying so',
  async ({ begin, own, page, isFirst, denials }) => {
    let isDown = false
    const unlessDown = (answer: object) => () => (isDown ? httpStatus(500) : answer)
    fakeService({
      'GET /copier/mine': unlessDown({ bots: [] }),
      'GET /copier/previous': () => (isFirst ? [] : [{ id: 'b0' }]),
      'GET /copyleader/me': unlessDown({ keys: [], total_paid: isFirst ? 0 : 300 }),
      'GET /copyleader/join': () => [],
      'GET /exchanges': () => [{ exchange: 'binance' }],
      'GET /payment/invoices': () => [],
    })
    render(
      <>
        <Newcomer />
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name={SCREEN.CopyTrading} component={CopyTrading} />
          </Stack.Navigator>
        </NavigationContainer>
      </>,
      withQueries,
    )
    const denied = () => denials.filter(text => screen.queryByText(text))
    await pass(1000)
    expect(denied()).toEqual(denials)
    const firstRoute = firstCopyTradingRoute()

    await act(async () => begin())
    await pass(LAG / 2)
    expect(denied()).toEqual([])
    expect(screen.getByText(own)).toBeVisible()
    expect(screen.queryByText('Try Again')).toBeNull()
    expect([firstCopyTradingRoute(), firstPage()]).toEqual([SCREEN.CopyTrading, page])

    isDown = true
    await pass(LAG)
    expect(denied()).toEqual([])
    expect(screen.getByText('Try Again')).toBeVisible()

    isDown = false
    await pass(LAG)
    expect(denied()).toEqual(denials)
    expect(firstCopyTradingRoute()).toBe(firstRoute)
  },
)
