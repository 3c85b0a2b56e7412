import { render, screen, userEvent } from '@testing-library/react-native'
import { openWeb } from '@/core/links/openWeb'
import { Text } from './Text'

jest.mock('@/core/links/openWeb', () => ({ openWeb: jest.fn() }))

test('each web address in a text opens its own page', async () => {
  render(<Text enableLink>{'First https://a.com/1, then www.b.com.'}</Text>)
  await userEvent.press(screen.getByText('https://a.com/1'))
  await userEvent.press(screen.getByText('www.b.com'))
  expect(jest.mocked(openWeb).mock.calls).toEqual([['https://a.com/1'], ['https://www.b.com']])
})

test("the caller's style beats size and weight", () => {
  render(
    <Text size="large" weight="light" style={[{ fontSize: 20 }]}>
      Balance
    </Text>,
  )
  expect(screen.getByText('Balance')).toHaveStyle({ fontSize: 20, fontWeight: '400' })
})

test('a text is bold also where it has a font of the theme', () => {
  render(
    <Text font="bodySmall" weight="bold">
      Balance
    </Text>,
  )
  expect(screen.getByText('Balance')).toHaveStyle({ fontSize: 13, fontWeight: '600' })
})
