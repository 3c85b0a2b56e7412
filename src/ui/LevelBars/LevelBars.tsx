import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Sign } from '../platform/Sign'
import type { Text } from '../Text/Text'

type Color = NonNullable<ComponentProps<typeof Text>['color']>

type Props = {
  /** 0 is low, 1 medium, 2 high. Any other value draws no bars. */
  level?: number
  /** The colours of these three levels. */
  colors: readonly [low: Color, medium: Color, high: Color]
}

const NAMES = ['Spoken.levelLow', 'Spoken.levelMedium', 'Spoken.levelHigh'] as const

/** A gauge of three bars, filled from below. */
export function LevelBars({ level, colors: levels }: Props) {
  const { colors } = useAppTheme()
  const at = ([0, 1, 2] as const).find(known => known === level)
  if (at === undefined) return null
  return (
    <Sign aria-label={getMessage(NAMES[at])} style={{ gap: 1 }}>
      {[2, 1, 0].map(bar => (
        <View
          key={bar}
          style={{
            width: 4,
            height: 3,
            backgroundColor: colors[bar <= at ? levels[at] : 'Gray05'],
          }}
        />
      ))}
    </Sign>
  )
}
