import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { shortAddress } from '@/core/display/utilities'
import { useMe } from '@/core/session/useMe'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { useMyKey } from '@/features/apikeys/queries/myKeys'
import { getMessage, textsOf } from '@/i18n/getMessage'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { Icon } from '@/ui/Icon/Icon'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'
import { Text } from '@/ui/Text/Text'
import { plainText } from '@/ui/ZelNumberControl/numberText'
import { ZelTextBadge } from '@/ui/ZelTextBadge/ZelTextBadge'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import type { CopyWizardState } from '../shared/copyWizardState'
import { getEstimatedValue, type LimitName } from '../shared/limits'

const text = textsOf('StartCopy.StartCopyOptionReview.review')

/** Who copies whom, where, and with which options. */
export function CopySummary({ state: { copy, settings } }: { state: CopyWizardState }) {
  const { colors } = useAppTheme()
  const { currency } = useCurrency()
  const { me } = useMe()
  const apiKey = useMyKey(copy.keyId)
  return (
    <View style={[styles.box, { borderColor: colors.Gray06 }]}>
      <View style={styles.sides}>
        <Side
          id={me?.id}
          picture={me?.thumbnail}
          role={text('me')}
          color={colors.Blue}
          name={copy.keyName || getMessage('LeaderCreate.ApiKeyCard.empty.name')}
          detail={shortAddress(apiKey?.api_key, 4)}
        />
        <View style={styles.arrow}>
          <Icon name="arrow-right" size={28} color={colors.Blue} />
          <Text font="bodySmall" color="Blue_Shade">
            {text('copy')}
          </Text>
        </View>
        <Side
          id={copy.copyId}
          picture={copy.leaderThumbnail}
          role={text('leader')}
          color={colors.StartCopyReviewLeader}
          name={copy.leaderName}
        />
      </View>
      <LabelValueRow
        label={text('exchange.title')}
        value={<ExchangeTag exchange={copy.exchange || 'binance'} iconStyle={styles.icon} />}
      />
      {copy.copierBalance !== undefined && (
        <LabelValueRow
          label={getMessage('LeaderCreate.ApiKeyCard.balance.title')}
          value={displayBalance(currency, copy.copierBalance)}
        />
      )}
      <LabelValueRow
        label={text('mirrormode.title')}
        value={text(`mirrormode.${settings.isEnableMirror ? 'on' : 'off'}`)}
      />
      <LabelValueRow
        label={text('stoploss.title')}
        value={
          settings.isEnableStopLoss ? (
            <LimitValue
              name="stop_loss"
              percentage={settings.stopLossPercentage}
              balance={copy.copierBalance}
            />
          ) : (
            text('stoploss.off')
          )
        }
      />
      <LabelValueRow
        label={text('takeprofit.title')}
        value={
          settings.isEnableTakeProfit ? (
            <LimitValue
              name="take_profit"
              percentage={settings.takeProfitPercentage}
              balance={copy.copierBalance}
            />
          ) : (
            text('takeprofit.off')
          )
        }
      />
    </View>
  )
}

type SideProps = {
  id?: string
  picture?: string
  role: string
  color: string
  name: string
  /** Tells it from another of that name. */
  detail?: string
}

const Side = ({ id, picture, role, color, name, detail }: SideProps) => (
  <View style={styles.side}>
    <View>
      <ZelThumbnail id={id} uri={picture} style={styles.picture} />
      <ZelTextBadge
        text={role}
        containerStyle={[styles.role, { backgroundColor: color }]}
        textStyle={styles.roleText}
      />
    </View>
    <Text font="bodyMedium2_Bold" numberOfLines={2} style={styles.name}>
      {name}
    </Text>
    {detail ? (
      <Text font="caption1" color="Gray03" style={styles.detail}>
        {detail}
      </Text>
    ) : null}
  </View>
)

type LimitProps = { name: LimitName; percentage: number; balance?: number }

function LimitValue({ name, percentage, balance }: LimitProps) {
  const { currency } = useCurrency()
  const sign = name === 'stop_loss' ? -1 : 1
  const amount = displayBalance(currency, sign * getEstimatedValue(balance, percentage))
  const color = name === 'stop_loss' ? 'Red_Shade' : 'Primary_Shade'
  return (
    <Text color={percentage > 0 ? color : 'Gray01'} style={styles.limit}>
      {balance !== undefined && <Text color="Gray03">({amount}) </Text>}
      {plainText(sign * percentage)}%
    </Text>
  )
}

const styles = StyleSheet.create({
  box: {
    gap: spacing.spacing_15,
    padding: spacing.spacing_20,
    borderWidth: 1,
    borderRadius: rounded.radius_05,
  },
  sides: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing.spacing_10,
    marginBottom: spacing.spacing_10,
  },
  side: { flex: 1, alignItems: 'center', gap: spacing.spacing_10 },
  picture: { width: 72, height: 72 },
  role: { position: 'absolute', right: -spacing.spacing_07, bottom: 0 },
  roleText: { color: '#ffffff' },
  name: { maxWidth: '100%', textAlign: 'center' },
  detail: { marginTop: -spacing.spacing_07 },
  // Between the pictures, and not between the names below them: on a small phone these need the width.
  arrow: { position: 'absolute', top: spacing.spacing_15, alignItems: 'center' },
  icon: { width: 12, height: 12 },
  limit: { flexShrink: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
})
