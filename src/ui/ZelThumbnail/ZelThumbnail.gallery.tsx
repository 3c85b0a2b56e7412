import { View } from 'react-native'
import { IMAGE_URI_END_POINT } from '@/core/config/constants'
import { Look } from '../gallery/Look'
import { ZelThumbnail } from './ZelThumbnail'

const avatar = (name: string) => `${IMAGE_URI_END_POINT}avatars/${name}.svg`
const flag = `${IMAGE_URI_END_POINT}flags/kr.svg`
const row = { flexDirection: 'row', gap: 16, alignItems: 'center' } as const

export const Gallery = () => (
  <>
    <Look name="a circle of 60; other sizes and shapes">
      <View style={row}>
        <ZelThumbnail uri={avatar('mina')} style={{}} />
        <ZelThumbnail uri={avatar('joon')} style={{ width: 36, height: 36 }} />
        <ZelThumbnail uri={avatar('sora')} style={{ width: 48, height: 48, borderRadius: 10 }} />
      </View>
    </Look>
    <Look name="without a usable picture: none, a blocked host, one that fails">
      <View style={row}>
        <ZelThumbnail style={{}} />
        <ZelThumbnail uri="https://k.kakaocdn.net/picture.jpg" style={{ width: 36, height: 36 }} />
        <ZelThumbnail uri={avatar('no/such')} style={{ width: 48, height: 48, borderRadius: 10 }} />
      </View>
    </Look>
    <Look name="isVisibleFlag, with and without a flag">
      <View style={row}>
        <ZelThumbnail uri={avatar('mina')} style={{}} isVisibleFlag flag={flag} />
        <ZelThumbnail uri={avatar('joon')} style={{}} isVisibleFlag />
        <ZelThumbnail style={{ width: 48, height: 48 }} isVisibleFlag flag={flag} />
      </View>
    </Look>
    <Look name="isZoomable">
      <View style={row}>
        <ZelThumbnail id="7" uri={avatar('sora')} style={{ width: 90, height: 90 }} isZoomable />
        <ZelThumbnail id="8" style={{ width: 90, height: 90 }} isZoomable />
      </View>
    </Look>
  </>
)
