import type { StoredValues } from './fillStore'

/** What the device holds of people, by their ids, who have heard all that the app says unasked. */
export async function heardPrompts(sandbox: string, userIds: string[] = []): Promise<StoredValues> {
  const open: { id: string }[] = await (await fetch(`${sandbox}/__sandbox/campaigns`)).json()
  const campaigns = JSON.stringify(open.map(({ id }) => id))
  // The latest report is always from the beginning of today.
  const reports = JSON.stringify([String(new Date().setUTCHours(0, 0, 0, 0) / 1000)])
  return {
    ApiRegister: true,
    KEY_API_REGISTER_DONE: true,
    TIMELINE_LP_DONE: true,
    coachMarkNewAccount: true,
    Campaign_logout_user: campaigns,
    ...Object.fromEntries(userIds.map(id => [`Campaign_${id}`, campaigns])),
    ...Object.fromEntries(userIds.map(id => [`DailyReport_${id}`, reports])),
  }
}
