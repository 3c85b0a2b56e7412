import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { useUserKey } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'

type Props = {
  /** Of the leader. */
  id?: string
  /** Of the user who leads, whose profile the name leads to. */
  userId?: string
  name?: string
  thumbnail?: string
  /** Stands at the end of the line. */
  beside?: ReactNode
  /** The line below the name. */
  children?: string
}

/** A leader's picture and name. */
export function LeaderName({ id, userId, name, thumbnail, beside, children }: Props) {
  const { isMe } = useUserKey()
  const open = () => {
    if (isMe(userId)) {
      sendEvent('copy_leader_detail__leader_profile_mine', { id: userId })
      navigate(SCREEN.ProfileMine)
    } else {
      sendEvent('copy_leader_detail__leader_profile_other', { id: userId })
      navigate(SCREEN.ProfileOther, { id: userId })
    }
  }
  const text = (
    <Text font="bodyMedium1_Bold" numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  )
  return (
    <View style={styles.row}>
      <ZelThumbnail isZoomable id={id} uri={thumbnail} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.line}>
          {userId ? (
            <Pressable
              role="link"
              hitSlop={5}
              activeOpacity={0.6}
              onPress={open}
              style={styles.name}
            >
              {text}
            </Pressable>
          ) : (
            text
          )}
          {beside}
        </View>
        <Text font="caption1" color="Gray03">
          {children}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  picture: { width: 40, height: 40 },
  texts: { flex: 1, gap: spacing.spacing_03 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing_10,
  },
  name: { flexShrink: 1 },
})
