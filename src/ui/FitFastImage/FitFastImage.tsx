import type { ImageProps } from 'expo-image'
import { Picture } from '../platform/Picture'
import { usePhoneWidth } from '../shared/usePhoneWidth'
import { fittedStyle, useProportions } from './useProportions'

type Props = ImageProps & { extraSpace?: number }

/** A picture as wide as a phone's page less `extraSpace`, and as high as its proportions ask. */
export function FitFastImage({ extraSpace = 0, style, onLoad, onError, ...props }: Props) {
  const proportions = useProportions()
  const width = usePhoneWidth() - extraSpace
  return (
    <Picture
      {...props}
      style={[fittedStyle(width, proportions.heightPerWidth), style]}
      onLoad={event => {
        proportions.onLoad(event)
        onLoad?.(event)
      }}
      onError={event => {
        proportions.onError()
        onError?.(event)
      }}
    />
  )
}
