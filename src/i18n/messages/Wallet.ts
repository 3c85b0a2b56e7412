import { defineMessages } from '../defineMessages'

export const Wallet = defineMessages({
  'Wallet.Wallet.title': { en: 'Wallet', ko: 'Wallet' },
  'Wallet.Wallet.balance.title': { en: 'Balance', ko: '잔액' },
  'Wallet.Wallet.recharge.title': { en: 'You can deposit via', ko: '충전 방법' },
})
