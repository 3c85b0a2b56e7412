import { StyleSheet, View } from 'react-native'
import { openAuthorizationPage } from '@/core/links/openAuthorizationPage'
import { navigateGoBack } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { AppTourWrapper } from '@/ui/AppTourWrapper/AppTourWrapper'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { ZelTab } from '@/ui/ZelTab/ZelTab'
import type { ApiCreateContextValue } from '../create/ApiCreateContext'
import { ApiCreateManual } from '../create/ApiCreateManual'
import { ApiCreateQuickGuide } from '../guides/ApiCreateQuickGuide'
import { ApiCreateProgress } from './ApiCreateProgress'
import type { FastApi } from './fastApi'
import { useFastRegistration } from './useFastRegistration'

type Props = { context: ApiCreateContextValue; api: FastApi }

/** For exchanges that can make the key by themselves: that way, or the form for one made by hand. */
export function ApiCreateFast({ context, api }: Props) {
  const { isQuickLogin, setIsQuickLogin, authCode, resetAuthCode, exchange } = context
  const progress = useFastRegistration(context)

  const select = ({ id }: { id: string }) => {
    if (id === 'Manual') resetAuthCode()
    setIsQuickLogin(id === 'Fast')
    sendEvent(api.tabEvent, { tab: id })
  }
  const openExchange = () =>
    void openAuthorizationPage('register', exchange.name, exchange.oauth_link)
  const connect = () => {
    sendEvent(api.connectEvent)
    openExchange()
  }
  const tryAgain = () => {
    sendEvent('api_create__fast_api_try_again')
    // The used code is worth nothing: whoever turns back at the exchange finds the way to it again.
    resetAuthCode()
    openExchange()
  }

  return (
    <>
      <ZelTab
        type="segmentBox"
        options={[
          { id: 'Fast', label: getMessage(`${api.texts}.option.quick`) },
          { id: 'Manual', label: getMessage(`${api.texts}.option.manual`) },
        ]}
        selectId={isQuickLogin ? 'Fast' : 'Manual'}
        onSelect={select}
      />
      {isQuickLogin ? (
        <View style={styles.fast}>
          {authCode ? (
            <ApiCreateProgress api={api} {...progress} onTryAgain={tryAgain} />
          ) : (
            <Connect api={api} onPress={connect} onNext={() => setIsQuickLogin(false)} />
          )}
          <ApiCreateQuickGuide />
        </View>
      ) : (
        <ApiCreateManual />
      )}
    </>
  )
}

type ConnectProps = { api: FastApi; onPress: () => void; onNext: () => void }

function Connect({ api, onPress, onNext }: ConnectProps) {
  const { colors } = useAppTheme()
  const button = (
    <View>
      <Pressable
        onPress={onPress}
        activeOpacity={0.8}
        style={[styles.button, { borderColor: colors.Gray07 }, api.button]}
      >
        <Icon name="link" size={16} color={colors[api.label]} />
        <Text font="bodyMedium1_Bold" color={api.label}>
          {getMessage(`${api.texts}.quick.connectBinance`)}
        </Text>
      </Pressable>
    </View>
  )
  return (
    <View style={styles.connect}>
      <Text font="bodySmall" color="Gray02">
        {getMessage(`${api.texts}.quick.disc.text`)}
      </Text>
      {api.tourStep ? (
        <AppTourWrapper id={api.tourStep} onPreviousPress={navigateGoBack} onNextPress={onNext}>
          {button}
        </AppTourWrapper>
      ) : (
        button
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  fast: { gap: spacing.spacing_30 },
  connect: { gap: spacing.spacing_20 },
  button: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing_10,
    borderRadius: rounded.radius_05,
  },
})
