import { nowInSeconds } from '@/core/display/dates'

/** How long notifications can be held back, in seconds. */
export enum PauseTime {
  eightHour = 28_800,
  twentyFourHour = 86_400,
  /** As good as for ever. */
  always = 86_400_000,
  /** Not at all. */
  default = 0,
}

/** The second at which a pause ends that begins now. */
export const endOfPause = (length: PauseTime) => nowInSeconds() + length
