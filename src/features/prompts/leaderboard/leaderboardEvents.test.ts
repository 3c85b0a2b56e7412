import { EventSTEP, leaderboardEvents, type LeaderboardEventState } from './leaderboardEvents'

const start = (step: EventSTEP) =>
  leaderboardEvents({ eventStep: EventSTEP.STEP_0 }, { type: 'event_start', step })
const after = (state: LeaderboardEventState) =>
  leaderboardEvents(state, { type: 'event_next', after: state })

test('the steps follow each other to the end', () => {
  const { STEP_1, STEP_3, STEP_4, STEP_5, STEP_FINISH } = EventSTEP
  const steps = [start(STEP_1)]
  while (steps.length < 5) steps.push(after(steps.at(-1)!))
  expect(steps.map(({ eventStep }) => eventStep)).toEqual([
    STEP_1,
    STEP_3,
    STEP_4,
    STEP_5,
    STEP_FINISH,
  ])
})

test("a sheet that closes late moves neither another run nor another's step", () => {
  const first = start(EventSTEP.STEP_3)
  const second = leaderboardEvents(first, { type: 'event_start', step: EventSTEP.STEP_3 })
  expect(leaderboardEvents(second, { type: 'event_next', after: first })).toBe(second)
  const stopped = leaderboardEvents(second, { type: 'event_stop' })
  expect(leaderboardEvents(stopped, { type: 'event_next', after: second })).toBe(stopped)
})
