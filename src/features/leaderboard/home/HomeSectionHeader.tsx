/*
 * Shows a section's title with a button beside it that leads to the full page. The one `page`
 * value picks the title, the name of the event and the page to go to, so a new page type needs a
 * `Leaderboard.title` message too.
 */
import { StyleSheet, View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import { useScrollList } from '../shared/leaderboardPage'
import type { LeaderboardTabType } from '../shared/tabs'
import { More } from './More'

/** Heads a section of the home page, and leads to the page behind it. */
export function HomeSectionHeader({ page }: { page: LeaderboardTabType }) {
  const scrollList = useScrollList()

  // For 'copy' this sends `leaderboard__home_copy_more` and then moves to the copy page.
  const openPage = () => {
    sendEvent(`leaderboard__home_${page}_more`)
    scrollList(page)
  }

  return (
    <View style={styles.header}>
      <Text role="heading" aria-level={2} font="bodyTitle">
        {getMessage(`Leaderboard.title.${page}`)}
      </Text>
      <More handlePress={openPage} />
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    marginBottom: 10,
  },
})
