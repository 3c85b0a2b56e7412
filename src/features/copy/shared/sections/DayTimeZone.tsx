import { offsetTimeFromUTC } from '@/core/display/utcOffset'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { ZelTooltip } from '@/ui/ZelTooltip/ZelTooltip'

/** Tells when a day of earnings begins. */
export function DayTimeZone() {
  const { colors } = useAppTheme()
  return (
    <ZelTooltip
      id="copyLeader_Timezone"
      title={getMessage('components.ExplanationModal.guides.DayTimeZoneContainer.title')}
      content={getMessage(
        'components.ExplanationModal.guides.DayTimeZoneContainer.desc',
        offsetTimeFromUTC(),
      )}
    >
      <Icon name="info" size={16} color={colors.Gray01} />
    </ZelTooltip>
  )
}
