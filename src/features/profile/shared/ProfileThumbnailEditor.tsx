import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ApiStatus } from '@/core/http/api'
import { apiErrorAlert } from '@/core/http/apiErrorAlert'
import { signedInId } from '@/core/session/currentUser'
import type { MeRecord } from '@/core/session/me'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import {
  ImageUploader,
  type ImageUploaderHandle,
  type UploadingImage,
} from '@/ui/ImageUploader/ImageUploader'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { MenuItem } from '@/ui/ZelMenu/MenuItem'
import { ZelMenu } from '@/ui/ZelMenu/ZelMenu'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import { changeThumbnail } from '../queries/thumbnail'

type Change = { from: string; to: string }

const tellOfFailure = () => apiErrorAlert({ status: ApiStatus.UnknownServerError })

/** The user's own picture, with the ways to change it. A change is saved by itself. */
export function ProfileThumbnailEditor({ me }: { me?: MeRecord }) {
  const theme = useAppTheme()
  const { colors } = theme
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const uploader = useRef<ImageUploaderHandle>(null)
  const [isOpen, setIsOpen] = useState(false)
  const [isUploading, setIsUploading] = useState(false)
  const [change, setChange] = useState<Change>()
  const saved = me?.thumbnail ?? ''
  // It shows at once, until the user has it or another one.
  const shown = change?.from === saved ? change.to : saved

  const save = async (thumbnail: string) => {
    // Someone else may have become current during the upload.
    if (me?.id !== signedInId()) return
    const own = { from: saved, to: thumbnail }
    setChange(own)
    if (await changeThumbnail(thumbnail)) return
    setChange(current => (current === own ? undefined : current))
  }

  const followUpload = ({ state, imageUri }: UploadingImage) => {
    setIsUploading(state === 'uploading')
    if (state === 'done') void save(imageUri)
  }

  const choosePhoto = () => {
    sendEvent('accountEditProfile__press_thumbnail_menu', { type: 'library' })
    setIsOpen(false)
    void uploader.current?.onUploadPicture()
  }
  const removePhoto = () => {
    sendEvent('accountEditProfile__press_thumbnail_menu', { type: 'delete' })
    setIsOpen(false)
    void save('')
  }

  const picture = (
    <Pressable
      aria-label={getMessage('Spoken.changePicture')}
      aria-expanded={isOpen}
      aria-busy={isUploading}
      activeOpacity={0.8}
      disabled={!me}
      onPress={() => setIsOpen(true)}
    >
      <ZelThumbnail uri={shown} style={styles.picture} />
      <View style={styles.badge}>
        {isUploading ? (
          <Loading isLoading size={14} />
        ) : (
          <Icon name="camera" size={16} color={colors.Gray02} />
        )}
      </View>
    </Pressable>
  )

  return (
    <View style={styles.place}>
      <ZelMenu menu={picture} visible={isOpen} onRequestClose={() => setIsOpen(false)}>
        <MenuItem icon={<Icon name="image" size={16} />} onPress={choosePhoto}>
          {getMessage('Profile.EditProfile.menu.action.choosefromlibrary.title')}
        </MenuItem>
        {shown !== '' && (
          <MenuItem
            icon={<Icon name="trash" size={16} color={colors.Red_Shade} />}
            textStyle={{ color: colors.Red_Shade }}
            onPress={removePhoto}
          >
            {getMessage('Profile.EditProfile.menu.action.delete.title')}
          </MenuItem>
        )}
      </ZelMenu>
      <ImageUploader ref={uploader} onStateChange={followUpload} onError={tellOfFailure} />
    </View>
  )
}

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    place: { alignItems: 'center' },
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
