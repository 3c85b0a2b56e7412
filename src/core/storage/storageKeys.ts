/**
 * The names of what the app stores. Most have a single user; they stay here as they are, and a new one stands
 * beside its user.
 */
export const StorageKeys = {
  UserKey: 'UserStore',
  Accounts: 'app-accounts',
  Currency: 'app-currency',
  AllCountry: 'app-all-country',
  Language: 'language',
  Channel: 'channel',
  KeySort: 'keySort',
  AssetSort: 'assetSort',
  KeySortDirection: 'keySortDirection',
  AssetSortDirection: 'assetSortDirection',
  HideSmallBalances: 'hideSmallBalances',
  KeyHideSmall: 'keyHideSmall',
  AssetHideSmall: 'assetHideSmall',
  KeysListViewMode: 'keysListView',
  ShowDetailedAssets: 'showDetailedAssets',
  CoachMarkNewAccount: 'coachMarkNewAccount',
  HasClickedCopyTrading: 'has_clicked_copy_trading',
  HasShownProfileStatusTooltip: 'has_shown_profile_status_tooltip',
  DateFloatMessageShown: 'date_float_message_shown',
  ListFloatMessageShown: 'list_float_message_shown',
  ShowAddWidget: 'show_add_widget',
  SearchHistory: 'searchHistory',
  IsMultiLogin: 'is_multi_login',
  LeaderboardTabList: 'leaderboard_tab_list',
  LeaderboardMyFilter: 'leaderboard_my_filter',
  LeaderboardAllFilter: 'leaderboard_all_filter',
} as const
