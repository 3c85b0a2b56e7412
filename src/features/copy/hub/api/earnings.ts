export enum EarningPeriods {
  Daily = 'daily',
  Monthly = 'monthly',
}

/** What a day or a month brought, in US dollars. */
export type EarningRecord = {
  /** The date as a number: 20260131, or 202601 for a month. */
  day: number
  earning: number
}
