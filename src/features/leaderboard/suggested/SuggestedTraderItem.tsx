import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { useCurrency } from '@/core/display/currencies'
import { displayApproximateBalance, displayBalance } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import { navigate } from '@/core/navigation/navigation'
import { useMe } from '@/core/session/useMe'
import { sendEvent } from '@/core/telemetry/events'
import { upDownColor } from '@/core/theme/colorRules'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { mutateFollowUser, useIsFollowUnderWay } from '@/features/people/queries/followingUser'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { dailyPoints } from '@/ui/ZelLineChart/dailyPoints'
import { GraphType } from '@/ui/ZelLineChart/types'
import type { SuggestedTraderRecord } from '../api/suggestions'
import { CHART_HEIGHT, innerWidthOf, SuggestedTraderFrame } from './SuggestedTraderFrame'
import { SuggestedTraderHeader } from './SuggestedTraderHeader'
import { TLineChart } from './TLineChart'

/** An amount from this length on leaves no room for the percentage on its line. */
const LONG_AMOUNT = 9

type Props = SuggestedTraderRecord & {
  itemWidth: number
  updateData: (userId: string) => void
}

/** One recommended trader. */
export function SuggestedTraderItem({ itemWidth, updateData, ...trader }: Props) {
  const { colors } = useAppTheme()
  const { currency } = useCurrency()
  const { user_id, current_balance, earning, score, mdd, graph_data = [] } = trader
  const isUnderWay = useIsFollowUnderWay(user_id)
  const { isLogin, isMe, isManager } = useMe()
  const isMine = isMe(user_id)
  // A manager sees exact figures, whatever a trader shows.
  const isExact = isMine || isManager() || !trader.is_masked
  const isFollowed = isMine || trader.is_following

  const display = isExact ? displayBalance : displayApproximateBalance
  const hasNote = !isExact && !isFollowed

  const amount = display(currency, earning)
  const percent = `${displayPercent(score)}%`
  const points = dailyPoints(graph_data, ({ profit }) => profit)

  const open = () => {
    if (!isLogin) return navigate(SCREEN.Login)
    const properties = { user_id, balance: current_balance, earning, profit: score, mdd }
    if (isMine) {
      sendEvent('suggested_trader__profile_mine', properties)
      navigate(SCREEN.ProfileMine)
    } else {
      sendEvent('suggested_trader__profile_other', properties)
      navigate(SCREEN.ProfileOther, { id: user_id, graphType: GraphType.profit })
    }
  }

  async function subscribeUser() {
    sendEvent('suggested_trader__subscribe', { user_id })
    if (!isLogin) return navigate(SCREEN.Login)
    if (await mutateFollowUser({ id: user_id, name: trader.username })) updateData(user_id)
  }

  return (
    <SuggestedTraderFrame>
      <Pressable
        focusInside
        role="link"
        underlayColor={colors.Gray08}
        activeOpacity={0.85}
        onPress={open}
        style={styles.card}
      >
        <SuggestedTraderHeader {...trader} />
        <View style={styles.chart}>
          <TLineChart graphData={points} width={innerWidthOf(itemWidth)} height={CHART_HEIGHT} />
        </View>
        <View style={styles.facts}>
          <Fact title={getMessage('SuggestedTrader.SuggestedTraderItem.balance')}>
            <Text adjustsFontSizeToFit numberOfLines={1} font="bodyTitle" style={styles.value}>
              {display(currency, current_balance)}
            </Text>
          </Fact>
          <Fact title={getMessage('SuggestedTrader.SuggestedTraderItem.score')}>
            <Text
              adjustsFontSizeToFit
              numberOfLines={2}
              font="bodyTitle"
              color={upDownColor(amount)}
              style={[styles.value, styles.profit]}
            >
              {amount.length < LONG_AMOUNT ? `${amount} (${percent})` : `${amount}\n${percent}`}
            </Text>
          </Fact>
          <Fact title={getMessage('SuggestedTrader.SuggestedTraderItem.mdd')}>
            <Text font="bodyTitle" style={styles.value}>
              {displayPercent(mdd)}%
            </Text>
          </Fact>
        </View>
        <View style={styles.buttonRoom} />
        {hasNote && (
          <Text numberOfLines={1} font="caption1" color="Gray03" style={styles.note}>
            {getMessage('SuggestedTrader.SuggestedTraderItem.privacy')}
          </Text>
        )}
      </Pressable>
      <ZelButton
        type="primary"
        heightSize="middle"
        disabled={isFollowed}
        isLoading={isUnderWay}
        text={getMessage(
          isFollowed
            ? 'SuggestedTrader.SuggestedTraderItem.subscribing'
            : 'SuggestedTrader.SuggestedTraderItem.subscribe',
        )}
        onPress={isFollowed ? undefined : () => void subscribeUser()}
        containerStyle={[styles.button, hasNote && styles.aboveNote]}
      />
    </SuggestedTraderFrame>
  )
}

function Fact({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.fact}>
      <Text font="bodyMedium2" color="Gray03">
        {title}
      </Text>
      {children}
    </View>
  )
}

const BUTTON_HEIGHT = 44
const NOTE_HEIGHT = 16

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    gap: 15,
    padding: spacing.spacing_20,
    borderRadius: rounded.radius_10,
  },
  // Without a graph too: the facts of all cards stand on one line.
  chart: { height: CHART_HEIGHT },
  facts: { gap: 10 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  value: { flex: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
  profit: { lineHeight: 24 },
  // The button lies over the card: a pressable can't hold another.
  buttonRoom: { height: BUTTON_HEIGHT, marginTop: 'auto' },
  button: {
    position: 'absolute',
    left: spacing.spacing_20,
    right: spacing.spacing_20,
    bottom: spacing.spacing_20,
  },
  aboveNote: { bottom: spacing.spacing_20 + NOTE_HEIGHT + spacing.spacing_15 },
  note: { height: NOTE_HEIGHT, textAlign: 'center' },
})
