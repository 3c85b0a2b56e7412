import { filledPaths, outlinedPaths } from './paths'

export type IconName = keyof typeof outlinedPaths
/** The icons that have a filled drawing too. */
export type FilledIconName = keyof typeof filledPaths

/** The filled drawing stands for what is chosen or switched on. */
export type Drawing =
  { name: IconName; filled?: false } | { name: FilledIconName; filled?: boolean }

export const pathOf = ({ name, filled }: Drawing) =>
  filled ? filledPaths[name] : outlinedPaths[name]
