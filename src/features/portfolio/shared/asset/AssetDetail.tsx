import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance, displayPrice } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import { shortAddress } from '@/core/display/utilities'
import { useExchange } from '@/core/exchanges/exchanges'
import { showToast } from '@/core/feedback/showToast'
import type { ProfileAsset } from '@/core/profiles/profile'
import { sendEvent } from '@/core/telemetry/events'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { useMyKey } from '@/features/apikeys/queries/myKeys'
import { getMessage, textsOf } from '@/i18n/getMessage'
import { Divider } from '@/ui/Divider/Divider'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'
import { Loading } from '@/ui/Loading/Loading'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { useGuardedScreen } from '@/ui/shared/usePrivateScreen'
import { useQuestion } from '@/ui/shared/useQuestion'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { amountText } from '../amountText'
import { positionText } from '../positionText'
import { AssetHeader } from './AssetHeader'
import { changeEntryPrice, closePosition, useIsClosing, useIsEntryPriceUnderWay } from './changes'
import { isSameAsset } from './latestOf'

type Props = {
  sheet: Sheet<ProfileAsset>
  asset: ProfileAsset
  isGone: boolean
  isMe: boolean
  isSameUser: () => boolean
  onEditPrice: () => void
  openShareModal?: (asset: ProfileAsset) => void
}

export const AssetDetail = ({ isMe, isGone, openShareModal, ...props }: Props) => (
  <>
    <AssetHeader asset={props.asset}>
      {isMe && !isGone && openShareModal && (
        <ShareButton {...props} openShareModal={openShareModal} />
      )}
    </AssetHeader>
    <Figures asset={props.asset} />
    {isGone && <Gone />}
    {isMe && !isGone && <Actions {...props} />}
  </>
)

const Gone = () => (
  <Text color="Gray02" style={styles.gone}>
    {getMessage('Profile.KeysList.AssetModal.gone')}
  </Text>
)

type ActionProps = Omit<Props, 'isMe' | 'isGone' | 'openShareModal'>

const Actions = (props: ActionProps) =>
  props.asset.is_position ? <MarketClose {...props} /> : <EntryPrice {...props} />

const text = textsOf('Profile.KeysList.AssetModal.item')

function Figures({ asset }: Pick<Props, 'asset'>) {
  const { currency } = useCurrency()
  const { current_price, is_base, is_edit, pnl, profit } = asset
  const entryPrice = displayPrice(currency, asset.avg_buy_price)
  const edited = getMessage('Profile.KeysList.AssetModal.editBuyPrice.edited.title')
  return (
    <View style={styles.rows}>
      <LabelValueRow
        label={text('currentValue.title')}
        value={displayBalance(currency, Math.abs(asset.current_value))}
      />
      <LabelValueRow
        label={text('pnl.title')}
        value={is_base ? '-' : <Signed text={displayBalance(currency, pnl)} />}
      />
      <LabelValueRow
        label={text('roe.title')}
        value={is_base ? '-' : <Signed text={`${displayPercent(profit)}%`} />}
      />
      <Divider />
      <LabelValueRow label={text('originalAmount.title')} value={amountText(asset)} />
      <LabelValueRow
        label={text('currentPrice.title')}
        value={displayPrice(currency, current_price)}
      />
      <LabelValueRow
        label={text('entryPrice.title') + (is_edit ? ` (${edited})` : '')}
        value={
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            color={is_edit ? 'Blue_Shade' : 'Gray01'}
            style={styles.figure}
          >
            {is_edit && '*'}
            {entryPrice}
          </Text>
        }
      />
      <LabelValueRow
        label={text('investedAmount.title')}
        value={displayBalance(currency, Math.abs(asset.initial_value))}
      />
    </View>
  )
}

function Signed({ text }: { text: string }) {
  const color = getPriceUpDownColorMode(useAppTheme(), text)
  return <Text style={[styles.figure, { color }]}>{text}</Text>
}

type ShareProps = Pick<Props, 'sheet' | 'asset'> & Required<Pick<Props, 'openShareModal'>>

function ShareButton({ sheet, asset, openShareModal }: ShareProps) {
  const handleOpenShareModal = () => {
    sendEvent('asset__open_share_modal')
    if (asset.is_base) return showToast({ type: 'default', text: text('base.title') })
    sheet.close()
    openShareModal(asset)
  }
  return (
    <ZelButton
      type="fill"
      heightSize="small"
      widthSize="content"
      text={getMessage('Profile.KeysList.AssetModal.share')}
      onPress={handleOpenShareModal}
    />
  )
}

function MarketClose({ sheet, asset, isSameUser }: ActionProps) {
  const isClosing = useIsClosing(asset)
  const position = positionText(asset)
  const askFirst = useQuestion(position)
  const exchange = useExchange(asset.exchange)?.display_name
  const apiKey = useMyKey(asset.key_id)
  useGuardedScreen()
  if (isClosing) return <Loading isLoading />

  const close = async () => {
    if (isSameUser() && (await closePosition(asset))) sheet.closeIf(isSameAsset(asset))
  }
  const ask = () => {
    const { symbol, price_in_base: price, profit: profit_rate, pnl } = asset
    sendEvent('asset__close_position', { symbol, price, profit_rate, pnl })
    askFirst({
      pageName: 'AssetModal_market_close',
      title: getMessage('Profile.KeysList.AssetModal.marketClose.confirm.title'),
      message: [
        getMessage('Profile.KeysList.AssetModal.marketClose.confirm.message', { symbol }),
        '',
        position,
        // Another key may hold the same.
        [exchange, apiKey?.name, shortAddress(apiKey?.api_key, 4)].filter(Boolean).join(' · '),
      ].join('\n'),
      optionalButton: {
        confirmText: getMessage('Profile.KeysList.AssetModal.marketClose.confirm.close'),
        onPress: () => void close(),
      },
    })
  }
  return (
    <ZelButton
      type="border"
      text={getMessage('Profile.KeysList.AssetModal.marketClose.btn.title')}
      onPress={ask}
    />
  )
}

function EntryPrice({ sheet, asset, isSameUser, onEditPrice }: ActionProps) {
  const isSaving = useIsEntryPriceUnderWay(asset)
  const askFirst = useQuestion()
  if (asset.is_base) return null

  const reset = async () => {
    if (!isSameUser()) return
    sendEvent('asset__edit_average_buy_price__reset')
    if (await changeEntryPrice(asset, '0')) sheet.closeIf(isSameAsset(asset))
  }
  const ask = () =>
    askFirst({
      pageName: 'AssetModal_reset_buy_price',
      title: getMessage('Profile.KeysList.AssetModal.resetEntryPrice.confirm.title'),
      message: getMessage('Profile.KeysList.AssetModal.resetEntryPrice.confirm.message'),
      optionalButton: {
        confirmText: getMessage('Profile.KeysList.AssetModal.resetEntryPrice.confirm.reset'),
        onPress: () => void reset(),
      },
    })
  return (
    <View style={styles.buttons}>
      <ZelButton
        type="border"
        widthSize="full"
        text={getMessage('Profile.KeysList.AssetModal.editBuyPrice.btn.title')}
        disabled={isSaving}
        onPress={isSaving ? undefined : onEditPrice}
      />
      {asset.is_edit && (
        <ZelButton
          type="border"
          widthSize="full"
          text={getMessage('Profile.KeysList.AssetModal.resetEntryPrice.btn.title')}
          isLoading={isSaving}
          onPress={isSaving ? undefined : ask}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  rows: { gap: spacing.spacing_10 },
  figure: { flexShrink: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
  buttons: { flexDirection: 'row', gap: spacing.spacing_10 },
  gone: { textAlign: 'center' },
})
