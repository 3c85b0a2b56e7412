/*
 * Draws one value as two codes, light on dark and dark on light, the larger with its middle
 * covered.
 */
import { View } from 'react-native'
import { Look } from '../gallery/Look'
import { QrCode } from './QrCode'

const address = 'https://www.quillorn.example/ko/login?referral=QOR00001'

/**
 * The quiet zones lie outside the given sizes, so gap and padding make room for them. The sign
 * covers 40 by 40 of 130 by 130, about 9 %.
 */
export const Gallery = () => (
  <Look name="a small one on a dark ground, a large one with room for a sign">
    <View style={{ flexDirection: 'row', gap: 50, padding: 30, backgroundColor: '#2A3547' }}>
      <QrCode value={address} size={40} level="L" color="#FFFFFF" background="#2A3547" />
      <QrCode value={address} size={130} level="Q" color="#000000" background="#FFFFFF" radius={5}>
        <View style={{ width: 40, height: 40, backgroundColor: '#2A3547' }} />
      </QrCode>
    </View>
  </Look>
)
