import { useAppTheme } from '@/core/theme/useAppTheme'
import { Look } from '../gallery/Look'
import { UnderLineText } from './UnderLineText'

export function Gallery() {
  const { colors, typography } = useAppTheme()
  const bar = { lineColor: colors.Primary_Tint03, lineExtraWidth: 10 }
  return (
    <>
      <Look name="total amount">
        <UnderLineText
          {...bar}
          text="$12,345.67"
          textStyle={typography.display2}
          lineHeight={10}
          lineBottomOffset={3}
        />
      </Look>
      <Look name="centred">
        <UnderLineText
          {...bar}
          text="No referral"
          textStyle={typography.bodyTitle}
          containerStyle={{ alignItems: 'center' }}
          lineHeight={16}
          lineBottomOffset={4}
        />
      </Look>
      <Look name="too wide: text and bar shrink">
        <UnderLineText
          {...bar}
          text="1,234,567,890,123,456,789.00"
          textStyle={typography.display1}
          lineHeight={10}
          lineBottomOffset={3}
        />
      </Look>
    </>
  )
}
