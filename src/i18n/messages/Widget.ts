import { defineMessages } from '../defineMessages'

export const Widget = defineMessages({
  'Widget.MultiLoginForWidget.title': { en: 'Widget Settings', ko: '위젯 설정' },
  'Widget.MultiLoginForWidget.preview': { en: 'Preview', ko: '미리보기' },
  'Widget.MultiLoginForWidget.update': { en: 'Updated at {time}', ko: '{time} 기준' },
  'Widget.MultiLoginForWidget.setting': { en: 'Settings', ko: '설정' },
  'Widget.MultiLoginForWidget.balance.detail': { en: 'Show Balance Details', ko: '자산 상세 표시' },
  'Widget.MultiLoginForWidget.currency': { en: 'Currency', ko: '통화' },
  'Widget.MultiLoginForWidget.appearance': { en: 'Appearance', ko: '화면 모드' },
  'Widget.MultiLoginForWidget.list.title': { en: 'Switch Account', ko: '계정 선택' },
  'Widget.MultiLoginForWidget.cancel': { en: 'Cancel', ko: '취소' },
  'Widget.MultiLoginForWidget.confirm': { en: 'Confirm', ko: '확인' },
})
