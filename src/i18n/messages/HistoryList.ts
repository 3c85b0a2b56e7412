import { defineMessages } from '../defineMessages'

export const HistoryList = defineMessages({
  'HistoryList.History.order.total.title': { en: 'History', ko: '거래 내역' },
  'HistoryList.History.order.api.select': { en: 'All APIs', ko: '전체 API 키' },
  'HistoryList.History.order.sortType.title.all': { en: 'All', ko: '전체' },
  'HistoryList.History.order.sortType.title.buy': { en: 'Buy', ko: '매수' },
  'HistoryList.History.order.sortType.title.sell': { en: 'Sell', ko: '매도' },
  'HistoryList.History.order.sortType.title.deposit': { en: 'Deposit', ko: '입금' },
  'HistoryList.History.order.sortType.title.withdraw': { en: 'Withdraw', ko: '출금' },
  'HistoryList.HistoryModal.title': { en: 'Select', ko: '유형 선택' },
  'HistoryList.HistoryItem.date.format': { en: 'MMM dd, yyyy HH:mm', ko: 'yyyy-MM-dd HH:mm' },
  'HistoryList.HistoryItem.exchange.title': { en: 'Exchange', ko: '거래소' },
  'HistoryList.HistoryItem.symbol.title': { en: 'Symbol', ko: '종목' },
  'HistoryList.HistoryItem.amount.title': { en: 'Amount', ko: '수량' },
  'HistoryList.HistoryItem.price.title': { en: 'Price', ko: '가격' },
  'HistoryList.HistoryItem.total.title': { en: 'Total', ko: '총액' },
  'HistoryList.HistoryItem.date.title': { en: 'Date', ko: '일시' },
  'HistoryList.HistoryItem.empty.title': {
    en: 'There is no trading history. ',
    ko: '거래 내역이 없습니다.',
  },
  'HistoryList.HistoryAPIModal.emptyText.title': {
    en: 'Please register an API key.',
    ko: 'API 키를 등록해 주세요.',
  },
  'HistoryList.HistoryAPIModal.header.title': { en: 'Select an API key', ko: 'API 키 선택' },
  'HistoryList.HistoryAPIModal.header.apiAll.button.title': { en: 'All APIs', ko: '전체 API 키' },
  'HistoryList.HistoryAPIModalItem.copybot.status.working': {
    en: 'Active (Copy Trading)',
    ko: '사용 중 (카피 트레이딩)',
  },
  'HistoryList.HistoryAPIModalItem.copyLeader.status.working': {
    en: 'Active (Copy Leader)',
    ko: '사용 중 (카피 리더)',
  },
})
