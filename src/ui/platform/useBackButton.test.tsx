import { act, render } from '@testing-library/react-native'
import { Suspense, use, type ReactNode } from 'react'
import { backButton } from '@/core/device/backButton'
import { useBackButton } from './useBackButton'

const never = new Promise<never>(() => {})
const Wait = () => use(never)

/** As Android treats a screen that another one covers: it stays, and is drawn no more. */
const Screen = ({ isFrozen, children }: { isFrozen: boolean; children: ReactNode }) => (
  <Suspense fallback={null}>
    {isFrozen && <Wait />}
    {children}
  </Suspense>
)

function Window() {
  useBackButton(true, () => {})
  return null
}

test('a window takes the back button, but not from the screen that covers its own', async () => {
  let listening = 0
  jest.spyOn(backButton, 'listen').mockImplementation(() => {
    listening += 1
    return () => void (listening -= 1)
  })
  const screen = (isFrozen: boolean) => (
    <Screen isFrozen={isFrozen}>
      <Window />
    </Screen>
  )
  const { rerender } = render(screen(false))
  expect(listening).toBe(1)
  await act(async () => rerender(screen(true)))
  expect(listening).toBe(0)
  await act(async () => rerender(screen(false)))
  expect(listening).toBe(1)
})
