import { memo } from 'react'
import { Shimmer } from '../Shimmer/Shimmer'

type Props = { width: number; height: number }

export const SimplePlaceholder = memo(function SimplePlaceholder(size: Props) {
  return <Shimmer {...size} />
})
