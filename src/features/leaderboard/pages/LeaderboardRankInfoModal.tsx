import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import { StyleSheet } from 'react-native'
import { serviceLinks } from '@/core/config/serviceLinks'
import { openIntercom } from '@/core/links/openWeb'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { LiText } from '@/ui/LiText/LiText'
import { ModalTitle } from '@/ui/ModalTitle/ModalTitle'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { useZelBottomSheet, type SheetRef } from '@/ui/useZelBottomSheet/useZelBottomSheet'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'

const REASONS = ['one', 'two', 'three', 'four', 'five'] as const

/** Why a user may not find their own place in a ranking. */
export function LeaderboardRankInfoModal({ ref }: { ref: SheetRef }) {
  const controls = useZelBottomSheet(ref, 'Rank Info', true)

  const openArticle = () => {
    sendEvent('leaderboard__rank_info_detail')
    controls.handleClose()
    openIntercom(serviceLinks.rankVisibilityArticle)
  }

  return (
    <ZelBottomSheetModal ref={ref} controls={controls}>
      <BottomSheetScrollView contentContainerStyle={styles.content}>
        <ModalTitle title={getMessage('Leaderboard.rank.info.modal.title')} />
        {REASONS.map(reason => (
          <LiText key={reason} text={getMessage(`Leaderboard.rank.info.modal.body.${reason}`)} />
        ))}
        <Pressable role="link" hitSlop={5} onPress={openArticle} style={styles.link}>
          <Text style={styles.linkText}>
            {getMessage('Leaderboard.rank.info.modal.body.detail')}
          </Text>
        </Pressable>
      </BottomSheetScrollView>
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: {
    gap: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
    paddingBottom: spacing.spacing_20,
  },
  link: { alignSelf: 'center', paddingVertical: spacing.spacing_10 },
  linkText: { textDecorationLine: 'underline' },
})
