import { StyleSheet, View } from 'react-native'
import { formatDateLong } from '@/core/display/dates'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { useCacheGetLeaderPortfolio } from '../queries/leaderPortfolio'
import { LeaderName } from '../shared/LeaderName'

type Props = {
  copyLeaderId: string
  /** As whoever opened the screen knew the leader. */
  name?: string
  thumbnail?: string
  stopAt?: string | number
}

/** Who led once. */
export function DeletedLeaderHeader({ copyLeaderId, name, thumbnail, stopAt }: Props) {
  // Only there if the leader has been seen before.
  const { leader } = useCacheGetLeaderPortfolio(copyLeaderId)
  const date = formatDateLong(stopAt, getMessage('utils.common.date.format'))
  return (
    <View style={styles.header}>
      <LeaderName
        id={leader?.id}
        userId={leader?.leader?.id}
        name={leader?.name ?? name}
        thumbnail={leader?.thumbnail ?? thumbnail}
      >
        {date
          ? getMessage('CopyLeader.CopyLeader.leader.stop', { date })
          : getMessage('CopyLeader.CopyLeader.leader.stop.placeholder')}
      </LeaderName>
    </View>
  )
}

const styles = StyleSheet.create({ header: { paddingHorizontal: spacing.spacing_20 } })
