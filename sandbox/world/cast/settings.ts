import type { CastMember } from '../samplePeople'

/** Whose lists are as long as lists get. */
export const people: CastMember[] = [
  { user: { id: '3300', name: 'EndlessReader', email: 'reader@example.com' } },
]
