import { act, render } from '@testing-library/react-native'
import { Suspense, use, useImperativeHandle as mockHandle, type Ref } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { cellStore, openSheets } from '@/core/state/cells'
import { createSheet } from '../shared/bottomSheets'
import { ZelBottomSheetModal } from './ZelBottomSheetModal'

type LibrarySheet = {
  ref: Ref<object>
  onDismiss: () => void
  onAnimate: (...at: number[]) => void
}

/** The library's sheet lies above the screens, and goes on when the one that has opened it is frozen. */
let mockSheet: LibrarySheet | undefined
const mockDismiss = jest.fn()
jest.mock('@gorhom/bottom-sheet', () => ({
  BottomSheetModal: (props: LibrarySheet) => {
    mockSheet = props
    mockHandle(props.ref, () => ({ present: () => {}, dismiss: mockDismiss }))
    return null
  },
  BottomSheetScrollView: () => null,
}))

const never = new Promise<never>(() => {})
const Wait = () => use(never)
const metrics = {
  frame: { x: 0, y: 0, width: 360, height: 640 },
  insets: { top: 24, right: 0, bottom: 0, left: 0 },
}

test('a sheet closes although its screen is drawn no more, and is out of the way then', async () => {
  const sheet = createSheet<void>()
  const screen = (isFrozen: boolean) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <Suspense fallback={null}>
        {isFrozen && <Wait />}
        <ZelBottomSheetModal sheet={sheet}>{null}</ZelBottomSheetModal>
      </Suspense>
    </SafeAreaProvider>
  )
  const { rerender } = render(screen(false))
  act(() => sheet.open())
  act(() => mockSheet?.onAnimate(-1, 0))
  expect(cellStore.get(openSheets)).toHaveLength(1)

  await act(async () => rerender(screen(true)))
  await act(async () => sheet.close())
  expect(mockDismiss).toHaveBeenCalledTimes(1)
  await act(async () => mockSheet?.onDismiss())
  expect(cellStore.get(openSheets)).toEqual([])
})
