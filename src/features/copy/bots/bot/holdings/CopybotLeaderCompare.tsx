/*
 * Names the leader that a bot copies and offers two ways on: a press on the leader opens the
 * leader's screen, and a button opens a sheet that compares both accounts. The sheet is given the
 * bot's id and reads its data itself, so nothing but the id and the sheet's handle passes between
 * them. Both presses are reported along with the bot's figures.
 */
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { Pressable } from '@/ui/platform/Pressable'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import { useQueryGetCopier } from '../../queries/copyBot'
import { LeaderCompareModal } from './LeaderCompareModal'

/** Whom a bot copies, and the way to see both side by side. */
export function CopybotLeaderCompare({ copyBotId }: { copyBotId: string }) {
  const { colors } = useAppTheme()
  const { data: bot = {} } = useQueryGetCopier(copyBotId)
  // The same handle goes to LeaderCompareModal below; opening it here shows the sheet mounted
  // there.
  const sheet = useBottomSheetModal()
  const { copy_key: leader, copy_key_id, name, profit, earning, exchange, balance } = bot
  // Shared by both events, so a figure added here turns up in both reports.
  const figures = { profit, earning, exchange, balance }

  const compare = () => {
    sheet.open()
    sendEvent('copyTrading_detail__leader_compare', figures)
  }
  // The screen gets the id and name of the leader, while the event carries the bot's copy_key_id
  // and the bot's own name.
  const openLeader = () => {
    navigate(SCREEN.CopyLeader, {
      id: leader?.id,
      name: leader?.copy_lead_name,
      thumbnail: leader?.thumbnail,
    })
    sendEvent('copyTrading_detail__leader_profile', { id: copy_key_id, name, ...figures })
  }
  // The leader's row waits until copy_key is there; the button and the sheet don't. The tag shows
  // the first of the leader's exchanges.
  return (
    <View style={[styles.section, { borderColor: colors.Gray08 }]}>
      <View style={styles.head}>
        <Text font="bodyMedium2_Bold" style={styles.title}>
          {getMessage('Copybot.Copybot.leader.position')}
        </Text>
        <ZelButton
          type="fill"
          heightSize="small"
          widthSize="content"
          text={getMessage('Copybot.Copybot.leader.compare')}
          onPress={compare}
        />
      </View>
      {leader && (
        <Pressable
          role="link"
          underlayColor={colors.Gray08}
          onPress={openLeader}
          style={styles.leader}
        >
          <ZelThumbnail id={copy_key_id} uri={leader.thumbnail} style={styles.picture} />
          <View style={styles.names}>
            <ExchangeTag
              exchange={leader.exchanges?.[0]}
              iconStyle={styles.exchange}
              textStyle={styles.exchangeName}
            />
            <Text font="bodyMedium1" numberOfLines={1}>
              {leader.copy_lead_name}
            </Text>
          </View>
        </Pressable>
      )}
      <LeaderCompareModal sheet={sheet} copyBotId={copyBotId} />
    </View>
  )
}

/**
 * The names take all the width left beside the picture, which lets a long leader name be cut to
 * its one line. The title may shrink, so a long translation wraps instead of pushing the button
 * out.
 */
const styles = StyleSheet.create({
  section: { gap: spacing.spacing_10, paddingBottom: spacing.spacing_20, borderBottomWidth: 1 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing_10,
  },
  title: { flexShrink: 1 },
  leader: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    minHeight: 48,
  },
  picture: { width: 40, height: 40 },
  names: { flex: 1 },
  exchange: { width: 12, height: 12, marginRight: spacing.spacing_03 },
  exchangeName: { fontSize: 12, lineHeight: 16 },
})
