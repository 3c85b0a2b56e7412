/*
 * Shows the number of invited friends above two boxes, one for earnings in dollars and one for
 * league points. The number and the earnings come from `details`, handed down by the screen, while
 * the points have a load of their own, so each box can wait without holding up the other. Both
 * boxes use the same label, result and placeholder and differ only in colour and content.
 */
import { StyleSheet, View } from 'react-native'
import { displayUSDBalance } from '@/core/display/money'
import { formatComma } from '@/core/display/numbers'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage, textsOf } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'
import { ZelTooltip } from '@/ui/ZelTooltip/ZelTooltip'
import type { ReferralDetailsRecord } from '../api/referral'
import { usePoint } from '../queries/point'
import { bonusPoints } from './bonusPoints'

/**
 * The texts are those of the header above, which share one group with these.
 */
const text = textsOf('Referral.ReferralListHeader')
/**
 * Start of the keys for the tooltips: the guide 'ProfitShare' leads to
 * components.ExplanationModal.guides.ProfitShare.title and to the same with .desc.
 */
const guides = 'components.ExplanationModal.guides'

/** How many friends came, and what they have brought in dollars and in points. */
export function ReferralListBody({ details }: { details?: ReferralDetailsRecord }) {
  // Without `details` the count is a dash and the earnings box shows its placeholder. A count of 0
  // is still shown as a number, since the check is for the record and not for its value.
  const { colors } = useAppTheme()
  const point = usePoint()
  return (
    <View style={styles.body}>
      <View style={styles.total}>
        <Label
          title={text('total.referrals')}
          tooltip={{ id: 'referral_total', guide: 'ReferralTotal' }}
        />
        <Text font="bodyMedium2_Bold" style={[styles.count, { backgroundColor: colors.Gray08 }]}>
          {details ? formatComma(details.count) : '-'}
        </Text>
      </View>
      <View style={styles.boxes}>
        <View style={[styles.box, { backgroundColor: colors.Primary_Tint02 }]}>
          <Label
            title={text('profit.share')}
            tooltip={{ id: 'referral_earning', guide: 'ProfitShare' }}
          />
          {details ? (
            <Result value={displayUSDBalance(details.earning)} friends={details.lucrative} />
          ) : (
            <ResultPlaceholder />
          )}
        </View>
        <View style={[styles.box, { backgroundColor: colors.Blue_Tint02 }]}>
          <Label
            title={text('league.point')}
            tooltip={{ id: 'referral_profitable', guide: 'LeaguePoint' }}
          />
          <Loaded load={point} isPart placeholder={<ResultPlaceholder />}>
            {record => {
              // Both figures come out of one call, so the friends counted here are those of the
              // points, not the `lucrative` ones of the box beside it.
              const { friends, points } = bonusPoints(record)
              return <Result value={`${formatComma(points)}LP`} friends={friends} />
            }}
          </Loaded>
        </View>
      </View>
    </View>
  )
}

type LabelProps = {
  title: string
  /**
   * `guide` becomes part of a text key, so a new name needs both a title and a description among
   * the guides. `id` is separate and goes to the tooltip alone.
   */
  tooltip: { id: string; guide: 'ReferralTotal' | 'ProfitShare' | 'LeaguePoint' }
}

/**
 * The icon is what the tooltip wraps; the title beside it stays outside.
 */
function Label({ title, tooltip: { id, guide } }: LabelProps) {
  const { colors } = useAppTheme()
  return (
    <View style={styles.label}>
      <Text font="bodySmall" color="Gray02" style={styles.text}>
        {title}
      </Text>
      <ZelTooltip
        id={id}
        title={getMessage(`${guides}.${guide}.title`)}
        content={getMessage(`${guides}.${guide}.desc`)}
      >
        <Icon name="info" size={14} color={colors.Gray03} />
      </ZelTooltip>
    </View>
  )
}

/**
 * Both lines take the full width of the box and shrink to fit it, so a long amount stays on one
 * line and whole.
 */
const Result = ({ value, friends }: { value: string; friends?: number }) => (
  <>
    <Text font="display3" numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
      {value}
    </Text>
    <Text
      font="caption1"
      color="Gray03"
      numberOfLines={1}
      adjustsFontSizeToFit
      style={styles.value}
    >
      {text('eligible', { count: formatComma(friends) })}
    </Text>
  </>
)

/**
 * Two bars for the two lines of a result, the upper one higher, so that the box changes little
 * when the figures arrive.
 */
const ResultPlaceholder = () => (
  <>
    <Shimmer width={80} height={24} />
    <Shimmer width={100} height={16} />
  </>
)

/**
 * The boxes share the width equally and, standing in a row, stretch to the same height. That is
 * what gives `label` a height to fill in the box with the shorter title.
 */
const styles = StyleSheet.create({
  body: { gap: spacing.spacing_15, padding: spacing.spacing_20 },
  total: { flexDirection: 'row', alignItems: 'center' },
  count: {
    minWidth: 40,
    paddingVertical: spacing.spacing_03,
    paddingHorizontal: spacing.spacing_10,
    borderRadius: rounded.radius_15,
    textAlign: 'center',
    overflow: 'hidden',
  },
  boxes: { flexDirection: 'row', gap: spacing.spacing_10 },
  box: {
    flex: 1,
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_15,
    paddingHorizontal: spacing.spacing_10,
    borderRadius: rounded.radius_10,
  },
  // Takes the height that is left: the figures below stand in line, whichever title needs two lines.
  label: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  text: { flexShrink: 1, textAlign: 'center' },
  value: { width: '100%', textAlign: 'center', fontVariant: ['tabular-nums'] },
})
