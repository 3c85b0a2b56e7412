/*
 * Draws the row of pills that open the leaderboard pages, with a button at its end for editing
 * them. A press reports an event and then asks for the page, or leads a guest to the login where
 * the page needs an account. The current page comes back as a prop, and the row scrolls to centre
 * its pill however the page was turned. While a shown league is promoted, the league pill glows,
 * except on its own page.
 */
import { useEffect, useRef, useState, type Ref } from 'react'
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type LayoutRectangle,
  type ScrollView,
} from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { useCacheGetShowLeagues } from '@/features/leagues/queries/leagues'
import { getMessage } from '@/i18n/getMessage'
import { GlowingBorder } from '@/ui/GlowingBorder/GlowingBorder'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { useArrowKeys } from '@/ui/platform/useArrowKeys'
import { SidewaysScroll } from '@/ui/shared/SidewaysScroll'
import { Text } from '@/ui/Text/Text'
import { useScrollList } from '../shared/leaderboardPage'
import type { LeaderboardTab, LeaderboardTabType } from '../shared/tabs'

type Props = {
  tabs: readonly LeaderboardTab[]
  currentTab: LeaderboardTabType
  onPressEdit: () => void
}

/** One pill for each page, in the user's order. */
export function LeaderboardPills({ tabs, currentTab, onPressEdit }: Props) {
  const scrollList = useScrollList()
  const { showLeagues } = useCacheGetShowLeagues()
  // The pill of the leagues glows.
  const isPromoted = showLeagues?.some(league => league.promote) ?? false
  const { colors } = useAppTheme()
  const { width } = useWindowDimensions()
  const tabList = useArrowKeys('tab')
  const row = useRef<ScrollView>(null)
  // The pills by page type, filled by their ref callbacks. React passes null when a pill goes, so
  // an entry may be null and is read with `?.`.
  const pills = useRef(new Map<LeaderboardTabType, View | null>())

  // Pages are also turned without the pills: the current one stays in view.
  useEffect(() => {
    // Here x counts from the row of pills, which starts SIDE into the content. A pill at 200 that
    // is 80 wide, in a window of 390, gives 200 + 40 + 20 - 195 = 65. For the first pills the
    // result is negative, and the row stays at its start. New tabs or another width move the
    // centre, so they run this again as well.
    pills.current
      .get(currentTab)
      ?.measure((x, _y, ownWidth) =>
        row.current?.scrollTo({ x: x + ownWidth / 2 + SIDE - width / 2 }),
      )
  }, [currentTab, tabs, width])

  const open = (type: LeaderboardTabType) => {
    // The suffix depends on the promotion alone, so it is also sent from the league page itself,
    // where the pill doesn't glow.
    const promoted = type === 'league' && isPromoted ? '_promoted' : ''
    sendEvent(`leaderboard__tab_${type}${promoted}`)
    // The session is asked at the press, not at the render. The event has been sent by then, so
    // presses of guests are counted too.
    if (type === 'my' && !signedInId()) navigate(SCREEN.Login)
    else scrollList(type)
  }
  const edit = () => {
    sendEvent('leaderboard__tab_edit')
    onPressEdit()
  }

  return (
    <SidewaysScroll
      ref={row}
      style={[styles.row, { width }]}
      contentContainerStyle={styles.content}
    >
      <View ref={tabList} role="tablist" style={styles.pills}>
        {tabs.map(({ id, type }) => (
          <Pill
            key={id}
            type={type}
            isCurrent={type === currentTab}
            isGlowing={type === 'league' && isPromoted && currentTab !== 'league'}
            onPress={() => open(type)}
            ref={pill => void pills.current.set(type, pill)}
          />
        ))}
      </View>
      <Pressable
        hitSlop={EDIT_AREA}
        aria-label={getMessage('Spoken.editTabs')}
        onPress={edit}
        style={styles.edit}
      >
        <Icon name="sliders-horizontal" size={16} color={colors.Gray02} />
      </Pressable>
    </SidewaysScroll>
  )
}

/**
 * Both the padding of the content and the sum that centres a pill use this, so the two stay in
 * step.
 */
const SIDE = 20
const HEIGHT = 30
/**
 * A pill 30 high can be pressed over 30 + 7 + 7 = 44. Nothing is added at the sides, where the
 * next pill is only 4 away.
 */
const PILL_AREA = { top: 7, bottom: 7 }
/**
 * It reaches over the padding on the right, but not to the left, where the last pill is.
 */
const EDIT_AREA = { top: 14, bottom: 14, left: 0, right: 20 }

type PillProps = {
  type: LeaderboardTabType
  isCurrent: boolean
  isGlowing: boolean
  onPress: () => void
  ref: Ref<View>
}

function Pill({ type, isCurrent, isGlowing, onPress, ref }: PillProps) {
  const { colors } = useAppTheme()
  const color = isCurrent ? colors.Background : colors.Gray02
  // Home shows an icon instead of a word, so its spoken name comes from a message of its own.
  const text = type === 'home' ? '' : getMessage(`Leaderboard.tab.${type}`)
  return (
    <Pressable
      ref={ref}
      role="tab"
      hitSlop={PILL_AREA}
      aria-selected={isCurrent}
      aria-label={type === 'home' ? getMessage('Spoken.home') : text}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: isCurrent ? colors.Primary : colors.Primary_Tint02 }]}
    >
      {type === 'home' ? (
        <Icon name="house" size={16} color={color} filled={isCurrent} />
      ) : (
        <Text font="bodySmall" style={{ color }}>
          {text}
        </Text>
      )}
      {isGlowing && <Glow text={text} />}
    </Pressable>
  )
}

/** As large as the pill that it lies on. */
function Glow({ text }: { text: string }) {
  // The border needs its size in numbers, so the first render has only an empty layer. Its layout
  // tells the size of the pill, and tells it again when the pill changes, for instance with a
  // longer text.
  const [size, setSize] = useState<LayoutRectangle>()
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={styles.glow}
    >
      {size && (
        <GlowingBorder
          width={size.width}
          height={size.height}
          borderWidth={1.3}
          borderRadius={rounded.radius_15}
          duration={2500}
          text={text}
        />
      )}
    </View>
  )
}

/**
 * The house icon with its padding is 16 + 2 × 13 = 42 wide, the same as `minWidth`, so a short
 * word doesn't make a pill narrower than that of home.
 */
const styles = StyleSheet.create({
  row: { height: 50 },
  content: { alignItems: 'center', gap: 4, paddingHorizontal: SIDE },
  pills: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  pill: {
    height: HEIGHT,
    minWidth: 42,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 13,
    borderRadius: rounded.radius_15,
  },
  // Presses go through to the pill.
  glow: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  edit: { padding: 8 },
})
