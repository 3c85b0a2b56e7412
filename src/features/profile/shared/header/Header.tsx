import { StyleSheet, View } from 'react-native'
import { hasFigures } from '@/core/profiles/isUnread'
import { ProfileType, type UserProfile } from '@/core/profiles/profile'
import { spacing } from '@/core/theme/theme'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import { ConnectedExchanges } from './ConnectedExchanges'
import { FollowCounts } from './FollowCounts'
import { MemoButton } from './MemoButton'
import { Scores } from './Scores'
import { ShareMine, ShareOther } from './ShareButton'

type Shown =
  | 'thumbnail'
  | 'flags'
  | 'followers'
  | 'following'
  | 'status'
  | 'active_exchanges'
  | 'type'
  | 'daily_score'
  | 'monthly_score'
  | 'all_time_score'
  | 'key_summary'

type Props = Pick<UserProfile, Shown> & {
  id: string
  name?: string
  isMe: boolean
  /** The own profile has a portfolio to share. */
  isExistExchange?: boolean
}

/** Who somebody is, at the top of their profile. */
export function Header({
  id,
  name,
  thumbnail,
  flags = [],
  followers,
  following,
  status,
  active_exchanges,
  type,
  daily_score,
  monthly_score,
  all_time_score,
  key_summary,
  isMe,
  isExistExchange = false,
}: Props) {
  return (
    <View style={styles.header}>
      <View style={styles.line}>
        <ZelThumbnail
          id={id}
          uri={thumbnail}
          style={styles.picture}
          isZoomable
          isVisibleFlag
          flag={flags[0]}
        />
        {type === ProfileType.Normal && (
          <Scores
            day={daily_score}
            month={monthly_score}
            allTime={all_time_score}
            isTrading={Boolean(active_exchanges?.length) && hasFigures(key_summary)}
          />
        )}
      </View>
      <View style={styles.line}>
        <FollowCounts following={following} followers={followers} isMe={isMe} />
        <MemoButton
          id={id}
          name={name}
          thumbnail={thumbnail}
          flags={flags}
          status={status}
          isMe={isMe}
        />
        {isMe ? <ShareMine id={id} isExistExchange={isExistExchange} /> : <ShareOther id={id} />}
      </View>
      <ConnectedExchanges exchanges={active_exchanges} isMe={isMe} />
    </View>
  )
}

const styles = StyleSheet.create({
  header: { gap: spacing.spacing_10, paddingHorizontal: spacing.spacing_20 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_15 },
  picture: { width: 80, height: 80 },
})
