import { defineMessages } from '../defineMessages'

export const UnpaidInvoiceModal = defineMessages({
  'UnpaidInvoiceModal.unpaid.title': { en: 'You have an invoice', ko: '미납 청구서가 있습니다' },
  'UnpaidInvoiceModal.unpaid.date': { en: 'Due: {date}', ko: '납부 기한: {date}' },
  'UnpaidInvoiceModal.unpaid.desc': {
    en: 'Your Copy Trading has been stopped. Please settle your invoice as soon as possible. ',
    ko: '카피 트레이딩이 중단되었습니다. 빠른 시일 내에 청구서를 납부해 주세요.',
  },
  'UnpaidInvoiceModal.unpaid.desc.other': {
    en: 'It is for the Copy Trading of {name}. Please settle it as soon as possible.',
    ko: '{name} 님의 카피 트레이딩 청구서입니다. 빠른 시일 내에 납부해 주세요.',
  },
  'UnpaidInvoiceModal.button': { en: 'Go to Invoices', ko: '청구서 보기' },
})
