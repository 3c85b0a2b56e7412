import { StyleSheet, View } from 'react-native'
import { formatDate } from '@/core/display/dates'
import { openWeb } from '@/core/links/openWeb'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon, type FilledIconName } from '@/ui/Icon/Icon'
import { Picture } from '@/ui/platform/Picture'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import type { HubPostRecord } from '../../api/hubPosts'
import { TimelineNote } from './TimelineNote'

type Props = { post: HubPostRecord; showDate: boolean }

/** A post at its time of day, on the line that runs through all of them. */
export function TimelinePostItem({ post, showDate }: Props) {
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const { id, title, content, owner, link, type, created_at, priority } = post
  const open = () => {
    sendEvent('news__breaking_item_clicked', { id, type, title })
    void openWeb(link)
  }
  return (
    <>
      {showDate && (
        <TimelineNote
          icon="calendar"
          text={formatDate(created_at, getMessage('utils.common.getRelativeTime.date.format'))}
        />
      )}
      <Pressable
        role="link"
        focusInside
        underlayColor={theme.colors.Gray08}
        onPress={open}
        style={styles.post}
      >
        <View style={styles.line} />
        <View style={styles.dot} />
        <View style={styles.texts}>
          {priority ? (
            <Text font="caption1" style={styles.time}>
              {formatDate(priority, 'HH:mm')}
            </Text>
          ) : null}
          <Text font="bodySmall">{title || content}</Text>
          {owner?.name ? (
            <Text font="caption2" color="Gray03" numberOfLines={1}>
              @{owner.name}
            </Text>
          ) : null}
        </View>
        <SourcePicture post={post} />
      </Pressable>
    </>
  )
}

type Source = { icon: FilledIconName; color: string }

const SOURCES: Record<string, Source | undefined> = {
  twitter: { icon: 'x-logo', color: '#000000' },
  youtube: { icon: 'youtube-logo', color: '#ff0000' },
}

function SourcePicture({ post: { thumbnail, type = '' } }: { post: HubPostRecord }) {
  if (!thumbnail) return null
  const source = SOURCES[type]
  return (
    <View>
      <Picture source={thumbnail} style={pictureStyles.picture} />
      {source && (
        <View style={pictureStyles.source}>
          <Icon name={source.icon} size={12} color={source.color} filled />
        </View>
      )}
    </View>
  )
}

const LINE = 24

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    post: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      gap: spacing.spacing_10,
      paddingLeft: LINE + 16,
      paddingRight: spacing.spacing_20,
      paddingVertical: spacing.spacing_10,
    },
    line: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      left: LINE,
      width: 1,
      backgroundColor: colors.Gray06,
    },
    dot: {
      position: 'absolute',
      top: spacing.spacing_10 + 5,
      left: LINE - 3,
      width: 7,
      height: 7,
      borderRadius: 4,
      backgroundColor: colors.Primary,
    },
    texts: { flex: 1, gap: spacing.spacing_03 },
    time: { fontWeight: '700', minHeight: 16 },
  })

const pictureStyles = StyleSheet.create({
  picture: { width: 45, height: 45, borderRadius: rounded.radius_05 },
  source: {
    position: 'absolute',
    top: -4,
    left: -6,
    width: 18,
    height: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rounded.radius_03,
    backgroundColor: '#ffffff',
  },
})
