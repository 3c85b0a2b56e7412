import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, waitFor } from '@testing-library/react-native'
import { DAY } from '@/core/config/time'
import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import { fakeService } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import { withQueries } from '@/testing/withQueries'
import { reloadLatestReport, useTodaysReport } from './dailyReport'

const Stack = createNativeStackNavigator()

afterEach(() => queryClient.clear())

test("the next day's report shows as soon as a reload brings it, whoever has come when", async () => {
  setCurrentUser(ann)
  let created_at = Date.now() / 1000
  fakeService({
    'GET /me': () => ({ id: ann.id, active_exchanges: ['okx'] }),
    'GET /report/portfolio': () => ({ created_at, balance: 100, earning: 1, score: 1 }),
  })
  let shown: number | undefined
  const Screen = () => {
    shown = useTodaysReport().report?.created_at
    return null
  }
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="screen" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
    withQueries,
  )
  await waitFor(() => expect(shown).toBe(created_at))
  created_at += DAY / 1000
  await act(reloadLatestReport)
  await waitFor(() => expect(shown).toBe(created_at))
})
