import { StyleSheet, View } from 'react-native'
import { shortAddress } from '@/core/display/utilities'
import { useExchange } from '@/core/exchanges/exchanges'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { refreshKey } from '@/features/apikeys/queries/changes'
import type { LeaderPortfolio } from '@/features/copy/leaders/api/leader'
import { ApiKeyCard } from '@/features/copy/shared/ApiKeyCard'
import type { KeyToChoose } from '@/features/copy/shared/queries/unreadKeys'
import { getMessage } from '@/i18n/getMessage'
import { ExchangeLogo } from '@/ui/ExchangeLogo/ExchangeLogo'
import { Icon } from '@/ui/Icon/Icon'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { Text } from '@/ui/Text/Text'
import type { CopierKey } from '../api/copierKeys'
import { LossPolicyTooltip } from '../shared/LossPolicy'
import { isFixedIpNext, reasonsNotToCopy } from './keyVerdict'

type Props = {
  apiKey: KeyToChoose<CopierKey>
  leader: LeaderPortfolio
  isSelected: boolean
  onSelect?: () => void
  onFixedIpMissing: () => void
  /** The service has read the key anew. */
  onRefreshed: () => unknown
}

/** One of the user's keys, and whether it can copy the leader. */
export function KeyItem({
  apiKey,
  leader,
  isSelected,
  onSelect,
  onFixedIpMissing,
  onRefreshed,
}: Props) {
  const exchange = useExchange(apiKey.exchange)
  const reasons = reasonsNotToCopy(apiKey, leader, exchange?.copier_require_ip)
  const [first] = reasons
  const select = () => {
    if (isFixedIpNext(reasons)) onFixedIpMissing()
    onSelect?.()
  }
  return (
    <ApiKeyCard
      apiKey={apiKey}
      exchange={
        <View style={styles.line}>
          <ExchangeLogo exchange={apiKey.exchange} iconStyle={styles.logo} alt="" />
          <Text>{exchange?.display_name}</Text>
        </View>
      }
      verdict={first === 'connecting' ? first : first ? 'invalid' : 'valid'}
      reasons={first ? [getMessage(`components.ApiKeySelector.error.${first}`)] : []}
      isSelected={isSelected}
      onSelect={onSelect && select}
      remedy={
        first && first !== 'connecting' && <Refresh apiKey={apiKey} onRefreshed={onRefreshed} />
      }
    >
      {apiKey.owed_earning && apiKey.owed_earning > 0 ? (
        <LossMadeGood loss={apiKey.owed_earning} />
      ) : null}
    </ApiKeyCard>
  )
}

function Refresh({ apiKey, onRefreshed }: Pick<Props, 'apiKey' | 'onRefreshed'>) {
  const { colors } = useAppTheme()
  const refreshing = useOneAtATime()
  const refresh = async () => {
    sendEvent('start_copy__item_refresh', { exchange: apiKey.exchange })
    if (await refreshKey({ ...apiKey, key_id: apiKey.id })) await onRefreshed()
  }
  if (refreshing.isRunning) return <Loading isLoading size={24} />
  const text = getMessage('components.ApiKeySelector.error.refresh')
  return (
    <Pressable
      hitSlop={10}
      activeOpacity={0.6}
      aria-label={`${text} ${apiKey.name || shortAddress(apiKey.access_key, 4)}`}
      onPress={() => void refreshing.run(refresh)}
      style={styles.line}
    >
      <Text font="bodySmall" color="Red_Shade" style={styles.link}>
        {text}
      </Text>
      <Icon name="arrows-clockwise" size={14} color={colors.Red_Shade} />
    </Pressable>
  )
}

function LossMadeGood({ loss }: { loss: number }) {
  const { colors } = useAppTheme()
  return (
    <LossPolicyTooltip id="start_copyTrading__loss_recovery_policy" loss={loss}>
      <View style={styles.line}>
        <Text font="bodySmall" color="Blue_Shade">
          {getMessage('StartCopy.StartCopy.selectApiKey.keyItem.loss.policy')}
        </Text>
        <Icon name="info" size={14} color={colors.Blue_Shade} />
      </View>
    </LossPolicyTooltip>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  logo: { width: 20, height: 20, marginRight: 0 },
  link: { textDecorationLine: 'underline' },
})
