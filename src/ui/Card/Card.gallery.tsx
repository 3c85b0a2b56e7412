/*
 * Shows both looks of a card and a card as a button. The gap of the first is added to the card's
 * own padding and corners, because Card puts the passed style last; in the third the mere presence
 * of `onPress` makes Card render a Pressable instead of a View.
 */
import { spacing } from '@/core/theme/theme'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { LabelValueRow } from '../LabelValueRow/LabelValueRow'
import { Text } from '../Text/Text'
import { Card } from './Card'

export function Gallery() {
  return (
    <>
      <Look name="ground">
        <Card style={{ gap: spacing.spacing_10 }}>
          <LabelValueRow label="Initial Balance" value="$10,000.00" />
          <LabelValueRow isBold label="Current Balance" value="$12,345.67" />
        </Card>
      </Look>
      <Look name="outline">
        <Card look="outline">
          <Text>This trader shows the portfolio to followers only.</Text>
        </Card>
      </Look>
      <Look name="as one button">
        <Card onPress={logged('onPress')}>
          <LabelValueRow label="Stop-Loss" value="10%" />
        </Card>
      </Look>
    </>
  )
}
