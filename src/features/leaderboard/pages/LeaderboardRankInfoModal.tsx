/*
 * Shows a bottom sheet with a fixed list of reasons and a link to an article that says more. The
 * texts are looked up by key when the sheet renders, and the link closes the sheet on its way to
 * the article.
 */
import { StyleSheet } from 'react-native'
import { serviceLinks } from '@/core/config/serviceLinks'
import { openIntercom } from '@/core/links/openWeb'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { LiText } from '@/ui/LiText/LiText'
import { Pressable } from '@/ui/platform/Pressable'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'

/**
 * Each word is the last part of a message key and also the React key of its line. A further reason
 * needs both a word here and a message under that key, and the order here is the order on the
 * screen.
 */
const REASONS = ['one', 'two', 'three', 'four', 'five'] as const

/** Why a user may not find their own place in a ranking. */
export function LeaderboardRankInfoModal({ sheet }: { sheet: Sheet }) {
  const openArticle = () => {
    sendEvent('leaderboard__rank_info_detail')
    // The sheet is closed before the article opens, so that the user doesn't come back to it still
    // open.
    sheet.close()
    openIntercom(serviceLinks.rankVisibilityArticle)
  }

  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Rank Info"
      title={getMessage('Leaderboard.rank.info.modal.title')}
      isBarVisible
      contentStyle={styles.content}
    >
      {REASONS.map(reason => (
        <LiText key={reason} text={getMessage(`Leaderboard.rank.info.modal.body.${reason}`)} />
      ))}
      <Pressable role="link" hitSlop={5} onPress={openArticle} style={styles.link}>
        <Text style={styles.linkText}>{getMessage('Leaderboard.rank.info.modal.body.detail')}</Text>
      </Pressable>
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
