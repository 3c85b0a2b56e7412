import { View, type ImageStyle, type StyleProp } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { useAppTheme } from '@/core/theme/useAppTheme'

// A head above shoulders that the frame cuts off.
const PERSON =
  'M30 15.5a9.5 9.5 0 1 0 0 19 9.5 9.5 0 0 0 0-19ZM30 38.5c-11.6 0-20 6.8-20 15V60h40v-6.5c0-8.2-8.400-15-20-15Z'

/** Stands for a user without a picture. */
export function DefaultAvatar({ style }: { style: StyleProp<ImageStyle> }) {
  const { colors } = useAppTheme()
  const frame = { overflow: 'hidden', backgroundColor: colors.Primary_Tint03 } as const
  return (
    <View style={[frame, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 60 60" aria-hidden>
        <Path d={PERSON} fill={colors.Primary} />
      </Svg>
    </View>
  )
}
