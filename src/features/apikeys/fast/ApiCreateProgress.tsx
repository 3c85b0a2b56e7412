import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { leaveKeyRegistration } from '@/core/navigation/leaveKeyRegistration'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { LiText } from '@/ui/LiText/LiText'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { reloadKeys } from '../queries/myKeys'
import { ApiCreateProgressBar } from './ApiCreateProgressBar'
import type { FastApi } from './fastApi'
import type { FastApiState } from './useFastRegistration'

type Props = {
  api: FastApi
  activeState: FastApiState
  isShown: boolean
  keyId?: string
  errorStatus?: number
  onTryAgain: () => void
}

/** Shows how the exchange's own key is being connected, and what came of it. */
export function ApiCreateProgress({
  api: { texts },
  activeState,
  isShown,
  keyId,
  errorStatus,
  onTryAgain,
}: Props) {
  useLogEnterPage('Create API Binance Fast API')
  const title =
    isShown && activeState !== 'verify' ? (`${activeState}.state` as const) : 'loading.title'
  const outcome = activeState === 'error' ? 'error' : 'complete'
  return (
    <View style={styles.view}>
      <Text role="heading" aria-level={2} aria-live="polite" font="bodyTitle" style={styles.title}>
        {getMessage(`${texts}.quick.${title}`)}
      </Text>
      <ApiCreateProgressBar
        activeState={activeState}
        list={[
          { id: 'verify', label: getMessage(`${texts}.quick.loading.verifying`) },
          { id: 'confirm', label: getMessage(`${texts}.quick.loading.confirming`) },
          { id: outcome, label: getMessage(`${texts}.quick.loading.${outcome}`) },
        ]}
      />
      {isShown && activeState === 'error' && (
        <Failure texts={texts} status={errorStatus} onTryAgain={onTryAgain} />
      )}
      {isShown && activeState === 'complete' && <Success texts={texts} keyId={keyId} />}
    </View>
  )
}

type Texts = Pick<FastApi, 'texts'>

const reasons = { 5066: '02', 5069: '03' } as const

function Failure({
  texts,
  status = 0,
  onTryAgain,
}: Texts & { status?: number; onTryAgain: () => void }) {
  const { colors } = useAppTheme()
  const reason = status in reasons ? reasons[status as keyof typeof reasons] : '01'
  return (
    <View style={styles.result}>
      <View style={styles.head}>
        <View style={[styles.badge, { backgroundColor: colors.Red }]}>
          <Icon name="x" size={10} color={colors.White} />
        </View>
        <Text font="bodyMedium1_Bold">{getMessage(`${texts}.quick.error.title`)}</Text>
      </View>
      <View>
        <LiText text={getMessage(`${texts}.quick.error.list.title${reason}`)} />
        <TagStyleText color="Gray02" style={styles.reason}>
          {getMessage(`${texts}.quick.error.list.text${reason}`)}
        </TagStyleText>
      </View>
      <ZelButton
        type="primary"
        text={getMessage(`${texts}.quick.result.button.error`)}
        onPress={onTryAgain}
      />
    </View>
  )
}

function Success({ texts, keyId }: Texts & { keyId?: string }) {
  const navigation = useNavigation()
  const { isRunning: isLeaving, run } = useOneAtATime()
  const openKeys = async () => {
    sendEvent('api_create__fast_api_done')
    await reloadKeys()
    // Whoever has gone elsewhere meanwhile stays there.
    if (!navigation.isFocused()) return
    leaveKeyRegistration(true)
    navigate(SCREEN.ApiList, { id: keyId })
  }
  return (
    <View style={styles.result}>
      <View>
        <LiText text={getMessage(`${texts}.quick.complete.text01`)} />
        <LiText text={getMessage(`${texts}.quick.complete.text02`)} />
      </View>
      <ZelButton
        type="primary"
        isLoading={isLeaving}
        text={getMessage(`${texts}.quick.result.button.success`)}
        onPress={() => void run(openKeys)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  view: { gap: spacing.spacing_20 },
  title: { textAlign: 'center' },
  result: { gap: spacing.spacing_20 },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  badge: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rounded.radius_full,
  },
  reason: { marginLeft: spacing.spacing_15 },
})
