import { useAppTheme } from '@/core/theme/useAppTheme'
import { Look } from '../gallery/Look'
import { WarningInfo } from './WarningInfo'

export function Gallery() {
  const { colors } = useAppTheme()
  return (
    <>
      <Look name="120">
        <WarningInfo size={120} />
      </Look>
      <Look name="40, red">
        <WarningInfo size={40} color={colors.Red} />
      </Look>
    </>
  )
}
