import { defineMessages } from '../defineMessages'

export const Invoice = defineMessages({
  'Invoice.InvoiceList.title': { en: 'Invoices', ko: '청구서' },
  'Invoice.InvoiceList.empty.title': { en: 'No Invoices', ko: '청구서 없음' },
  'Invoice.InvoiceList.empty.desc': {
    en: 'You do not have any active invoices right now.',
    ko: '현재 납부할 청구서가 없습니다.',
  },
  'Invoice.InvoiceList.totalPayment.title': { en: 'Total Payment Due', ko: '납부할 총금액' },
  'Invoice.InvoiceList.totalPayment.me': { en: 'My invoices', ko: '내 청구서' },
  'Invoice.InvoiceList.totalPayment.other': { en: "{name}'s Invoices", ko: '{name} 님의 청구서' },
  'Invoice.InvoiceList.totalPayment.weblink': {
    en: 'Invoice payments cannot be completed through the app at this time. Please log on to the <tag color=primary underline=true >Quillorn website</tag> to complete your payment (desktop preferred).',
    ko: '현재 앱에서는 청구서를 납부할 수 없습니다. <tag color=primary underline=true>Quillorn 웹사이트</tag>에 로그인해 납부해 주세요. (PC 권장)',
  },
  'Invoice.InvoiceList.unpaid.title': {
    en: 'Unpaid {count, plural, =1 {Invoice (1)} other {Invoices (#)}}',
    ko: '미납 청구서 ({count})',
  },
  'Invoice.InvoiceList.unpaid.desc': {
    en: 'The Copy Trading period has ended. Settle any unpaid invoices to resume.',
    ko: '카피 트레이딩 이용 기간이 끝났습니다. 미납 청구서를 납부하면 다시 시작할 수 있습니다.',
  },
  'Invoice.InvoiceList.history.title': { en: 'Invoice History', ko: '납부 내역' },
  'Invoice.InvoiceList.history.empty': {
    en: 'There is no invoice history.',
    ko: '납부 내역이 없습니다.',
  },
  'Invoice.InvoiceItem.status.paid': { en: 'Paid', ko: '납부 완료' },
  'Invoice.InvoiceItem.status.partiallyPaid': { en: 'Partially Paid', ko: '일부 납부' },
  'Invoice.InvoiceItem.status.notPaid': { en: 'Not Paid', ko: '미납' },
  'Invoice.Invoice.title': { en: 'Invoice', ko: '청구서' },
  'Invoice.Invoice.type.me': { en: 'My Invoice', ko: '내 청구서' },
  'Invoice.Invoice.type.other': { en: "{name}'s invoices", ko: '{name} 님의 청구서' },
  'Invoice.Invoice.paymentDate': { en: 'Payment date: {date}', ko: '납부일: {date}' },
  'Invoice.Invoice.amount.invoice': { en: 'Invoice Amount', ko: '청구액' },
  'Invoice.Invoice.amount.paid': { en: 'Paid Amount', ko: '납부한 금액' },
  'Invoice.Invoice.amount.due': { en: 'Amount Due', ko: '납부할 금액' },
  'Invoice.Invoice.id': { en: 'Invoice ID', ko: '청구서 번호' },
  'Invoice.Invoice.pnl': { en: 'High-Water Mark Profit', ko: '수수료 대상 수익' },
  'Invoice.Invoice.share': { en: 'Profit Sharing %', ko: '수익 배분율' },
  'Invoice.Invoice.fee': { en: 'Profit Sharing Fee', ko: '수익 배분 수수료' },
  'Invoice.Invoice.status.paid': { en: 'Paid', ko: '납부 완료' },
  'Invoice.Invoice.status.partiallyPaid': { en: 'Partially Paid', ko: '일부 납부' },
  'Invoice.Invoice.status.notPaid': { en: 'Not Paid', ko: '미납' },
  'Invoice.Invoice.discont.referral': { en: 'Referral', ko: '초대 코드 할인' },
})
