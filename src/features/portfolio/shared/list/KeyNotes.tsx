import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import type { ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { keyNotesOf } from './keyState'

type Props = { isConnecting: boolean; record?: ApiKeyRecord }

/** Ends a key's block with what is wrong with the key. */
export const KeyNotes = memo(function KeyNotes({ isConnecting, record }: Props) {
  const notes = keyNotesOf(isConnecting, record)
  return (
    <View style={styles.notes}>
      {notes.isConnecting && <ConnectingNote />}
      {notes.isBroken && (
        <NoteLink
          text={getMessage('Profile.KeysList.KeyItem.asset.disconnected.title')}
          color="Red_Shade"
          event="profile__disconnect_text_pressed"
        />
      )}
      {notes.needsUpdate && (
        <NoteLink
          text={getMessage('Profile.KeysList.KeyItem.asset.update.title')}
          color="Gray02"
          event="profile__update_text_pressed"
        />
      )}
    </View>
  )
})

function ConnectingNote() {
  const { colors } = useAppTheme()
  return (
    <View style={styles.note}>
      <Loading isLoading size={16} color={colors.Primary_Shade} />
      <Text font="caption1" color="Primary_Shade" style={styles.text}>
        {getMessage('Profile.KeysList.KeyItem.asset.connecting.title')}
      </Text>
    </View>
  )
}

type LinkProps = { text: string; color: 'Red_Shade' | 'Gray02'; event: string }

function NoteLink({ text, color, event }: LinkProps) {
  const { colors } = useAppTheme()
  const open = () => {
    sendEvent(event)
    navigate(SCREEN.ApiList)
  }
  return (
    <Pressable focusInside activeOpacity={0.6} onPress={open} style={styles.note}>
      <Icon name="warning-circle" size={16} color={colors[color]} />
      <TagStyleText font="caption1" color={color} style={styles.text}>
        {text}
      </TagStyleText>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  notes: { paddingBottom: spacing.spacing_05 },
  note: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_07,
    paddingVertical: spacing.spacing_05,
    paddingHorizontal: spacing.spacing_20,
  },
  text: { flexShrink: 1 },
})
