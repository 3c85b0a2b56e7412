/*
 * Draws one screen through the real stack options and reads its header. The cases cover a missing,
 * an empty and a given title, so both the default and the caller's choice are checked.
 */
import { NavigationContainer } from '@react-navigation/native'
import { render, screen } from '@testing-library/react-native'
import { lightTheme } from '@/core/theme/theme'
import { SCREEN } from '../routes'
import { Stack, stackScreen } from './registryScreens'
import { navigatorScreenOptions } from './screenOptions'

test.each([
  [undefined, 'Price Alert'],
  [{ title: '' }, 'Price Alert'],
  [{ title: 'Upbit' }, 'Upbit'],
])(
  'opened with %j, a screen is titled "%s", whatever the size of the system\'s font',
  (params, title) => {
    render(
      <NavigationContainer>
        <Stack.Navigator screenOptions={navigatorScreenOptions(lightTheme)}>
          {stackScreen(
            { route: SCREEN.Market, title: 'Market.Market.title', screen: () => null },
            params,
          )}
        </Stack.Navigator>
      </NavigationContainer>,
    )
    expect(screen.getByRole('heading')).toHaveTextContent(title)
    // The title has a fixed width to fit in, so it must not follow the system's font size.
    expect(screen.getByRole('heading')).toHaveProp('allowFontScaling', false)
  },
)
