import { render, screen } from '@testing-library/react-native'
import { useEffect, useRef, type ReactNode } from 'react'
import { Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { useBottomSheetBackHandler } from '@/ui/shared/bottomSheets'
import { AppFrame } from './AppFrame'

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 24, left: 0, right: 0, bottom: 48 },
}

function OpenSheet() {
  const { handleSheetPositionChange } = useBottomSheetBackHandler(useRef(null))
  useEffect(() => handleSheetPositionChange(0))
  return null
}

test('a screen reader stays with an open sheet, and finds the screen again after it', () => {
  const app = (sheet: ReactNode) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <AppFrame>
        <Text>The screen</Text>
      </AppFrame>
      {sheet}
    </SafeAreaProvider>
  )
  const isRead = () => screen.queryByText('The screen', { includeHiddenElements: false }) !== null
  const { rerender } = render(app(<OpenSheet />))
  expect(isRead()).toBe(false)
  rerender(app(null))
  expect(isRead()).toBe(true)
})
