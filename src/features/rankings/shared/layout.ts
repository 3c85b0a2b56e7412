export const NAV_TITLE_HEIGHT = 45
export const LEADERBOARD_HEADER_HEIGHT = 67
export const LEADERBOARD_USER_ITEM_HEIGHT = 60
export const AD_HEIGHT = 52
export const LEADERBOARD_SCROLL_Y_OPTION_100 = 100
export const LEADERBOARD_SCROLL_Y_OPTION_200 = 200

/** What a page has beside its rows, when the rows that fit are counted. */
export const FILTERS_ALLOWANCE = 104
export const LEAGUE_ALLOWANCE = 344

export const USER_ITEM_HEIGHT = LEADERBOARD_USER_ITEM_HEIGHT
export const COPY_ITEM_HEIGHT = 158
export const RATIO = 0.25
