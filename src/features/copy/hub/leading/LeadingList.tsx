import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import type { LeaderKey } from '@/features/copy/leaders/api/leader'
import { useKnownCopyLeader } from '@/features/copy/leaders/queries/copyLeader'
import { getMessage } from '@/i18n/getMessage'
import { Loaded } from '@/ui/Loaded/Loaded'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { AddCard, NoticeCard, RowCardPlaceholder } from '../shared/own/cards'
import { useBlockCopyLeading } from '../shared/useBlockCopyLeading'
import { LeadingListItem } from './LeadingListItem'

const begin = (event: string) => () => {
  sendEvent(event)
  navigate(SCREEN.SelectKey)
}

const byIncome = (keys: LeaderKey[]) =>
  [...keys].sort((a, b) => (b.total_paid ?? 0) - (a.total_paid ?? 0))

/** The keys that lead, and below them the way to the next one, unless the user has to wait for it. */
export function LeadingList() {
  const { isBlockedUser } = useBlockCopyLeading()
  return (
    <Loaded load={useKnownCopyLeader()} placeholder={<RowCardPlaceholder />}>
      {({ keys = [] }) =>
        keys.length === 0 ? (
          <NoLeaders />
        ) : (
          <View style={styles.list}>
            {byIncome(keys).map(key => (
              <LeadingListItem key={key.id} {...key} />
            ))}
            {!isBlockedUser() && (
              <AddCard
                text={getMessage('CopyTrading.Leading.start.btn')}
                onPress={begin('copytrading_tap__mine_start_copyleading')}
              />
            )}
          </View>
        )
      }
    </Loaded>
  )
}

function NoLeaders() {
  const { isBlockedUser, getBlockUntilText } = useBlockCopyLeading()
  return isBlockedUser() ? (
    <NoticeCard
      icon="clock"
      title={getBlockUntilText()}
      text={getMessage('CopyTrading.CopyLeading.blocked.date.desc')}
    />
  ) : (
    <NoticeCard icon="users-three" text={getMessage('CopyTrading.Leading.ListItem.empty')}>
      <ZelButton
        type="brown"
        heightSize="middle"
        text={getMessage('CopyTrading.Leading.ListItem.start.btn')}
        onPress={begin('copytrading_tap__leading_empty_bot_start_btn_pressed')}
      />
    </NoticeCard>
  )
}

const styles = StyleSheet.create({
  list: { gap: spacing.spacing_10 },
})
