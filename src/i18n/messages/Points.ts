/*
 * Holds the texts for the points screens: top-up methods, history actions and rule pages. The rule
 * page addresses are messages too, built by a helper while the table is created.
 */
import { serviceLinks } from '@/core/config/serviceLinks'
import { defineMessages, type MessageTexts } from '../defineMessages'

/**
 * The path goes in without a leading slash, because the slash is already part of the template.
 */
const rulePage = (path: string): MessageTexts => {
  // Only ${...} is filled in here; {language} has no dollar sign and stays as literal text.
  // rulePage('terms') therefore ends in /terms?v=mobile&lang={language}.
  const address = `${serviceLinks.web}/${path}?v=mobile&lang={language}`
  // Both languages can share one string because the language is left to the placeholder.
  return { en: address, ko: address }
}

export const Points = defineMessages({
  'Points.Points.recharge.bank': { en: 'Bank', ko: '계좌 이체' },
  'Points.Points.recharge.paypal': { en: 'PayPal', ko: 'PayPal' },
  'Points.Points.recharge.crypto': { en: 'Crypto', ko: '가상자산' },
  'Points.Points.history.title': { en: 'History', ko: '이용 내역' },
  'Points.HistoryItem.action.deposit': { en: 'Deposit', ko: '입금' },
  'Points.HistoryItem.action.withdraw': { en: 'Withdrawal', ko: '출금' },
  'Points.HistoryItem.action.invoice': { en: 'Invoice', ko: '청구서' },
  'Points.HistoryItem.action.referral': { en: 'Referral', ko: '친구 초대' },
  'Points.HistoryItem.action.refund': { en: 'Refund', ko: '환불' },
  'Points.HistoryItem.action.fee_refund': { en: 'Fee refund', ko: '수수료 환불' },
  'Points.PointRuleContainer.serviceRule.title': { en: 'Terms & Conditions', ko: '이용약관' },
  'Points.PointRuleContainer.serviceRule.url': rulePage('terms'),
  'Points.PointRuleContainer.refundRule.title': { en: 'Refund Policy', ko: '환불 정책' },
  'Points.PointRuleContainer.refundRule.url': rulePage('refund'),
  'Points.PointRuleContainer.privacyRule.title': { en: 'Privacy Policy', ko: '개인정보 처리방침' },
  'Points.PointRuleContainer.privacyRule.url': rulePage('privacy'),
  'Points.PointRuleContainer.pointRule.title': { en: 'Point Rules', ko: '포인트 정책' },
  'Points.PointRuleContainer.pointRule.url': rulePage('point-service-terms'),
  'Points.PointRuleContainer.androidRule.desc': {
    en: 'By purchasing, you agree to the Terms & Conditions and Privacy Policy.',
    ko: '구매하면 이용약관과 개인정보 처리방침에 동의한 것으로 간주됩니다.',
  },
})
