import { APP_DEFAULT_MAX_WIDTH } from '@/core/config/constants'
import type { ChartPoint } from '../types'

export const LABEL_WIDTH = 50
const PHONE_LABELS = 6

/** The indices of the points whose dates stand under the chart. */
export function calculateLabelPositions(
  { length }: readonly ChartPoint[],
  width: number,
  windowWidth: number,
  labelWidth = LABEL_WIDTH,
) {
  const fitting =
    windowWidth > APP_DEFAULT_MAX_WIDTH ? Math.floor(width / labelWidth) : PHONE_LABELS
  const count = length <= PHONE_LABELS ? length : Math.min(length, fitting)
  return Array.from({ length: count }, (_, label) =>
    Math.floor(((2 * label + 1) * length) / (2 * count)),
  )
}
