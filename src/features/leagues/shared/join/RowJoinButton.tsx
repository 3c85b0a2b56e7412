import { useEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { useExchange } from '@/core/exchanges/exchanges'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { breakTouches } from '@/ui/platform/TouchBreak'
import type { LeagueRecord } from '../../api/leagues'
import { LeagueJoinButton2 } from './LeagueJoinButton2'

type Props = {
  league: LeagueRecord
  /** Logged with each press. */
  event: string
  /** Runs after the user has joined. */
  onSuccess: () => void
}

const WIDTH = 100
/** What a row leaves free for the button. */
export const ROW_JOIN_ROOM = 20 + WIDTH + 10

/** The way into a league, where the user's value will stand once they take part. */
export function RowJoinButton({ league, event, onSuccess }: Props) {
  const styles = useThemeStyleSheet(createStyles)
  const exchange = useExchange(league.filter?.exchange)
  const wasPressed = useRef(false)
  // The second tap of two would hit the row that the button lay on.
  useEffect(
    () => () => {
      if (wasPressed.current) breakTouches()
    },
    [],
  )
  const log = () => {
    wasPressed.current = true
    sendEvent(event)
  }
  return (
    <LeagueJoinButton2
      key={league.id}
      exchange={exchange}
      league_id={league.id}
      name={league.name}
      text={getMessage('Rank.LeagueListItem.league.status.join')}
      joinLog={log}
      onSuccess={onSuccess}
      containerStyle={styles.join}
      textStyle={styles.text}
    />
  )
}

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    join: {
      width: WIDTH,
      height: 34,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: rounded.radius_full,
      backgroundColor: colors.Primary,
    },
    text: { ...typography.bodyMedium2_Bold, color: colors.White },
  })
