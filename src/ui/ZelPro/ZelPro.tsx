import { View, type StyleProp, type ViewStyle } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { HorizontalGradient } from '../shared/HorizontalGradient'
import { Text } from '../Text/Text'

export enum BadgeSize {
  small,
  middle,
}

const SMALL = {
  paddingVertical: spacing.spacing_02,
  paddingHorizontal: spacing.spacing_05,
  borderRadius: rounded.radius_03,
}
const MIDDLE = {
  paddingVertical: spacing.spacing_05,
  paddingHorizontal: spacing.spacing_10,
  borderRadius: rounded.radius_05,
}

type Props = { badgeSize?: BadgeSize; containStyle?: StyleProp<ViewStyle> }

export function ZelPro({ badgeSize, containStyle }: Props) {
  const { colors } = useAppTheme()
  return (
    <View style={[{ flexDirection: 'row' }, containStyle]}>
      <HorizontalGradient
        colors={colors.Pro}
        style={badgeSize === BadgeSize.middle ? MIDDLE : SMALL}
      >
        <Text font="caption3" color="White" style={{ fontWeight: '700' }}>
          PRO
        </Text>
      </HorizontalGradient>
    </View>
  )
}
