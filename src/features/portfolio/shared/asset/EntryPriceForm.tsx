import { useState } from 'react'
import type { CurrencyRecord } from '@/core/display/currency'
import { refusalOf, tellOfFailure } from '@/core/http/results'
import type { ProfileAsset } from '@/core/profiles/profile'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { ActionButtons } from '@/ui/ActionButtons/ActionButtons'
import { ModalTitle } from '@/ui/ModalTitle/ModalTitle'
import { PriceInput } from '@/ui/PriceInput/PriceInput'
import { dollarsOf } from '@/ui/PriceInput/priceText'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { plainText } from '@/ui/ZelNumberControl/numberText'
import { changeEntryPrice, useIsEntryPriceUnderWay } from './changes'
import { isSameAsset } from './latestOf'

type Props = {
  sheet: Sheet<ProfileAsset>
  asset: ProfileAsset
  isSameUser: () => boolean
  /** In which the price is typed. */
  currency: CurrencyRecord
  /** As the field had it when the sheet was opened. */
  oldPrice: string
  price: string
  onChangePrice: (price: string) => void
  onLeave: () => void
}

export function EntryPriceForm({
  sheet,
  asset,
  isSameUser,
  currency,
  oldPrice,
  price,
  onChangePrice,
  onLeave,
}: Props) {
  const [isWrong, setIsWrong] = useState(false)
  const isSaving = useIsEntryPriceUnderWay(asset)

  const change = (text: string) => {
    setIsWrong(false)
    onChangePrice(text)
  }
  const save = async () => {
    const { symbol, exchange } = asset
    sendEvent('asset__edit_average_buy_price', { symbol, buyAvg: price, exchange })
    // The service takes a price of 0 as the wish to forget it.
    const dollars = dollarsOf(price, currency)
    if (dollars === 0) return setIsWrong(true)
    if (price === oldPrice) return onLeave()
    if (!isSameUser()) return
    const isSaved = await changeEntryPrice(asset, plainText(dollars), (failure, about) => {
      if (refusalOf(failure)?.status) onLeave()
      tellOfFailure(failure, about)
    })
    if (isSaved) sheet.closeIf(isSameAsset(asset))
  }

  return (
    <>
      <ModalTitle title={getMessage('Profile.KeysList.AssetModal.editBuyPrice.btn.title')} />
      <PriceInput
        autoFocus
        editable={!isSaving}
        placeholder="Price"
        icon={<Text color="Gray02">{currency.unicode}</Text>}
        mode={isWrong ? 'error' : 'default'}
        errorText={getMessage('Profile.KeysList.AssetModal.editBuyPrice.wrong')}
        currency={currency}
        near={asset.avg_buy_price || asset.current_price}
        price={price}
        onChangePrice={change}
        onSubmitEditing={() => void save()}
      />
      <Text font="caption1" color="Gray02">
        {getMessage('Profile.KeysList.AssetModal.editBuyPrice.info')}
      </Text>
      <ActionButtons
        cancelText={getMessage('Profile.KeysList.AssetModal.editBuyPrice.cancel.title')}
        onCancel={onLeave}
        text={getMessage('Profile.KeysList.AssetModal.editBuyPrice.done.title')}
        isBusy={isSaving}
        onPress={() => void save()}
      />
    </>
  )
}
