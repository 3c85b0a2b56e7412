import { displayLeverage } from '@/core/display/numbers'
import type { ProfileAsset } from '@/core/profiles/profile'

type Position = Pick<ProfileAsset, 'amount' | 'cross_margin' | 'leverage'>

/** With how much a position is traded, and which way: "10x L", or "Cx S" for a short one with cross margin. */
export const leverageText = ({ amount, cross_margin, leverage }: Position) =>
  `${cross_margin ? 'C' : displayLeverage(leverage)}x ${amount > 0 ? 'L' : 'S'}`
