import { defineMessages } from '../defineMessages'

export const Recharge = defineMessages({
  'Recharge.RechargeBank.payCode.title': { en: 'Pay Code', ko: '입금 코드' },
  'Recharge.RechargeBank.payCode.copied.desc': {
    en: 'Copied to clipboard',
    ko: '클립보드에 복사했습니다.',
  },
  'Recharge.RechargeBank.payAccount.title': { en: 'Recipient', ko: '입금 계좌' },
  'Recharge.RechargeBank.payAccount.accountName.title': { en: 'Account Name', ko: '예금주' },
  'Recharge.RechargeBank.payAccount.accountNumber.title': { en: 'Account Number', ko: '계좌번호' },
  'Recharge.RechargeBank.payAccount.bankName.title': { en: 'Bank Name', ko: '은행' },
  'Recharge.RechargeBank.payAccount.howToPay.title': { en: 'How to pay', ko: '입금 방법' },
  'Recharge.RechargeBank.payAccount.howToPay.desc.important': {
    en: 'Very important!',
    ko: '꼭 확인해 주세요!',
  },
  'Recharge.RechargeBank.payAccount.howToPay.desc.info': {
    en: 'Input the pay code shown as a memo, otherwise we will not be able to detect your deposit.\n\nTransfer the amount you want to deposit to the account above, with the pay code in the reference text of the transfer.\n\nYour balance will be updated within about 5 minutes.',
    ko: '입금자명에 위 입금 코드를 입력해야 입금이 확인됩니다.\n\n충전할 금액을 위 계좌로 이체해 주세요.\n\n입금 후 약 5분 안에 잔액에 반영됩니다.',
  },
  'Recharge.RechargePaypal.title': { en: 'Paypal', ko: 'PayPal' },
  'Recharge.RechargePaypal.enterPoint.title': {
    en: 'Specify the amount you want to deposit (USD)',
    ko: '충전할 금액을 입력해 주세요 (USD)',
  },
  'Recharge.RechargePaypal.rechargeBtn': { en: 'Top-up', ko: '충전하기' },
  'Recharge.RechargePaypal.error.invalidAmount': {
    en: 'Enter correct amount',
    ko: '올바른 금액을 입력해 주세요.',
  },
})
