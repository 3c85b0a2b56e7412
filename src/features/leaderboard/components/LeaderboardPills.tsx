/*
 * Draws a sideways-scrolling row with a pill for each entry of `tabs` and a button for editing the
 * tabs at its end. The row keeps no state of its own: a press goes out through `scrollList`, and
 * the highlight moves only when the caller hands down a new `currentTab`. Every press is reported
 * as an event before it is acted on.
 */
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import type { LeaderboardTab, LeaderboardTabType } from '../lib/tabs'

type Props = {
  tabs: LeaderboardTab[]
  currentTab: LeaderboardTabType
  isLogin: boolean
  scrollList: (type: LeaderboardTabType) => void
  onPressEdit: () => void
}

/** One pill for each page, in the user's order. */
export function LeaderboardPills({ tabs, currentTab, isLogin, scrollList, onPressEdit }: Props) {
  const { colors } = useAppTheme()
  // The row is set to the window's width, and is drawn again with a new width when the window
  // changes, for example on rotation.
  const { width } = useWindowDimensions()

  // The event goes out first, so a guest's press on 'my' is counted although it ends at the login
  // screen. In that case `scrollList` isn't called and the current page stays where it is. A press
  // on the home pill sends `leaderboard__tab_home`.
  const open = (type: LeaderboardTabType) => {
    sendEvent(`leaderboard__tab_${type}`)
    if (type === 'my' && !isLogin) navigate(SCREEN.Login)
    else scrollList(type)
  }
  const edit = () => {
    sendEvent('leaderboard__tab_edit')
    onPressEdit()
  }

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.row, { width }]}
      contentContainerStyle={styles.pills}
    >
      {tabs.map(({ id, type }) => (
        <Pill key={id} type={type} isCurrent={type === currentTab} onPress={() => open(type)} />
      ))}
      <Pressable
        hitSlop={14}
        aria-label={getMessage('Spoken.editTabs')}
        onPress={edit}
        style={styles.edit}
      >
        <Icon name="sliders-horizontal" size={16} color={colors.Gray02} />
      </Pressable>
    </ScrollView>
  )
}

type PillProps = { type: LeaderboardTabType; isCurrent: boolean; onPress: () => void }

/**
 * The home pill shows only an icon, so it needs a label to be read aloud. The other pills pass
 * undefined and are read by their text.
 */
function Pill({ type, isCurrent, onPress }: PillProps) {
  const { colors, typography } = useAppTheme()
  const color = isCurrent ? colors.Background : colors.Gray02
  return (
    <Pressable
      role="tab"
      aria-selected={isCurrent}
      aria-label={type === 'home' ? getMessage('Spoken.home') : undefined}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: isCurrent ? colors.Primary : colors.Primary_Tint02 }]}
    >
      {type === 'home' ? (
        <Icon name="house" size={16} color={color} filled={isCurrent} />
      ) : (
        <Text style={[typography.bodySmall, { color }]}>
          {getMessage(`Leaderboard.tab.${type}`)}
        </Text>
      )}
    </Pressable>
  )
}

/**
 * `flexGrow: 0` holds the row to its height of 50, since a ScrollView otherwise grows to fill the
 * column it stands in.
 */
const styles = StyleSheet.create({
  row: { height: 50, flexGrow: 0 },
  pills: { alignItems: 'center', gap: 4, paddingHorizontal: 20 },
  pill: {
    height: 30,
    minWidth: 42,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 13,
    borderRadius: rounded.radius_15,
  },
  edit: { padding: 8 },
})
