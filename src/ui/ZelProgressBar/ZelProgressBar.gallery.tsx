import { useState } from 'react'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Look } from '../gallery/Look'
import { ZelButton } from '../ZelButton/ZelButton'
import { ZelProgressBar } from './ZelProgressBar'

export function Gallery() {
  const { colors } = useAppTheme()
  const [progress, setProgress] = useState(0.5)
  return (
    <>
      <Look name="247 by 7, half">
        <ZelProgressBar progress={progress} aria-label="Password strength" />
        <ZelButton
          type="fill"
          text="Change"
          onPress={() => setProgress(now => (now >= 1 ? 0 : now + 0.25))}
        />
      </Look>
      <Look name="own size, border and colours">
        <ZelProgressBar
          progress={progress}
          width={120}
          height={16}
          borderWidth={2}
          filledColor={colors.Red}
          unfilledColor={colors.Red_Tint01}
        />
      </Look>
    </>
  )
}
