/** What the leaderboard says unasked, in its order. */
export enum EventSTEP {
  /** The versions are compared. */
  STEP_0,
  /** An unpaid invoice. */
  STEP_1,
  /** The daily report. */
  STEP_3,
  /** The top campaign. */
  STEP_4,
  /** The invitation to register an exchange. */
  STEP_5,
  STEP_FINISH,
}

/** Each is one arrival at a step: the same step of another run is another state. */
export type LeaderboardEventState = { readonly eventStep: EventSTEP }

type LeaderboardEventAction =
  | { type: 'event_start'; step: EventSTEP }
  | { type: 'event_stop' }
  /** What was said at an arrival is done with. */
  | { type: 'event_next'; after: LeaderboardEventState }

const next: Partial<Record<EventSTEP, EventSTEP>> = {
  [EventSTEP.STEP_1]: EventSTEP.STEP_3,
  [EventSTEP.STEP_3]: EventSTEP.STEP_4,
  [EventSTEP.STEP_4]: EventSTEP.STEP_5,
}

export function leaderboardEvents(
  state: LeaderboardEventState,
  action: LeaderboardEventAction,
): LeaderboardEventState {
  switch (action.type) {
    case 'event_start':
      return { eventStep: action.step }
    case 'event_stop':
      return { eventStep: EventSTEP.STEP_FINISH }
    case 'event_next':
      // A sheet that closes late belongs to a run that is over.
      return action.after === state
        ? { eventStep: next[state.eventStep] ?? EventSTEP.STEP_FINISH }
        : state
  }
}
