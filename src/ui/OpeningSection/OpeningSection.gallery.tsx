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
      <Look name="open at first, with small print">
        <OpeningSection
          title="Current Assets"
          note="Only USD(S)-M Futures is supported."
          onToggle={toggle}
        >
          <LabelValueRow isBold label="Total Balance" value="$12,345.67" />
        </OpeningSection>
      </Look>
      <Look name="closed at first, with a tooltip and something to press">
        <OpeningSection
          title="수익 (일별)"
          startsOpen={false}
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
      <Look name="a head of its own">
        <OpeningSection
          title="Binance, Main account"
          head={<LabelValueRow isBold label="Binance" value="$8,000.00" />}
          startsOpen={false}
          onToggle={toggle}
        >
          <Text>0.25 BTC</Text>
        </OpeningSection>
      </Look>
    </>
  )
}
