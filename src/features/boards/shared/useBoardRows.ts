import { useRowsOnScreen } from '@/features/leaderboard/shared/rows/ownRank'

const ALLOWANCE = 116
const ROW_HEIGHT = 62

/** How many traders of a board are seen without scrolling. */
export const useBoardRows = () => useRowsOnScreen(ALLOWANCE, ROW_HEIGHT)
