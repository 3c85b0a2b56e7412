import { StyleSheet, View } from 'react-native'
import { MainTabs, SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { useMe } from '@/core/session/useMe'
import { useMyProfile } from '@/core/session/useMyProfile'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

/** Reminds a user without any exchange key, above somebody else's portfolio, that they can have one. */
export function BannerForNoApiUser() {
  const { colors } = useAppTheme()
  const { me, isManager } = useMe()
  const { myProfile } = useMyProfile()
  // Until both are known, nobody is without a key.
  if (!me || !myProfile || isManager()) return null
  if (me.keys?.length || myProfile.key_summary?.length) return null

  const start = () => {
    sendEvent('no_api_top_banner__connect_exchange_btn')
    navigate(MainTabs.Profile, { screen: SCREEN.ApiList, initial: false })
  }
  return (
    <View style={styles.banner}>
      <View style={[styles.card, { backgroundColor: colors.Primary_Tint01 }]}>
        <Text font="display3" aria-hidden>
          📊
        </Text>
        <Text font="bodyMedium2_Bold" style={styles.title}>
          {getMessage('Profile.ProfileOther.noAPI.title', { name: me.name }).trim()}
        </Text>
        <ZelButton
          type="primary"
          heightSize="small"
          widthSize="content"
          text={getMessage('Profile.ProfileOther.noAPI.btn')}
          onPress={start}
          containerStyle={styles.button}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  banner: {
    ...phoneWide,
    paddingHorizontal: spacing.spacing_20,
    paddingBottom: spacing.spacing_10,
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    padding: spacing.spacing_10,
    borderRadius: rounded.radius_10,
  },
  title: { flex: 1 },
  button: { minWidth: 60 },
})
