import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { Text } from '../Text/Text'
import { ZelHighlightButton } from '../ZelHighlightButton/ZelHighlightButton'
import { ZelTouchOpacityButton } from './ZelTouchOpacityButton'

export const Gallery = () => (
  <>
    <Look name="ZelTouchOpacityButton">
      <ZelTouchOpacityButton onPress={logged('onPress')}>
        <Text>Half as strong while pressed</Text>
      </ZelTouchOpacityButton>
    </Look>
    <Look name="ZelHighlightButton, activeOpacity 0.2">
      <ZelHighlightButton activeOpacity={0.2} onPress={logged('onPress')}>
        <Text>Nearly gone while pressed</Text>
      </ZelHighlightButton>
    </Look>
  </>
)
