import { twoDigits } from '@/core/display/numbers'

/** Hours, minutes and seconds after a blank, which parts them from the words before. */
export function countdownText(seconds: number) {
  const left = Math.max(0, seconds)
  const parts = [Math.floor(left / 3600), Math.floor((left % 3600) / 60), left % 60]
  return ` ${parts.map(twoDigits).join(':')}`
}
