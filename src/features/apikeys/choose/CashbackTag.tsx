import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { ZelTextBadge } from '@/ui/ZelTextBadge/ZelTextBadge'
import { extractBenefitDetails } from '../shared/signUp'

/** What an exchange pays back to a new customer; nothing where it pays nothing. */
export function CashbackTag({ exchange }: { exchange: ExchangeRecord }) {
  const { colors } = useAppTheme()
  const { cashback } = extractBenefitDetails(exchange.guide?.benefit_account)
  if (!cashback) return null
  return (
    <ZelTextBadge
      text={cashback}
      containerStyle={{ flexShrink: 1, backgroundColor: colors.Primary_Tint01 }}
      textStyle={{ color: colors.Primary_Shade }}
    />
  )
}
