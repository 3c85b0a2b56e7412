import { getMessage } from '@/i18n/getMessage'
import { Icon } from '../Icon/Icon'
import { Pressable } from './Pressable'

export const CloseButton = ({ size, onPress }: { size: number; onPress: () => void }) => (
  <Pressable
    aria-label={getMessage('Spoken.close')}
    hitSlop={10}
    activeOpacity={0.5}
    onPress={onPress}
  >
    <Icon name="x" size={size} />
  </Pressable>
)
