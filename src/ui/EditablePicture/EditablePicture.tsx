/*
 * Draws a thumbnail with a round badge over its lower right corner, all of it one button. The
 * badge holds a camera, or a loading sign during an upload. The caller owns that state and the
 * action behind the press; nothing is kept here.
 */
import { StyleSheet, View } from 'react-native'
import { rounded, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '../Icon/Icon'
import { Loading } from '../Loading/Loading'
import { Pressable } from '../platform/Pressable'
import { ZelThumbnail } from '../ZelThumbnail/ZelThumbnail'

type Props = {
  id?: string
  uri?: string
  /**
   * Swaps the camera for the loading sign and marks the button busy. It doesn't block the press:
   * that depends on onPress alone.
   */
  isUploading?: boolean
  /** Whether the press has opened something. */
  isOpen?: boolean
  /** Without it the picture can't be changed yet. */
  onPress?: () => void
}

/** Somebody's picture with a camera beside it: pressed, it is changed. */
export function EditablePicture({ id, uri, isUploading = false, isOpen, onPress }: Props) {
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  return (
    <Pressable
      aria-label={getMessage('Spoken.changePicture')}
      aria-expanded={isOpen}
      aria-busy={isUploading}
      activeOpacity={0.8}
      disabled={!onPress}
      onPress={onPress}
      style={styles.frame}
    >
      <ZelThumbnail id={id} uri={uri} style={styles.picture} />
      <View style={styles.badge}>
        {isUploading ? (
          <Loading isLoading size={14} />
        ) : (
          <Icon name="camera" size={16} color={theme.colors.Gray02} />
        )}
      </View>
    </Pressable>
  )
}

/**
 * The frame is as wide as the picture, so the badge's offsets of -2 let it stick out a little at
 * the corner. Its border has the page's background colour, which sets it off from the picture.
 */
const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    frame: { width: 80 },
    picture: { width: 80, height: 80 },
    badge: {
      position: 'absolute',
      right: -2,
      bottom: -2,
      alignItems: 'center',
      justifyContent: 'center',
      width: 28,
      height: 28,
      borderWidth: 2,
      borderRadius: rounded.radius_full,
      borderColor: colors.Background,
      backgroundColor: colors.Gray07,
    },
  })
