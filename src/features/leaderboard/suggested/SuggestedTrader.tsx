import { useState } from 'react'
import { ScrollView, useWindowDimensions } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { useLogEnterPage } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Pager } from '@/ui/platform/Pager'
import { usePhoneWidth } from '@/ui/shared/usePhoneWidth'
import { TextLink } from '@/ui/TextLink/TextLink'
import { useSuggestedTraders } from '../queries/suggestions'
import { SuggestedDescribeItem } from './SuggestedDescribeItem'
import { SuggestedTraderItem } from './SuggestedTraderItem'
import { SuggestedTraderItemPlaceholder } from './SuggestedTraderItemPlaceholder'

const PLACEHOLDERS = 10
const GAP = 20
/** So many cards are built ahead of the one in view. */
const CARDS_AHEAD = 10

/** A link gives the index as text, and may give anything. */
const cardOf = (index?: number | string) => Math.max(0, Math.trunc(Number(index)) || 0)

/** The traders whom the service recommends, one card each. */
export function SuggestedTrader({ route }: ScreenProps<'SuggestedTrader'>) {
  const { colors, typography } = useAppTheme()
  const window = useWindowDimensions()
  const { traders, isLoading, refetch, updateData } = useSuggestedTraders()
  const [firstCard] = useState(() => cardOf(route.params?.index))
  const [furthestCard, setFurthestCard] = useState(firstCard)
  useLogEnterPage('Suggested Trader')

  const itemWidth = 0.75 * usePhoneWidth()
  const carousel = { pageWidth: itemWidth, gap: GAP, inset: (window.width - itemWidth) / 2 }

  const renderCards = () => {
    if (traders.length > 0) {
      return (
        <Pager
          key="traders"
          {...carousel}
          initialPage={Math.min(firstCard, traders.length - 1)}
          onPageChange={card => setFurthestCard(furthest => Math.max(furthest, card))}
        >
          {traders.slice(0, furthestCard + CARDS_AHEAD + 1).map(trader => (
            <SuggestedTraderItem
              key={trader.user_id}
              {...trader}
              itemWidth={itemWidth}
              updateData={updateData}
            />
          ))}
        </Pager>
      )
    }
    if (isLoading) {
      return (
        <Pager key="placeholders" {...carousel}>
          {Array.from({ length: PLACEHOLDERS }, (_, card) => (
            <SuggestedTraderItemPlaceholder key={card} itemWidth={itemWidth} />
          ))}
        </Pager>
      )
    }
    return (
      <EmptyView
        text={getMessage('SuggestedTrader.SuggestedTrader.empty')}
        textStyle={[typography.bodyLarge, { color: colors.Gray02 }]}
        button={
          <TextLink
            text={getMessage('components.ApiErrorView.tryAgain')}
            onPress={() => void refetch()}
          />
        }
      />
    )
  }

  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <SuggestedDescribeItem />
      {renderCards()}
    </ScrollView>
  )
}
