import { ScrollView, StyleSheet, View } from 'react-native'
import { useUpdateMePreference } from '@/core/session/useUpdateMePreference'
import { useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { FailureLine } from '@/ui/ApiErrorView/FailureLine'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { phoneWide } from '@/ui/shared/phoneWide'
import { SignedInLinks } from '../shared/accounts/SignedInLinks'
import { useFreshMe } from '../shared/useFreshMe'
import { AccountSettingsAccount } from './AccountSettingsAccount'
import { AccountSettingsHeader } from './AccountSettingsHeader'
import { AccountSettingsProfile } from './AccountSettingsProfile'
import { AccountSettingsSettings } from './AccountSettingsSettings'

/** Where the user looks after their account. Its rows lead to the screens that change it. */
export function AccountSettings() {
  const { me, failure, refetch } = useFreshMe()
  const { mutateMePreference } = useUpdateMePreference()
  useLogEnterPage('Account_EditProfile')

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl refreshing={false} onRefresh={() => void refetch()} />}
      contentContainerStyle={styles.content}
    >
      <AccountSettingsHeader me={me} />
      {!me && failure ? (
        <FailureLine failure={failure} onTryAgain={refetch} />
      ) : (
        <>
          <AccountSettingsProfile me={me} />
          <AccountSettingsAccount me={me} />
        </>
      )}
      <AccountSettingsSettings
        ads_msg_enabled={me?.preferences?.ads_msg_enabled}
        ads_msg_night_enabled={me?.preferences?.ads_msg_night_enabled}
        mutateMePreference={mutateMePreference}
      />
      <AccountSettingsFooter />
    </ScrollView>
  )
}

const AccountSettingsFooter = () => (
  <View style={styles.footer}>
    <SignedInLinks
      page="accountEditProfile"
      switchText={getMessage('AccountSettings.footer.switch')}
      signOutText={getMessage('AccountSettings.footer.logout')}
    />
  </View>
)

const styles = StyleSheet.create({
  content: {
    ...phoneWide,
    paddingHorizontal: spacing.spacing_20,
    paddingBottom: spacing.spacing_30,
  },
  footer: { paddingTop: spacing.spacing_20 },
})
