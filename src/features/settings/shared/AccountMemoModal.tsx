/*
 * Shows a user's status message at full length in a bottom sheet, under a line with picture, name
 * and a link for editing. The link closes the sheet and goes on to the profile editor, so nothing
 * is changed in the sheet itself.
 */
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'

/**
 * Without a name or status its text is empty, but the line with the edit link stays.
 */
type Props = { sheet: Sheet; name?: string; thumbnail?: string; status?: string }

/** The whole status message. */
export function AccountMemoModal({ sheet, name, thumbnail, status }: Props) {
  const { colors } = useAppTheme()

  const edit = () => {
    // Closing comes before the navigation, and nothing else here closes the sheet on the way to
    // the editor.
    sheet.close()
    navigate(SCREEN.ProfileEditor)
  }

  // The name is held to one line and the status has no such limit, so a long message is shown
  // whole.
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Profile Memo"
      title={getMessage('AccountSettings.memoModal.title')}
      isBarVisible
      contentStyle={styles.content}
    >
      <View style={styles.line}>
        <ZelThumbnail uri={thumbnail} style={styles.picture} isZoomable />
        <Text numberOfLines={1} font="bodyMedium2_Bold" style={styles.name}>
          {name}
        </Text>
        <Pressable role="link" hitSlop={5} activeOpacity={0.6} onPress={edit} style={styles.edit}>
          <Icon name="pencil-simple" size={14} color={colors.Gray02} />
          <Text font="bodySmall" color="Gray02" style={styles.underlined}>
            {getMessage('AccountSettings.memoModal.edit')}
          </Text>
        </Pressable>
      </View>
      <Text>{status}</Text>
    </ZelBottomSheetModal>
  )
}

/**
 * `name` takes the free width and so keeps the link at the right edge. The link is 34 high, and
 * its `hitSlop` of 5 above and below makes 44 to touch.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.spacing_20, paddingBottom: spacing.spacing_30 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  picture: { width: 16, height: 16 },
  name: { flex: 1 },
  edit: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05, height: 34 },
  underlined: { textDecorationLine: 'underline' },
})
