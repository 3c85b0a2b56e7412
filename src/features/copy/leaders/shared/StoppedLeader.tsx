import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Icon } from '@/ui/Icon/Icon'

/** The key doesn't lead any more. */
export function StoppedLeader() {
  const { colors } = useAppTheme()
  return (
    <EmptyView
      icon={<Icon name="smiley-sad" size={40} color={colors.Gray03} />}
      text={getMessage('CopyLeader.empty.text')}
    />
  )
}
