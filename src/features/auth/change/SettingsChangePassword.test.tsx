/*
 * Checks that the password screen turns from registering a first password to changing one when the
 * service refuses because a password exists by now. The fake service keeps that fact in a variable
 * which both of its answers share.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ScreenParams } from '@/app/routes'
import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import { fakeService, refusal } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import { withQueries } from '@/testing/withQueries'
import { SettingsChangePassword } from './SettingsChangePassword'

const Stack = createNativeStackNavigator<ScreenParams>()

// The query client is shared by the whole module, so a user left in its cache could reach a later
// test.
afterEach(() => queryClient.clear())

test('whoever is refused a first password, since there is one by now, is asked for it', async () => {
  setCurrentUser(ann)
  // It starts false so that the form opens without the current password, and the refused request
  // sets it for the next `GET /me`.
  let has_password = false
  fakeService({
    'GET /me': () => ({ id: ann.id, has_password }),
    'POST /edit/password': () => {
      has_password = true
      return refusal(5011)
    },
  })
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="SettingsChangePassword" component={SettingsChangePassword} />
      </Stack.Navigator>
    </NavigationContainer>,
    withQueries,
  )
  // The form is drawn only once the user has loaded, so the fields have to be awaited. The pattern
  // finds both the new password and its repetition.
  const fields = await screen.findAllByLabelText(/New Password/)
  expect(screen.queryByLabelText('Current Password')).toBeNull()
  for (const field of fields) fireEvent.changeText(field, 'Passw0rd')
  fireEvent.press(screen.getByText('Save'))
  expect(await screen.findByLabelText('Current Password')).toBeVisible()
})
