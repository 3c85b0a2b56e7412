import { atom } from 'jotai'

/** The pages of the explanation sheet. */
export enum Kind {
  AdjustProfitRateCalculation = 'adjust_profit_rate_calculation',
  SharpRatio = 'sharp_ratio',
  RiskLevel = 'risk_level',
  InvoiceDate = 'invoice_date',
}

/** Whoever writes a kind here opens the app's one explanation sheet on its page. */
export const explainModalKind = atom<Kind | undefined>(undefined)
