import { LinearGradient } from 'expo-linear-gradient'
import { useState, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { viewPicture } from '@/core/device/viewPicture'
import { formattedUTC } from '@/core/display/utcOffset'
import { getMessage } from '@/i18n/getMessage'
import { AppMark } from '@/ui/AppMark/AppMark'
import { CaptureArea, type CaptureHandle } from '@/ui/platform/CaptureArea'
import { useInert } from '@/ui/platform/useInert'
import { useCardField } from './card'
import { CARD } from './CardFace'
import { CardText } from './CardText'
import { SnsCardBack } from './SnsCardBack'
import { SnsCardFront } from './SnsCardFront'

/** Of the picture, in pixels. */
const SIZE = { width: 1800, height: 1800 }
/** Of its layout, the same on every phone. */
export const SNS_IMAGE_WIDTH = 390
const CARD_SCALE = 0.6

const WHITE = '#FFFFFF'

/**
 * The side in view on its ground, as it is shared. It lies out of sight, as large as the picture will be, so
 * that texts and codes are drawn sharp.
 */
export function SnsViewShot({ ref }: { ref: Ref<CaptureHandle> }) {
  const { saveFeed } = useCardField('type')
  const isFront = useCardField('isFrontActive')
  const [time] = useState(() =>
    formattedUTC(getMessage('utils.common.getRelativeTime.dateWithTime.withoutDateType.format')),
  )
  const side = viewPicture.lengthOf(SIZE.width)
  const view = useInert(true)
  return (
    <View ref={view} aria-hidden style={styles.hidden}>
      <CaptureArea ref={ref} size={SIZE} style={{ width: side, height: side }}>
        <View style={[styles.square, { transform: [{ scale: side / SNS_IMAGE_WIDTH }] }]}>
          <LinearGradient colors={saveFeed} style={styles.ground}>
            <View style={styles.content}>
              {isFront ? <SnsCardFront /> : <SnsCardBack />}
              <View style={styles.mark}>
                <AppMark size={20} color={WHITE} />
                <CardText text="Quillorn" size={18} lineHeight={22} color={WHITE} isBold />
              </View>
              <CardText text={`${time} UTC`} size={12} lineHeight={14} color={WHITE} />
            </View>
          </LinearGradient>
        </View>
      </CaptureArea>
    </View>
  )
}

const styles = StyleSheet.create({
  hidden: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
  square: { width: SNS_IMAGE_WIDTH, height: SNS_IMAGE_WIDTH, transformOrigin: 'top left' },
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  content: {
    ...CARD,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    transform: [{ scale: CARD_SCALE }],
  },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 5 },
})
