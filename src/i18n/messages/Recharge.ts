/*
 * Holds the texts for topping up by bank transfer, crypto or PayPal. The bank texts revolve around
 * the pay code, which ties a transfer to an account, and have separate messages for a missing code
 * and a missing recipient account. The crypto texts limit deposits to two coins and compare
 * blockchains by fee. The PayPal texts follow a payment from entering the amount to its arrival in
 * the wallet, and their wording depends on how much is known about whether money has moved.
 */
import { defineMessages } from '../defineMessages'

/**
 * The PayPal messages are not interchangeable, because each makes a different claim about money.
 * Only error.page says that nothing was paid; error.newPage speaks just of the new page, as
 * payments on earlier pages may have gone through. With error.earlier no new payment was started,
 * since an older one couldn't be checked. The doubtful and again texts both warn against paying
 * twice, and again adds that a finished payment may not show yet. {sums} must keep its spelling in
 * both languages, and the \n\n pairs in the bank instructions are real blank lines.
 */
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
    en: 'Input the pay code shown as a memo, otherwise we will not be able to detect your deposit.\n\nTransfer the amount you want to deposit to the account above.\n\nYour balance will be updated within about 5 minutes.',
    ko: '입금자명에 위 입금 코드를 입력해야 입금이 확인됩니다.\n\n충전할 금액을 위 계좌로 이체해 주세요.\n\n입금 후 약 5분 안에 잔액에 반영됩니다.',
  },
  'Recharge.RechargeBank.payCode.missing': {
    en: "Your pay code isn't ready yet. A transfer without it can't be matched to your account.",
    ko: '아직 입금 코드가 준비되지 않았습니다. 입금 코드 없이 이체하면 입금을 확인할 수 없습니다.',
  },
  'Recharge.RechargeBank.payAccount.missing': {
    en: "Bank transfers aren't available.",
    ko: '계좌 이체를 이용할 수 없습니다.',
  },
  'Recharge.RechargeCrypto.coins': {
    en: 'You can only deposit <tag bold=true>USDC</tag> or <tag bold=true>USDT</tag> to the given addresses',
    ko: '안내된 주소로는 <tag bold=true>USDC</tag>와 <tag bold=true>USDT</tag>만 입금할 수 있습니다.',
  },
  'Recharge.RechargeCrypto.noOthers': {
    en: "We don't accept any other crypto tokens",
    ko: '다른 가상자산은 지원하지 않습니다.',
  },
  'Recharge.RechargeCrypto.agree': { en: 'I Understand', ko: '확인했습니다' },
  'Recharge.RechargeCrypto.blockchain': { en: 'Blockchain', ko: '블록체인' },
  'Recharge.RechargeCrypto.recommended': {
    en: 'Recommended (Zero fees)',
    ko: '추천 (수수료 없음)',
  },
  'Recharge.RechargeCrypto.expensive': {
    en: 'Fees could be too high and deposit will take some time',
    ko: '수수료가 높고 입금이 늦어질 수 있습니다.',
  },
  'Recharge.RechargePaypal.title': { en: 'PayPal', ko: 'PayPal' },
  'Recharge.RechargePaypal.enterPoint.title': {
    en: 'Specify the amount you want to deposit (USD)',
    ko: '충전할 금액을 입력해 주세요 (USD)',
  },
  'Recharge.RechargePaypal.rechargeBtn': { en: 'Top-up', ko: '충전하기' },
  'Recharge.RechargePaypal.booked': {
    en: '{sums} is in the wallet.',
    ko: '{sums} 결제가 지갑에 반영되었습니다.',
  },
  'Recharge.RechargePaypal.state.asked': {
    en: 'The app keeps checking whether {sums} has arrived in the wallet.',
    ko: '{sums} 결제가 지갑에 반영되었는지 계속 확인하고 있습니다.',
  },
  'Recharge.RechargePaypal.state.refused': {
    en: "{sums} hasn't arrived in the wallet yet.",
    ko: '{sums} 결제가 아직 지갑에 반영되지 않았습니다.',
  },
  'Recharge.RechargePaypal.state.doubtful': {
    en: '{sums} may already have been paid. Check your wallet before you pay again.',
    ko: '{sums} 결제가 이미 완료되었을 수 있습니다. 다시 결제하기 전에 지갑을 확인해 주세요.',
  },
  'Recharge.RechargePaypal.again': {
    en: '{sums} may already have been paid. Check your wallet before you pay again. A finished payment may still be missing there.',
    ko: '{sums} 결제가 이미 완료되었을 수 있습니다. 다시 결제하기 전에 지갑을 확인해 주세요. 완료된 결제가 아직 표시되지 않았을 수도 있습니다.',
  },
  'Recharge.RechargePaypal.payAgain': { en: 'Pay again', ko: '다시 결제' },
  'Recharge.RechargePaypal.error.invalidAmount': {
    en: 'Enter correct amount',
    ko: '올바른 금액을 입력해 주세요.',
  },
  'Recharge.RechargePaypal.error.page': {
    en: "PayPal's page couldn't be opened. Nothing was paid.",
    ko: 'PayPal 페이지를 열지 못했습니다. 결제되지 않았습니다.',
  },
  'Recharge.RechargePaypal.error.newPage': {
    en: 'No new PayPal page was opened. Payments on earlier pages aren’t affected.',
    ko: '새 PayPal 페이지가 열리지 않았습니다. 이전 페이지에서 한 결제에는 영향이 없습니다.',
  },
  'Recharge.RechargePaypal.error.earlier': {
    en: "An earlier payment couldn't be checked, so no new one was started. It may already be paid. The app will check it again.",
    ko: '이전 결제를 확인하지 못해 새 결제를 시작하지 않았습니다. 이미 결제되었을 수 있습니다. 앱이 다시 확인합니다.',
  },
})
