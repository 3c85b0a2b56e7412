import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { HOUR } from '@/core/config/time'
import { apiGet } from '@/core/http/api'
import { fakeService } from '@/testing/fakeService'
import { useTimeAtFocus } from './useTimeAtFocus'

const Stack = createNativeStackNavigator<{ first: undefined; second: undefined }>()

test('a screen from before the first answer still notices that it comes into view again', async () => {
  const phone = createNavigationContainerRef<{ first: undefined; second: undefined }>()
  const seen: number[] = []
  const First = () => {
    seen.push(useTimeAtFocus())
    return null
  }
  render(
    <NavigationContainer ref={phone}>
      <Stack.Navigator>
        <Stack.Screen name="first" component={First} />
        <Stack.Screen name="second">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  )
  fakeService({}, -5 * HOUR)
  await apiGet('/x')
  act(() => phone.navigate('second'))
  act(() => phone.goBack())
  expect(seen.at(-1)! - seen[0]!).toBeLessThan(-4 * HOUR)
})
