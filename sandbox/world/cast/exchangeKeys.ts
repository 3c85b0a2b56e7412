import type { CastMember } from '../samplePeople'

/** People whose keys show each state that a key can be in. */
export const people: CastMember[] = [
  { user: { id: '2001', name: 'ManyStates', email: 'keys@example.com' } },
]
