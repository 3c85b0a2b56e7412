import { defineMessages } from '../defineMessages'

export const CopierControl = defineMessages({
  'CopierControl.ChangeCopyTradingModal.saved': {
    en: '{setting} is now {percentage}%.',
    ko: '{setting}: 이제 {percentage}%입니다.',
  },
  'CopierControl.ChangeCopyTradingModal.title': {
    en: 'Change Copy Trading Settings',
    ko: '카피 트레이딩 설정 변경',
  },
  'CopierControl.ChangeCopyTradingModal.title.desc': {
    en: 'Please select your preferred settings.',
    ko: '원하는 설정을 선택해 주세요.',
  },
  'CopierControl.ChangeCopyTradingModal.percentage.title': { en: 'Percentage %', ko: '비율 (%)' },
  'CopierControl.ChangeCopyTradingModal.start.desc': {
    en: 'Stop-Loss and Take-Profit settings can be changed after Copy Trading has started.',
    ko: '손절·익절 설정은 카피 트레이딩을 시작한 후에도 변경할 수 있습니다.',
  },
  'CopierControl.ChangeCopyTradingModal.save.button': { en: 'Save', ko: '저장' },
  'CopierControl.ChangeCopyTradingModal.estimate': { en: 'Est. ', ko: 'Est. ' },
  'CopierControl.ChangeCopyTradingStopLossModal.stoploss.check.button': {
    en: 'Stop-Loss',
    ko: '손절',
  },
  'CopierControl.ChangeCopyTradingStopLossModal.stoploss.desc': {
    en: 'When your losses reach the set percentage, Copy Trading will stop and all open positions will be closed. In a fast market, the final loss can be larger. (Min. 3%)',
    ko: '손실률이 설정한 비율에 도달하면 카피 트레이딩이 중단되고 모든 포지션이 종료됩니다. 시장이 급변하면 실제 손실이 더 커질 수 있습니다. (최소 3%)',
  },
  'CopierControl.ChangeCopyTradingTakeProfitModal.takeprofit.check.button': {
    en: 'Take-Profit ',
    ko: '익절',
  },
  'CopierControl.ChangeCopyTradingTakeProfitModal.takeprofit.desc': {
    en: 'When your profits reach the set percentage, Copy Trading will stop and all open positions will be closed. (Min. 3%)',
    ko: '수익률이 설정한 비율에 도달하면 카피 트레이딩이 중단되고 모든 포지션이 종료됩니다. (최소 3%)',
  },
  'CopierControl.StopCopyTradingModal.modal.title': {
    en: 'Stop Copy Trading',
    ko: '카피 트레이딩 중단',
  },
  'CopierControl.StopCopyTradingModal.title': {
    en: 'You are about to stop Copy Trading.',
    ko: '카피 트레이딩을 중단합니다.',
  },
  'CopierControl.StopCopyTradingModal.desc': {
    en: "Please choose how you'd like to stop Copy Trading.",
    ko: '보유 중인 포지션을 어떻게 할지 선택해 주세요.',
  },
  'CopierControl.StopCopyTradingModal.option.keep.title': {
    en: 'Keep Position',
    ko: '포지션 유지',
  },
  'CopierControl.StopCopyTradingModal.option.keep.desc': {
    en: 'Copying will stop, but your open positions will remain. You must close them manually on your exchange.',
    ko: '카피만 중단되고 보유 중인 포지션은 유지됩니다. 포지션은 거래소에서 직접 종료해야 합니다.',
  },
  'CopierControl.StopCopyTradingModal.option.close.title': {
    en: 'Close Position',
    ko: '포지션 종료',
  },
  'CopierControl.StopCopyTradingModal.option.close.desc': {
    en: 'Your open positions will be closed automatically.',
    ko: '보유 중인 포지션이 자동으로 종료됩니다.',
  },
  'CopierControl.StopCopyTradingModal.bottom.desc': {
    en: 'If you have made any profits, you will receive an invoice for Copy Trading.',
    ko: '수익이 났다면 카피 트레이딩 청구서가 발행됩니다.',
  },
  'CopierControl.StopCopyTradingModal.button.cancel': { en: 'Cancel', ko: '취소' },
  'CopierControl.StopCopyTradingModal.button.option.unselect': {
    en: 'Select Option',
    ko: '선택해 주세요',
  },
  'CopierControl.StopCopyTradingModal.button.option.keep': {
    en: 'Keep Position',
    ko: '포지션 유지하고 중단',
  },
  'CopierControl.StopCopyTradingModal.button.option.close': {
    en: 'Close Position',
    ko: '포지션 종료하고 중단',
  },
  'CopierControl.StopCopyTradingModal.alert.title': {
    en: 'Confirm Selection',
    ko: '카피 트레이딩 중단',
  },
  'CopierControl.StopCopyTradingModal.alert.confirmWithKeep': {
    en: 'You are opting to stop Copy Trading and keep all your open positions.',
    ko: '카피 트레이딩을 중단하고 보유 중인 포지션은 모두 유지합니다.',
  },
  'CopierControl.StopCopyTradingModal.alert.confirmWithClose': {
    en: 'You are opting to stop Copy Trading and close all your open positions.',
    ko: '카피 트레이딩을 중단하고 보유 중인 포지션을 모두 종료합니다.',
  },
})
