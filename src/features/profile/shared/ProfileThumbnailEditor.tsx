import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { apiErrorAlert } from '@/core/http/apiErrorAlert'
import { signedInId } from '@/core/session/currentUser'
import type { MeRecord } from '@/core/session/me'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { EditablePicture } from '@/ui/EditablePicture/EditablePicture'
import { Icon } from '@/ui/Icon/Icon'
import {
  ImageUploader,
  type ImageUploaderHandle,
  type UploadingImage,
} from '@/ui/ImageUploader/ImageUploader'
import { MenuItem } from '@/ui/ZelMenu/MenuItem'
import { ZelMenu } from '@/ui/ZelMenu/ZelMenu'
import { changeThumbnail, useIsThumbnailUnderWay } from '../queries/thumbnail'

type Change = { from: string; to: string }

/** The user's own picture, with the ways to change it. A change is saved by itself. */
export function ProfileThumbnailEditor({ me }: { me?: MeRecord }) {
  const { colors } = useAppTheme()
  const uploader = useRef<ImageUploaderHandle>(null)
  const [isOpen, setIsOpen] = useState(false)
  const [isUploading, setIsUploading] = useState(false)
  const isBusy = useIsThumbnailUnderWay() || isUploading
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
    <EditablePicture
      uri={shown}
      isUploading={isBusy}
      isOpen={isOpen}
      onPress={me && !isBusy ? () => setIsOpen(true) : undefined}
    />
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
      <ImageUploader
        ref={uploader}
        onStateChange={followUpload}
        onError={text => apiErrorAlert({}, text)}
      />
    </View>
  )
}

const styles = StyleSheet.create({ place: { alignItems: 'center' } })
