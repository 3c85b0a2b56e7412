import type { spokenProps as native } from './spokenProps'

export const spokenProps: typeof native = props => props
