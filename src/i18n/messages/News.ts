import { defineMessages } from '../defineMessages'

export const News = defineMessages({
  'News.News.title': { en: 'News', ko: '뉴스' },
  'News.News.breaking.title': { en: 'Breaking News', ko: '속보' },
  'News.News.breaking.seeAll.text.button': { en: 'See all', ko: '전체 보기' },
  'News.News.filter.all.title': { en: 'All', ko: '전체' },
  'News.News.filter.official.title': { en: 'Official', ko: '공지' },
  'News.News.filter.market.title': { en: 'Price Alert', ko: '가격 알림' },
  'News.News.filter.events.title': { en: 'Events', ko: '이벤트' },
  'News.News.filter.breaking.title': { en: 'Breaking', ko: '속보' },
  'News.News.filter.media.title': { en: 'Media', ko: '미디어' },
  'News.News.filter.other.title': { en: 'Other', ko: '기타' },
  'News.News.NewsCategoryContainer.empty.title': {
    en: 'No posts yet.',
    ko: '아직 게시글이 없습니다.',
  },
  'News.Market.title': { en: 'Price Alert', ko: '가격 알림' },
  'News.Announcements.tags.new.title': { en: 'NEW', ko: '신규' },
  'News.Announcements.tags.important.title': { en: 'Important', ko: '중요' },
  'News.Announcements.categories.announcement.title': { en: 'Official', ko: '공지' },
  'News.Announcements.categories.event.title': { en: 'Events', ko: '이벤트' },
  'News.Announcements.categories.media.title': { en: 'Media', ko: '미디어' },
  'News.Announcements.categories.others.title': { en: 'Other', ko: '기타' },
  'News.Announcement.detail.share.button.text': { en: 'Share', ko: '공유' },
  'News.Announcement.detail.previous.button.text': { en: 'Previous', ko: '돌아가기' },
  'News.Announcement.detail.error.title': {
    en: 'Unable to load this page',
    ko: '페이지를 불러올 수 없습니다',
  },
  'News.Announcement.detail.error.message': {
    en: 'It may have been removed, or the connection failed. Please try again.',
    ko: '삭제된 글이거나 연결에 실패했을 수 있습니다. 다시 시도해 주세요.',
  },
})
