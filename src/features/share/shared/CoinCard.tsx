import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { useCurrency } from '@/core/display/currencies'
import { signOf } from '@/core/display/decimals'
import { displayBalance, displayPrice } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import { formattedUTC } from '@/core/display/utcOffset'
import type { ProfileAsset } from '@/core/profiles/profile'
import { useMe } from '@/core/session/useMe'
import { rounded, spacing } from '@/core/theme/theme'
import { amountText } from '@/features/portfolio/shared/amountText'
import { leverageText } from '@/features/portfolio/shared/leverageText'
import { getMessage } from '@/i18n/getMessage'
import { AppMark } from '@/ui/AppMark/AppMark'
import { Icon } from '@/ui/Icon/Icon'
import { QrCode } from '@/ui/QrCode/QrCode'
import { Text } from '@/ui/Text/Text'
import { TokenLogo } from '@/ui/TokenLogo/TokenLogo'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import { referralAddress } from './referralAddress'

const GROUND = '#2A3547'
const LIGHT = '#F3F5F8'
const LABEL = '#C1C3C9'

const RESULT = { [-1]: '#FA6A6C', 0: LIGHT, 1: '#7EEBC4' }

type Props = { asset: ProfileAsset; hidesDetails: boolean; hidesName: boolean }

/** How one coin has done, in the same colours in every theme. Its figures stay those of the opening. */
export function CoinCard({ asset, hidesDetails, hidesName }: Props) {
  const { currency } = useCurrency()
  const [time] = useState(() =>
    formattedUTC(getMessage('utils.common.getRelativeTime.dateWithTime.withoutDateType.format')),
  )
  const { symbol, logo, is_margin, is_base, is_edit, pnl, profit, current_price } = asset
  const percent = displayPercent(profit)
  const entry = displayPrice(currency, asset.avg_buy_price)
  const edited = hidesDetails
    ? getMessage('ShareCoin.edited.hidden')
    : `${entry} (${getMessage('ShareCoin.edited')})`
  return (
    <View style={styles.card}>
      <Svg width={160} height={160} style={styles.ornament} aria-hidden>
        {[150, 105, 60].map(radius => (
          <Circle key={radius} cx={160} cy={160} r={radius} fill="#FFFFFF0A" />
        ))}
      </Svg>
      <View style={styles.verified}>
        <Icon name="check-circle" filled size={24} color="#FFFFFF" />
      </View>
      <View style={styles.body}>
        <View style={styles.line}>
          <AppMark size={18} color="#FFFFFF" />
          <Text font="bodyMedium1_Bold" style={styles.brand}>
            Quillorn
          </Text>
        </View>
        <View style={styles.line}>
          <TokenLogo logo={logo} width={12} height={12} />
          <Text font="bodyMedium2" numberOfLines={1} style={styles.symbol}>
            {symbol}
          </Text>
          {is_margin && (
            <View style={styles.pill}>
              <Text font="badge" style={{ color: asset.amount > 0 ? '#0AAF82' : '#E34E4E' }}>
                {leverageText(asset)}
              </Text>
            </View>
          )}
        </View>
        <Text
          font="display1"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[styles.result, { color: RESULT[signOf(percent)] }]}
        >
          {displayBalance(currency, pnl)}({is_base ? '-' : `${percent}%`})
        </Text>
        <Detail label={getMessage('ShareCoin.entry')} isHidden={hidesDetails && !is_edit}>
          {is_edit ? edited : entry}
        </Detail>
        <Detail
          label={getMessage('Profile.KeysList.AssetModal.item.currentPrice.title')}
          isHidden={hidesDetails}
        >
          {displayPrice(currency, current_price)}
        </Detail>
        <Detail
          label={getMessage('Profile.KeysList.AssetModal.item.originalAmount.title')}
          isHidden={hidesDetails}
        >
          {amountText(asset)}
        </Detail>
        <Text font="caption2" style={styles.time}>
          {time} UTC
        </Text>
      </View>
      <Sender hidesName={hidesName} />
    </View>
  )
}

type DetailProps = { label: string; isHidden: boolean; children: ReactNode }

/** A hidden row keeps its room: the card stays as it is. */
const Detail = ({ label, isHidden, children }: DetailProps) => (
  <View aria-hidden={isHidden} style={[styles.line, isHidden && styles.hidden]}>
    <Text font="bodySmall" style={styles.label}>
      {label}
    </Text>
    <Text font="bodySmall" style={styles.value}>
      {children}
    </Text>
  </View>
)

function Sender({ hidesName }: { hidesName: boolean }) {
  const { me } = useMe()
  const code = me?.my_referral_code
  return (
    <View style={styles.bar}>
      {!hidesName && <ZelThumbnail id={me?.id} uri={me?.thumbnail} style={styles.picture} />}
      <View style={styles.names}>
        <Text font="bodyMedium2_Bold" numberOfLines={1} style={styles.value}>
          {hidesName ? getMessage('ShareCoin.default') : me?.name}
        </Text>
        {code ? (
          <Text font="caption1" style={styles.value}>
            {getMessage('ShareCoin.code', { code })}
          </Text>
        ) : null}
      </View>
      {code ? (
        <View style={styles.code}>
          <QrCode
            value={referralAddress(code)}
            size={46}
            level="Q"
            color="#000000"
            background="#FFFFFF"
            radius={rounded.radius_03}
          >
            <View style={styles.logo}>
              <AppMark size={10} color="#000000" />
            </View>
          </QrCode>
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    minHeight: 230,
    borderRadius: rounded.radius_05,
    backgroundColor: GROUND,
    overflow: 'hidden',
  },
  ornament: { position: 'absolute', right: 0, bottom: 0 },
  verified: { position: 'absolute', top: 18, right: 15 },
  body: { gap: spacing.spacing_07, padding: spacing.spacing_15 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  brand: { color: '#FFFFFF' },
  symbol: { flexShrink: 1, color: LIGHT },
  pill: {
    paddingVertical: spacing.spacing_02,
    paddingHorizontal: spacing.spacing_07,
    borderRadius: 43,
    backgroundColor: '#252528E5',
  },
  result: { fontVariant: ['tabular-nums'] },
  hidden: { opacity: 0 },
  label: { minWidth: 85, marginRight: spacing.spacing_10, color: LABEL },
  value: { flexShrink: 1, color: LIGHT },
  time: { textAlign: 'right', color: LABEL },
  bar: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    padding: spacing.spacing_10,
    backgroundColor: '#00000066',
  },
  picture: { width: 30, height: 30 },
  names: { flex: 1 },
  // As wide as the quiet zone of the code.
  code: { margin: 6 },
  logo: {
    width: 14,
    height: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: '#FFFFFF',
  },
})
