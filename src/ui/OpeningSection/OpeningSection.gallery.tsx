import { useAppTheme } from '@/core/theme/useAppTheme'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { Icon } from '../Icon/Icon'
import { LabelValueRow } from '../LabelValueRow/LabelValueRow'
import { Text } from '../Text/Text'
import { ZelTooltip } from '../ZelTooltip/ZelTooltip'
import { OpeningSection } from './OpeningSection'

const toggle = logged('onToggle')

export function Gallery() {
  const { colors } = useAppTheme()
  return (
    <>
      <Look name="with small print">
        <OpeningSection
          title="Current Assets"
          note="Only USD(S)-M Futures is supported."
          onToggle={toggle}
        >
          <LabelValueRow isBold label="Total Balance" value="$12,345.67" />
        </OpeningSection>
      </Look>
      <Look name="with a tooltip and something to press">
        <OpeningSection
          title="수익 (일별)"
          onToggle={toggle}
          beside={
            <ZelTooltip id="gallery" title="Daily Earnings" content="Days begin at 00:00 UTC.">
              <Icon name="info" size={16} color={colors.Gray01} />
            </ZelTooltip>
          }
        >
          <Text onPress={logged('onPress')}>See All Earnings</Text>
        </OpeningSection>
      </Look>
    </>
  )
}
