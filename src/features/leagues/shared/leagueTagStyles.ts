import type { TextStyle, ViewStyle } from 'react-native'
import type { LeagueStatus } from './leagueTime'

type TagStyles = { background: ViewStyle; border: ViewStyle; text: TextStyle }

// The tag lies on pictures, so its colours are the same in both themes.
const TAG_STYLES: Record<LeagueStatus, TagStyles> = {
  live: {
    background: { backgroundColor: '#C61723' },
    border: { backgroundColor: '#C61723' },
    text: { color: '#FFFFFF' },
  },
  soon: {
    background: { backgroundColor: '#FFFFFFCC' },
    border: { backgroundColor: '#F7F8F9', borderWidth: 1 },
    text: { color: '#242424' },
  },
  ended: {
    background: { backgroundColor: '#0000004D' },
    border: { backgroundColor: '#0000004D' },
    text: { color: '#FFFFFF' },
  },
}

export const getTagBackgroundColor = (status?: LeagueStatus) =>
  status && TAG_STYLES[status].background
export const getTagBorderColor = (status?: LeagueStatus) => status && TAG_STYLES[status].border
export const getTagTextColor = (status?: LeagueStatus) => status && TAG_STYLES[status].text
