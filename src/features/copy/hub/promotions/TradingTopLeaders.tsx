/*
 * Shows a sentence with a figure about copying, the top leaders in two columns, and two links to
 * the whole leaderboard, one above and one below the cards. Nothing is drawn until the figures
 * have arrived or failed to. Only then are the cards mounted, and they load behind placeholders of
 * their own.
 */
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { useCurrency } from '@/core/display/currencies'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Loaded } from '@/ui/Loaded/Loaded'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { useQueryGetCopierStats } from '../queries/copierStats'
import { useCacheGetCopyLeaderTop } from '../queries/copyLeaderTop'
import { copierFigures } from './copierFigures'
import { TradingTopLeadersItem, TradingTopLeadersItemPlaceholder } from './TradingTopLeadersItem'
import { usePick } from './usePick'

/**
 * Two rows of two. An even number fills the last row.
 */
const PLACEHOLDERS = 4

const openLeaders = () => {
  sendEvent('copytrading_tab__see_more_leaders_btn_pressed')
  navigate(SCREEN.CopyLeaderboard)
}

/** The best leaders, under a figure that speaks for copying. */
export function TradingTopLeaders() {
  // The hooks stand above the early return, since React needs the same ones on each render. What
  // `pick` returns is a plain choice and may come after it.
  const pick = usePick()
  const { currency } = useCurrency()
  const { data: stats, failure } = useQueryGetCopierStats()
  // Its title would push the cards down, so they wait for it; without figures there is none.
  if (!stats && !failure) return null

  // After a failure the stats are `{}`, which gives an empty list of figures; `pick` then returns
  // `undefined` and the heading is left out, while links and cards still show.
  const figure = pick(copierFigures(stats ?? {}, currency))
  const all = getMessage('CopyTrading.CopyTradingPromotion.see.all.leaders')
  return (
    <View>
      {figure && (
        <Text role="heading" aria-level={2} font="display3">
          <TagStyleText>{figure}</TagStyleText>
        </Text>
      )}
      <TextLink text={all} color="Gray02" onPress={openLeaders} style={styles.link} />
      <Cards />
      <ZelButton
        type="fill"
        heightSize="small"
        text={all}
        rightIcon={<Icon name="caret-right" size={12} />}
        onPress={openLeaders}
      />
    </View>
  )
}

/**
 * Each cell takes half the width, so the parity of the place tells the column: places 0 and 2 are
 * on the left, 1 and 3 on the right. Placeholders and cards count alike, and so a card keeps the
 * side that its placeholder had.
 */
const Cards = () => (
  <Loaded
    load={useCacheGetCopyLeaderTop()}
    placeholder={
      <View style={styles.cards}>
        {Array.from({ length: PLACEHOLDERS }, (_, place) => (
          <View key={place} style={styles.cell}>
            <TradingTopLeadersItemPlaceholder isLeft={place % 2 === 0} />
          </View>
        ))}
      </View>
    }
  >
    {leaders => (
      <View style={styles.cards}>
        {leaders.map((leader, place) => (
          <View key={leader.id} style={styles.cell}>
            <TradingTopLeadersItem {...leader} isLeft={place % 2 === 0} />
          </View>
        ))}
      </View>
    )}
  </Loaded>
)

/**
 * The two columns come from `flexWrap` along with the width of 50%. A horizontal gap or margin
 * here would push the second cell to the next line, so only a bottom margin is set.
 */
const styles = StyleSheet.create({
  link: { alignSelf: 'flex-end' },
  cards: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%', marginBottom: spacing.spacing_15 },
})
