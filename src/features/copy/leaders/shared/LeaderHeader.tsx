import { StyleSheet, View, type LayoutChangeEvent } from 'react-native'
import { SCREEN } from '@/app/routes'
import { formatDateLong } from '@/core/display/dates'
import { formatComma } from '@/core/display/numbers'
import { showToast } from '@/core/feedback/showToast'
import { navigate } from '@/core/navigation/navigation'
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
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import type { LeaderPortfolio } from '../api/leader'
import { useCacheGetLeaderPortfolio } from '../queries/leaderPortfolio'
import { LeaderMessageModal } from './LeaderMessageModal'
import { LeaderName } from './LeaderName'
import { useStartCopy } from './useStartCopy'

type Props = {
  copyLeaderId: string
  /** Logs that somebody wants to copy the leader. */
  onCopyLog?: (event: string) => void
  onLayout?: (event: LayoutChangeEvent) => void
  /** For users who have to pay an invoice before they may copy again. */
  openPayInvoice?: () => void
}

/** Who leads, since when, and what it takes to copy them. */
export function LeaderHeader({ copyLeaderId, onLayout, ...start }: Props) {
  const { isMe } = useUserKey()
  const { leader } = useCacheGetLeaderPortfolio(copyLeaderId)
  if (!leader) return null

  const isMine = isMe(leader.leader?.id)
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
      {!isMine && <StartButton leader={leader} {...start} />}
      <Requirements leader={leader} />
    </View>
  )
}

type LeaderProps = { leader: LeaderPortfolio }

function MemoButton({ leader, isMine }: LeaderProps & { isMine: boolean }) {
  const { colors } = useAppTheme()
  const sheet = useBottomSheetModal()
  const isAvailable = isMine || Boolean(leader.status)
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

function StartButton({
  leader,
  onCopyLog,
  openPayInvoice,
}: LeaderProps & Pick<Props, 'onCopyLog' | 'openPayInvoice'>) {
  const { isLogin } = useUserKey()
  const startCopy = useStartCopy(openPayInvoice)
  const canBeCopied = Boolean(leader.latest_balance?.total_amount_in_base)
  const start = () => {
    onCopyLog?.('copy_leader_detail__start_copy_pressed')
    if (!isLogin) navigate(SCREEN.Login)
    else if (canBeCopied) startCopy(leader)
  }
  return (
    <ZelButton
      type="blue"
      heightSize="small"
      text={getMessage(
        canBeCopied
          ? 'CopyLeader.CopyLeader.header.copyBtn.title'
          : 'CopyLeader.CopyLeader.header.copyBtn.disable.title',
      )}
      disabled={!isLogin || !canBeCopied}
      onPress={start}
    />
  )
}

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
