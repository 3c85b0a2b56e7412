import { clipboard } from '@/core/device/clipboard'
import { cellStore } from '@/core/state/cells'
import { copyText } from './copyText'
import { currentToast } from './showToast'

test('only what is on the clipboard is said to be copied', async () => {
  jest.useFakeTimers()
  const copy = jest.spyOn(clipboard, 'copy').mockResolvedValue(false)
  expect(await copyText('1.2.3.4', { text: 'Copied' })).toBe(false)
  expect(cellStore.get(currentToast)?.options.text).toMatch(/couldn't be copied/)

  copy.mockResolvedValue(true)
  expect(await copyText('1.2.3.4', { text: 'Copied' })).toBe(true)
  expect(cellStore.get(currentToast)?.options).toEqual({ iconType: 'copy', text: 'Copied' })
})
