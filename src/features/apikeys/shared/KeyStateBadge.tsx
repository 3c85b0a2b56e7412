import type { ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { ZelTextBadge } from '@/ui/ZelTextBadge/ZelTextBadge'

/** Whether a key works, or is still being connected. */
export function KeyStateBadge({ apiKey }: { apiKey: ApiKeyRecord }) {
  const { colors } = useAppTheme()
  const working = apiKey.is_first_time ? 'connecting' : 'active'
  return (
    <ZelTextBadge
      text={getMessage(`ApiList.ApiListItem.type.${apiKey.is_active ? working : 'error'}`)}
      containerStyle={{
        backgroundColor: apiKey.is_active ? colors.Primary_Tint01 : colors.Red_Tint01,
      }}
      textStyle={{ color: apiKey.is_active ? colors.Primary_Shade : colors.Red_Shade }}
    />
  )
}
