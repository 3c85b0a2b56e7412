import type { StyleProp, ViewStyle } from 'react-native'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '../Icon/Icon'
import { Pressable } from './Pressable'

type Props = { size: number; color?: string; style?: StyleProp<ViewStyle>; onPress: () => void }

export const CloseButton = ({ size, color, style, onPress }: Props) => (
  <Pressable
    aria-label={getMessage('Spoken.close')}
    hitSlop={10}
    activeOpacity={0.5}
    onPress={onPress}
    style={style}
  >
    <Icon name="x" size={size} color={color} />
  </Pressable>
)
