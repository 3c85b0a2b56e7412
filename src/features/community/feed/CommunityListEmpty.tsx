/*
 * Fills an empty list with an icon, a line of text and a button that opens the post editor. It
 * goes to the editor directly and not through `writePost`, so it neither asks who is signed in nor
 * logs that event. This fits its one use in `Timeline`, which shows it only for the user's own
 * posts, a choice that is off for guests.
 */
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

/** Invites a user who has written nothing yet. */
export function CommunityListEmpty() {
  const { colors } = useAppTheme()
  return (
    <View style={styles.empty}>
      <Icon name="note-blank" size={40} color={colors.Gray03} />
      <Text color="Gray02">{getMessage('Timeline.UserTimeline.post.empty.title.me')}</Text>
      <ZelButton
        type="fill"
        heightSize="small"
        widthSize="content"
        text={getMessage('Timeline.UserTimeline.post.empty.post')}
        onPress={() => navigate(SCREEN.TimelinePostEditorContainer, { pageType: 'timeline' })}
        containerStyle={{ paddingHorizontal: spacing.spacing_20 }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: spacing.spacing_15, paddingTop: 100 },
})
