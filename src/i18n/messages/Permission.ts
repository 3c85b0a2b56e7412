/*
 * Supplies the English and Korean texts that ask for notifications to be turned on, plus the
 * notice for a page that refuses touches while another app covers it.
 */
import { defineMessages } from '../defineMessages'

/**
 * The alert has one title and one confirm label but three desc texts: general, Copy Trading and
 * following a Trader. The touch.covered text promises that touches stay blocked until the overlay
 * is gone, so it fits only a page that does this.
 */
export const Permission = defineMessages({
  'Permission.Check.NotificationState.Alert.title': { en: 'Enable Notifications', ko: '알림 허용' },
  'Permission.Check.NotificationState.Alert.desc': {
    en: 'Notifications are turned off. Turn them on in your device settings so you don’t miss important updates.',
    ko: '알림이 꺼져 있습니다. 중요한 소식을 놓치지 않도록 기기 설정에서 알림을 켜 주세요.',
  },
  'Permission.Check.NotificationState.Alert.copytrading.desc': {
    en: 'Make sure to enable your notification settings to avoid missing any important Copy Trading messages.',
    ko: '카피 트레이딩 관련 중요 알림을 놓치지 않도록 기기 설정에서 알림을 켜 주세요.',
  },
  'Permission.Check.NotificationState.Alert.follow.desc': {
    en: 'Please enable your notification settings to receive trading updates from this Trader.',
    ko: '이 트레이더의 거래 알림을 받으려면 기기 설정에서 알림을 켜 주세요.',
  },
  'Permission.Check.NotificationState.Alert.confirm': { en: 'Ok', ko: '설정으로 이동' },
  'Permission.touch.covered': {
    en: 'Another app is drawn over Quillorn, a night filter perhaps. To keep your money and keys safe, this page takes no touch until you turn it off.',
    ko: '야간 필터 등 다른 앱이 퀼론 화면 위에 표시되고 있습니다. 자산과 키를 보호하기 위해 해당 앱을 끌 때까지 이 화면의 터치를 받지 않습니다.',
  },
})
