import { RefreshControl as NativeRefreshControl, type RefreshControlProps } from 'react-native'
import { watchPull } from '@/core/query/pulls'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { retryPictures } from './pictureFailures'

/** Pull to refresh, for the `refreshControl` of any scroll view or list. */
export function RefreshControl(props: RefreshControlProps) {
  const { colors } = useAppTheme()
  return (
    <NativeRefreshControl
      colors={[colors.Primary]}
      progressBackgroundColor={colors.BottomSheet}
      {...props}
      onRefresh={() => {
        retryPictures()
        watchPull()
        props.onRefresh?.()
      }}
    />
  )
}
