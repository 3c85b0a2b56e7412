import type { StoredValues } from './fillStore'

/** Who may sign in during a test: the accounts that belong to no single area. */
const everyones = Array.from({ length: 9 }, (_, index) => String(index + 1))

/** What the device holds of people, by their ids, who have heard all that the app says unasked. */
export async function heardPrompts(sandbox: string, ids: string[] = []): Promise<StoredValues> {
  const userIds = [...everyones, ...ids]
  const open: { id: string }[] = await (await fetch(`${sandbox}/__sandbox/campaigns`)).json()
  const campaigns = JSON.stringify(open.map(({ id }) => id))
  // The latest report is always from the beginning of today.
  const reports = JSON.stringify([String(new Date().setUTCHours(0, 0, 0, 0) / 1000)])
  return {
    ApiRegister: true,
    KEY_API_REGISTER_DONE: true,
    TIMELINE_LP_DONE: true,
    coachMarkNewAccount: true,
    // What a guest has put away stays so for everybody.
    Campaign_logout_user: campaigns,
    ...Object.fromEntries(userIds.map(id => [`DailyReport_${id}`, reports])),
  }
}
