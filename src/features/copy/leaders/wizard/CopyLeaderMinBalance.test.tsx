/*
 * Checks that a minimum out of range is corrected on the first press of Next and carried on only
 * by the second. A real stack navigator is rendered, so the step's own navigation is what gets
 * tested.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { SCREEN, type ScreenParams, type ScreenProps } from '@/app/routes'
import { CopyLeaderMinBalance } from './CopyLeaderMinBalance'

const Stack = createNativeStackNavigator<ScreenParams>()
/**
 * The minimum starts at the lower bound, 200, and the text field is later found by that value.
 */
const state = { selectedKeyID: 'k1', exchange: 'okx', minBalance: 200, copierCount: 10 }

/**
 * Stands in for the review and shows the minimum it was handed.
 */
const Review = ({ route }: ScreenProps<'CopyLeaderReview'>) => (
  <Text>reviewed at {route.params?.state?.minBalance}</Text>
)

// A phone's field keeps the focus while a button is pressed, so it hasn't put the number right by then.
test.each([
  ['5', '200'],
  ['99999', '2000'],
])('%s, still being typed, becomes %s before anything goes on', (typed, allowed) => {
  // With a balance of 5000 the corrected minimum of 2000 isn't too high, so only the range is at
  // play.
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name={SCREEN.CopyLeaderMinBalance}
          component={CopyLeaderMinBalance}
          initialParams={{ state, balance: 5000 }}
        />
        <Stack.Screen name={SCREEN.CopyLeaderReview} component={Review} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  fireEvent.changeText(screen.getByDisplayValue('200'), typed)
  fireEvent.press(screen.getByText('Next'))
  expect(screen.getByDisplayValue(allowed)).toBeVisible()
  // `queryByText` gives null where `getByText` would throw.
  expect(screen.queryByText(/reviewed/)).toBeNull()
  fireEvent.press(screen.getByText('Next'))
  expect(screen.getByText(`reviewed at ${allowed}`)).toBeVisible()
})
