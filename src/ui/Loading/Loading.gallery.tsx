import { useAppTheme } from '@/core/theme/useAppTheme'
import { Look } from '../gallery/Look'
import { Loading } from './Loading'

export function Gallery() {
  const { colors } = useAppTheme()
  return (
    <>
      <Look name="40, primary">
        <Loading isLoading />
      </Look>
      <Look name="16, 20, 80 in other colours">
        <Loading isLoading size={16} color={colors.Gray03} />
        <Loading isLoading size={20} color={colors.Blue} />
        <Loading isLoading size={80} color={colors.Red} />
      </Look>
      <Look name="not loading: nothing">
        <Loading />
      </Look>
    </>
  )
}
