/*
 * Holds the texts for searching Traders and for the list of recent searches, including the
 * question asked before that list is cleared.
 */
import { defineMessages } from '../defineMessages'

/**
 * Two texts cover an empty screen: search.empty means a search found nothing, search.initial means
 * there are no recent searches to show.
 */
export const SearchUser = defineMessages({
  'SearchUser.SearchUser.title': { en: 'Trader Search', ko: '트레이더 검색' },
  'SearchUser.SearchUser.search.placeholder': {
    en: 'Look up a Trader ',
    ko: '트레이더 닉네임 검색',
  },
  'SearchUser.SearchUser.search.empty.title': {
    en: 'No results found.',
    ko: '검색 결과가 없습니다.',
  },
  'SearchUser.SearchUser.search.initial.title': {
    en: 'No recent searches',
    ko: '최근 검색 기록이 없습니다.',
  },
  'SearchUser.SearchUser.search.header.title': { en: 'Recently Searched', ko: '최근 검색' },
  'SearchUser.SearchUser.history.header.clear': { en: 'Clear All', ko: '모두 삭제' },
  'SearchUser.SearchUser.history.alert.title': {
    en: 'Delete search history',
    ko: '검색 기록 삭제',
  },
  'SearchUser.SearchUser.history.alert.desc': {
    en: 'Are you sure you want to delete your recent searches?',
    ko: '최근 검색 기록을 모두 삭제하시겠습니까?',
  },
  'SearchUser.SearchUser.search.leader': { en: 'Leader', ko: '리더' },
})
