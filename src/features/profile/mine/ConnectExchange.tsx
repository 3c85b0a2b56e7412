/*
 * Draws a card with two buttons: one hands over to the exchange picker, the other opens a guide on
 * the web. The guide's address comes with the boot data, which GuideButton queries when it
 * appears. Pressing uses the address at hand and asks again if there is none.
 */
import { useQuery } from '@tanstack/react-query'
import { StyleSheet } from 'react-native'
import { quietDataOrThrow, tellOfFailure } from '@/core/http/results'
import { openWeb } from '@/core/links/openWeb'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { apiFetchBoot } from '@/core/versions/boot'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { KeyCard } from './KeyCard'

type Props = { name?: string; openExchangePicker: () => void }

/** For somebody without any key: the way to the first one. */
export function ConnectExchange({ name = '', openExchangePicker }: Props) {
  const { colors } = useAppTheme()
  const connect = () => {
    sendEvent('profile_mine__no_key_user_connect_exchange_btn')
    openExchangePicker()
  }
  return (
    <KeyCard>
      <Icon name="chart-line-up" size={30} color={colors.Gray03} />
      <Text font="bodyTitle" style={{ textAlign: 'center' }}>
        {getMessage('Profile.ProfileMine.emptyApi.connect.title', { name })}
      </Text>
      <ZelButton
        type="primary"
        heightSize="large"
        text={getMessage('Profile.ProfileMine.emptyApi.connect.btn.title')}
        onPress={connect}
        containerStyle={styles.button}
      />
      <GuideButton />
    </KeyCard>
  )
}

function GuideButton() {
  const { isRunning, run } = useOneAtATime()
  const { data: boot, refetch } = useQuery({
    queryKey: ['boot'],
    // A query function must not resolve to undefined, so an answer without data becomes an empty
    // object.
    queryFn: async () => (await quietDataOrThrow(apiFetchBoot())) ?? {},
  })
  // With a link at hand the empty object leaves data to fall back on boot, and no request is made.
  // Otherwise the result of the new try counts. If that has no link either, its error is told,
  // which is undefined when the answer came but named no link.
  const open = async () => {
    // Nobody was told when it didn't come by itself.
    const { data = boot, error } = boot?.exchanges_guide_link ? {} : await refetch()
    const link = data?.exchanges_guide_link
    if (link) await openWeb(link)
    else tellOfFailure(error)
  }
  return (
    <ZelButton
      type="fill"
      heightSize="large"
      text={getMessage('Profile.ProfileMine.emptyApi.connect.link')}
      isLoading={isRunning}
      onPress={() => {
        sendEvent('profile_mine__first_time_connecting_help')
        void run(open)
      }}
      containerStyle={styles.button}
    />
  )
}

const styles = StyleSheet.create({ button: { alignSelf: 'stretch' } })
