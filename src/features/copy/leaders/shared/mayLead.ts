import { LeadState, type LeaderJoinKey } from '../api/leader'

/** The first state decides; a key without any may lead. */
export const mayLead = ({ lead_state: [first] = [] }: Pick<LeaderJoinKey, 'lead_state'>) =>
  first === undefined || first === LeadState.canLead
