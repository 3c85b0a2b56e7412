import { StyleSheet, View } from 'react-native'
import { shortAddress } from '@/core/display/utilities'
import type { ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { sendEvent, useLogEnterPageInModal } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Asset } from '@/ui/Asset/Asset'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { Icon } from '@/ui/Icon/Icon'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { refreshKey } from '../queries/changes'
import { useHoldings } from '../queries/myKeys'
import { KeyStateBadge } from '../shared/KeyStateBadge'
import { SeeGuide } from '../shared/SeeGuide'
import { useKeyBalance } from '../shared/useKeyBalance'

type Props = {
  api: ApiKeyRecord
  close: () => void
  open: (page: 'edit_name' | 'edit_key' | 'delete') => void
}

export function ApiDetails({ api, close, open }: Props) {
  const { colors } = useAppTheme()
  useLogEnterPageInModal('API detail', 'API detail')

  const refresh = () => {
    sendEvent('api_detail__refresh_pressed')
    void refreshKey(api, 'end')
    close()
  }
  return (
    <>
      <View style={[styles.head, { borderColor: colors.Gray07 }]}>
        <KeyStateBadge apiKey={api} />
        <Text role="heading" aria-level={2} font="bodyTitle">
          {api.name || getMessage('ApiList.ApiBottomViewer.name.noname')}
        </Text>
        <View style={styles.row}>
          <Text color="Gray03">{shortAddress(api.api_key, 4)}</Text>
          <View style={styles.rename}>
            <Icon name="pencil-simple" size={14} color={colors.Gray02} />
            <TextLink
              text={getMessage('ApiList.ApiBottomViewer.fail.updateApiName.title')}
              color="Gray02"
              onPress={() => open('edit_name')}
            />
          </View>
        </View>
        <ExchangeTag exchange={api.exchange} iconStyle={styles.icon} />
      </View>
      {api.is_active ? <Holdings api={api} /> : <Fault exchange={api.exchange} />}
      <Text font="bodySmall" color="Gray02">
        {getMessage('ApiList.ApiBottomViewer.success.key.refresh.desc')}
        <Text font="bodySmall" style={styles.link} onPress={refresh} suppressHighlighting>
          {getMessage('ApiList.ApiBottomViewer.fail.refreshApi.title')}
        </Text>
      </Text>
      <ZelButton
        type="fill"
        text={getMessage('ApiList.ApiBottomViewer.fail.updateApi.title')}
        onPress={() => open('edit_key')}
      />
      <TextLink
        text={getMessage('ApiList.ApiBottomViewer.fail.disconnectApi.title')}
        color="Gray02"
        onPress={() => open('delete')}
        style={styles.centred}
      />
    </>
  )
}

function Holdings({ api }: { api: ApiKeyRecord }) {
  const balance = useKeyBalance(api.key_id)
  const assets = useHoldings(api.key_id)?.assets ?? []
  return (
    <View style={styles.holdings}>
      <Text font="bodySmall" color="Gray03">
        {getMessage('ApiList.ApiBottomViewer.success.balance.title')}
      </Text>
      <Text font="display3">{balance}</Text>
      {assets
        .filter(asset => !asset.is_margin)
        .map((asset, at) => (
          <Asset
            key={at}
            symbol={asset.symbol}
            amount={asset.amount}
            currentPrice={asset.current_price}
            logo={asset.logo}
            width={16}
            height={16}
          />
        ))}
    </View>
  )
}

const Fault = ({ exchange }: { exchange: string }) => (
  <View style={styles.holdings}>
    <Text weight="bold" color="Red_Shade">
      {getMessage('ApiList.ApiBottomViewer.fail.keyWrong.title')}
    </Text>
    <Text font="bodySmall" color="Gray02">
      {getMessage('ApiList.ApiBottomViewer.fail.keyWrong.desc1')}{' '}
      {getMessage('ApiList.ApiBottomViewer.fail.keyWrong.desc2')}
      <SeeGuide exchange={exchange} event="api_detail__seeGuide">
        {getMessage('ApiList.ApiBottomViewer.fail.guide')}
      </SeeGuide>
    </Text>
  </View>
)

const styles = StyleSheet.create({
  head: {
    alignItems: 'flex-start',
    gap: spacing.spacing_05,
    paddingBottom: spacing.spacing_15,
    borderBottomWidth: 1,
  },
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  rename: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  icon: { width: 20, height: 20 },
  holdings: { gap: spacing.spacing_10 },
  link: { textDecorationLine: 'underline' },
  centred: { alignSelf: 'center' },
})
