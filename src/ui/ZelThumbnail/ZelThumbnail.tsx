import { memo } from 'react'
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native'
import { BLOCKED_IMAGE_HOSTS } from '@/core/config/constants'
import { getImageUrlSized, getSymbolUrl, getThumbnailUrl } from '@/core/images/addresses'
import { sendEvent } from '@/core/telemetry/events'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon } from '../Icon/Icon'
import { Picture } from '../platform/Picture'
import { usePictureFailure } from '../platform/pictureFailures'
import { TappablePicture } from '../ZelImageViewer/TappablePicture'
import { DefaultAvatar } from './DefaultAvatar'

type Props = {
  id?: string
  uri?: string
  /** Its width, height and corner radius set the size and shape: without them, a circle of 60. */
  style: StyleProp<ImageStyle>
  containerStyle?: StyleProp<ViewStyle>
  /** A large picture, which opens over the full screen when pressed. */
  isZoomable?: boolean
  isVisibleFlag?: boolean
  flag?: string
  flagStyle?: StyleProp<ImageStyle>
}

const isBlocked = (uri: string) => BLOCKED_IMAGE_HOSTS.some(host => uri.includes(host))

// Long lists give the same user in new records: only a change of value is one.
const isSame = (before: Props, now: Props) => JSON.stringify(before) === JSON.stringify(now)

/** A user's picture, or a drawing for one without. */
export const ZelThumbnail = memo(function ZelThumbnail({
  containerStyle,
  isVisibleFlag = false,
  flag = '',
  flagStyle,
  ...avatar
}: Props) {
  const picture = isVisibleFlag ? (
    <View>
      <Avatar {...avatar} />
      <Flag uri={flag} style={flagStyle} />
    </View>
  ) : (
    <Avatar {...avatar} />
  )
  return containerStyle ? <View style={containerStyle}>{picture}</View> : picture
}, isSame)

function Avatar({ id, uri = '', style, isZoomable = false }: Props) {
  const [hasFailed, fail] = usePictureFailure(uri)
  const {
    width = 60,
    height = 60,
    borderRadius = rounded.radius_full,
  } = StyleSheet.flatten(style) ?? {}
  const shape = { width, height, borderRadius }
  const address = isZoomable ? getImageUrlSized(uri, '800') : getThumbnailUrl(uri)

  if (!address || isBlocked(uri) || hasFailed) return <DefaultAvatar style={[shape, style]} />
  const image = (
    <Picture source={address} style={isZoomable ? [style, shape] : shape} onError={fail} />
  )
  if (!isZoomable) return image

  const logOpening = () =>
    sendEvent('profile__open_thumbnail', {
      user_id: id,
      thumbnail: address,
      is_thumbnail_exist: address !== '',
    })
  return (
    <TappablePicture uri={address} style={shape} onOpen={logOpening}>
      {image}
    </TappablePicture>
  )
}

function Flag({ uri, style }: { uri: string; style: StyleProp<ImageStyle> }) {
  const { colors } = useAppTheme()
  const address = getSymbolUrl(uri)
  return (
    <View
      style={[styles.badge, { borderColor: colors.Background, backgroundColor: colors.Gray07 }]}
    >
      {address ? (
        <Picture source={address} contentFit="contain" style={[styles.flag, style]} />
      ) : (
        <View style={[styles.flag, styles.noFlag, style]}>
          <Icon name="globe" size={14} color={colors.Gray02} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    borderWidth: 1,
    borderRadius: rounded.radius_full,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  flag: { width: 18, height: 18 },
  noFlag: { alignItems: 'center', justifyContent: 'center' },
})
