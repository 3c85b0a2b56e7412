/*
 * Shows the head of a leader's page: name, picture, start date, memo button and the requirements
 * for copying. The record is read from the query cache by `copyLeaderId`, and nothing is rendered
 * until it is there. Whether the leader belongs to the signed-in user decides two things: the
 * button to start copying is left out, and the memo opens even when it is empty.
 */
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native'
import { formatDateLong } from '@/core/display/dates'
import { formatComma } from '@/core/display/numbers'
import { showToast } from '@/core/feedback/showToast'
import { useUserKey } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { PrivacyBlur } from '@/ui/PrivacyBlur/PrivacyBlur'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import type { LeaderPortfolio } from '../api/leader'
import { useCacheGetLeaderPortfolio } from '../queries/leaderPortfolio'
import { LeaderMessageModal } from './LeaderMessageModal'
import { LeaderName } from './LeaderName'
import { StartCopyButton } from './StartCopyButton'

type Props = {
  copyLeaderId: string
  /** Logs that somebody wants to copy the leader. */
  onCopyLog?: (event: string) => void
  /**
   * Can't report a layout before the record is there, since the view it is attached to is not
   * rendered until then.
   */
  onLayout?: (event: LayoutChangeEvent) => void
  /** For users who have to pay an invoice before they may copy again. */
  openPayInvoice: () => void
}

/** Who leads, since when, and what it takes to copy them. */
export function LeaderHeader({ copyLeaderId, onCopyLog, onLayout, openPayInvoice }: Props) {
  const { isMe } = useUserKey()
  // Without the second argument the hook doesn't fetch, so a screen that passes `enabled` has to
  // be mounted for the record to arrive.
  const { leader } = useCacheGetLeaderPortfolio(copyLeaderId)
  if (!leader) return null

  // Two ids are in play: `leader.leader.id` is compared with the signed-in user, while `leader.id`
  // is the one that names the leader.
  const isMine = isMe(leader.leader?.id)
  // If this comes back empty, the line about the start is left out.
  const date = formatDateLong(leader.start_at, getMessage('utils.common.date.format'))
  return (
    <View onLayout={onLayout} style={styles.header}>
      <LeaderName
        id={leader.id}
        userId={leader.leader?.id}
        name={leader.name}
        thumbnail={leader.thumbnail}
        beside={<MemoButton leader={leader} isMine={isMine} />}
      >
        {date && getMessage('CopyLeader.CopyLeader.leader.start', { date })}
      </LeaderName>
      {!isMine && (
        <StartCopyButton
          leader={leader}
          openPayInvoice={openPayInvoice}
          onPress={() => onCopyLog?.('copy_leader_detail__start_copy_pressed')}
        />
      )}
      <Requirements leader={leader} />
    </View>
  )
}

type LeaderProps = { leader: LeaderPortfolio }

function MemoButton({ leader, isMine }: LeaderProps & { isMine: boolean }) {
  const { colors } = useAppTheme()
  const sheet = useBottomSheetModal()
  // A missing or empty `status` counts as no memo for visitors, but leaders can open their own all
  // the same.
  const isAvailable = isMine || Boolean(leader.status)
  // The button stays pressable when it is grey: the press is logged either way, and a visitor then
  // gets a toast instead of the sheet.
  const open = () => {
    sendEvent('copy_leader_detail__leader_memo_pressed')
    if (isAvailable) sheet.open()
    else showToast({ text: getMessage('CopyLeader.CopyLeader.header.leader.memo.empty.text') })
  }
  return (
    <>
      <Pressable hitSlop={10} activeOpacity={0.6} onPress={open} style={styles.memo}>
        <Icon name="note-blank" size={15} color={isAvailable ? colors.Gray01 : colors.Gray04} />
        <Text font="caption1" color={isAvailable ? 'Gray01' : 'Gray04'}>
          {getMessage('CopyLeader.CopyLeader.header.leader.memo')}
        </Text>
      </Pressable>
      <LeaderMessageModal sheet={sheet} leader={leader} isMine={isMine} />
    </>
  )
}

/**
 * Signed-out visitors get the row blurred. Only the first exchange of the leader is shown, and a
 * leader without any passes undefined to the tag. The minimum was made a number when the record
 * was loaded, so 200 reads as "$200".
 */
function Requirements({ leader }: LeaderProps) {
  const { isLogin } = useUserKey()
  return (
    <PrivacyBlur isOn={!isLogin} height={20}>
      <View style={styles.requirements}>
        <Text font="caption1" color="Gray02">
          {getMessage('CopyLeader.CopyLeader.leader.requirements')}
        </Text>
        <ExchangeTag
          exchange={leader.exchanges?.[0]}
          iconStyle={styles.exchange}
          textStyle={styles.exchangeName}
        />
        <Text font="caption1">
          {getMessage('CopyLeader.CopyLeader.leader.min.balance')} $
          {formatComma(leader.min_balance)}
        </Text>
      </View>
    </PrivacyBlur>
  )
}

/**
 * The requirements wrap on a narrow screen. Their gap applies between columns only, so wrapped
 * lines follow each other without extra space.
 */
const styles = StyleSheet.create({
  header: { gap: spacing.spacing_15, paddingHorizontal: spacing.spacing_20 },
  memo: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_03 },
  requirements: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: spacing.spacing_10,
  },
  exchange: { width: 16, height: 16, marginRight: spacing.spacing_03 },
  exchangeName: { fontSize: 12, lineHeight: 16 },
})
