import { useAppTheme } from '@/core/theme/useAppTheme'
import { Look } from '../gallery/Look'
import { Icon } from '../Icon/Icon'
import { LevelBars } from '../LevelBars/LevelBars'
import { ZelTextBadge } from '../ZelTextBadge/ZelTextBadge'
import { LabelValueRow } from './LabelValueRow'

const TOOLTIP = {
  id: 'gallery',
  title: 'Hold Average',
  content: 'The average time a token is held before a trade is made.',
}

export function Gallery() {
  const { colors } = useAppTheme()
  return (
    <>
      <Look name="plain, coloured, bold, large">
        <LabelValueRow label="Initial Balance" value="$10,000.00" />
        <LabelValueRow label="Profit" value="$2,345.67" color="Primary_Shade" />
        <LabelValueRow isBold label="Current Balance" value="$12,345.67" />
        <LabelValueRow isLarge label="Amount Due" value="$345.67" color="Red_Shade" />
      </Look>
      <Look name="with a tooltip, an icon, a badge, something drawn">
        <LabelValueRow label="Hold Average" value="0.04 days" tooltip={TOOLTIP} />
        <LabelValueRow
          icon={<Icon name="chart-pie-slice" size={14} color={colors.Gray02} />}
          label="변동성"
          value="12.34%"
          color="Red_Shade"
          tooltip={TOOLTIP}
        />
        <LabelValueRow label="Share" badge={<ZelTextBadge text="Referral" />} value="27%" />
        <LabelValueRow
          label="Accuracy"
          value={<LevelBars level={1} colors={['Red_Shade', 'Blue', 'Primary']} />}
        />
      </Look>
      <Look name="both too long">
        <LabelValueRow
          label="A label that takes more than half of the line, as some do in other languages"
          value="$1,234,567,890.12"
        />
        <LabelValueRow
          label="A label that takes more than half of the line, as some do in other languages"
          value="Mirror mode with a stop loss of 12.5 % and no take profit"
          tooltip={TOOLTIP}
        />
      </Look>
    </>
  )
}
