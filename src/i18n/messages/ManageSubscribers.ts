import { defineMessages } from '../defineMessages'

export const ManageSubscribers = defineMessages({
  'ManageSubscribers.ManageSubscribeList.title': { en: 'Following', ko: '구독 관리' },
  'ManageSubscribers.ManageSubscribeList.toggle.subscribing': { en: 'Following', ko: '구독 중' },
  'ManageSubscribers.ManageSubscribeList.toggle.subscribers': { en: 'Followers', ko: '구독자' },
  'ManageSubscribers.ManageSubscribeList.subscribing.empty.title': {
    en: 'You are not following anyone.',
    ko: '구독 중인 트레이더가 없습니다.',
  },
  'ManageSubscribers.ManageSubscribeList.subscriber.empty.title': {
    en: 'You have no followers.',
    ko: '구독자가 없습니다.',
  },
  'ManageSubscribers.ManageSubscribeListItem.subscribe': { en: 'Follow', ko: '구독' },
  'ManageSubscribers.ManageSubscribeListItem.subscribing': { en: 'Following', ko: '구독 중' },
})
