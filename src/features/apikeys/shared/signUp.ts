import type { ExchangeRecord } from '@/core/exchanges/exchanges'

/** The page on which a new customer signs up; the one through the service's own link first. */
export const signUpPageOf = ({ ref_url, guide }: ExchangeRecord) =>
  ref_url || guide?.register_link || undefined

const isCashback = (text: string) =>
  text.toLowerCase().includes('cashback') || text.includes('페이백')

/** Of the benefits of an account, joined by "/", the one that names cashback: the last, if several do. */
export const extractBenefitDetails = (benefits = '') => ({
  cashback: benefits
    .split('/')
    .map(part => part.trim())
    .findLast(isCashback),
})
