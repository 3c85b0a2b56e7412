import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { screenAlert } from '@/core/feedback/screenAlert'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { KeyChoice } from '@/features/copy/shared/KeyChoice'
import { getMessage } from '@/i18n/getMessage'
import { ExchangePicker } from '@/ui/ExchangePicker/ExchangePicker'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { WarningInfo } from '@/ui/WarningInfo/WarningInfo'
import type { LeaderJoinKey } from '../api/leader'
import { useKeysToLeadNow } from '../queries/leading'
import { mayLead } from '../shared/mayLead'
import { JoinKeyCard } from './JoinKeyCard'
import { inOrderOfVerdict } from './keyVerdict'
import { Requirements } from './Requirements'

/** The first step to a new leader: which key it is to be. */
export function ScreenSelectKey({ navigation }: ScreenProps<'LeaderSelectKey'>) {
  const keys = useKeysToLeadNow()
  const [selectedId, setSelectedId] = useState<string>()
  useLogEnterPage('Screen select key')

  const selected = keys.data?.find(({ id }) => id === selectedId)
  const isReady = selected !== undefined && mayLead(selected)

  const select = ({ id, lead_state }: LeaderJoinKey) => {
    setSelectedId(id)
    sendEvent('screen_select_key__item', { key_state: lead_state })
  }
  const goOn = () => {
    sendEvent('screen_select_key__confirm')
    if (isReady) {
      return navigation.navigate(SCREEN.Information, {
        keyId: selected.id,
        exchangeName: selected.exchange,
        balance: selected.current_balance,
      })
    }
    screenAlert(
      'LeaderCreate_not_valid_key',
      getMessage('LeaderCreate.SelectKey.error.selectSupportedKey'),
      'error.title',
    )
  }

  return (
    <KeyChoice onRefresh={keys.refetch} isNextGrey={!isReady} onNext={goOn}>
      <Requirements />
      <Text role="heading" aria-level={2} font="bodyTitle">
        {getMessage('LeaderCreate.SelectKey.title')}
      </Text>
      <Loaded load={keys} placeholder={<Loading isLoading />}>
        {keys =>
          keys.length === 0 ? (
            <NoKey navigation={navigation} />
          ) : (
            <View role="radiogroup" style={styles.keys}>
              {inOrderOfVerdict(keys).map(key => (
                <JoinKeyCard
                  key={key.id}
                  apiKey={key}
                  isSelected={key.id === selectedId}
                  onSelect={() => select(key)}
                />
              ))}
            </View>
          )
        }
      </Loaded>
    </KeyChoice>
  )
}

function NoKey({ navigation }: Pick<ScreenProps<'LeaderSelectKey'>, 'navigation'>) {
  const { colors } = useAppTheme()
  const picker = useBottomSheetModal()
  const open = () => {
    sendEvent('screen_select_key__open_exchange')
    picker.open()
  }
  const connect = (exchange: string) => {
    sendEvent('copyLeader_create__select_exchange', { exchange })
    navigation.navigate(SCREEN.ApiCreateContainer, { exchange })
  }
  return (
    <View style={[styles.noKey, { backgroundColor: colors.Gray08 }]}>
      <WarningInfo size={50} color={colors.Gray05} />
      <Text color="Gray02">{getMessage('LeaderCreate.SelectKey.noKeyMessage')}</Text>
      <TextLink text={getMessage('LeaderCreate.SelectKey.noKeyConnectButton')} onPress={open} />
      <ExchangePicker
        sheet={picker}
        filterFunc={exchange => exchange.is_copybot_allowed}
        onSelect={connect}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  keys: { gap: spacing.spacing_10 },
  noKey: {
    alignItems: 'center',
    gap: spacing.spacing_10,
    padding: spacing.spacing_20,
    borderRadius: rounded.radius_05,
  },
})
