/*
 * Draws the top of the account tab: the user's picture, name and links, or an invitation to sign
 * in, with the points box below in both cases. The profile comes in from the parent as plain
 * values and nothing is loaded here. Since the parent renders before the user has arrived, each
 * part has to cope with a missing value.
 */
import { StyleSheet, View } from 'react-native'
import { MainTabs, SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import { PointsBox } from './PointsBox'

/**
 * Every field is optional, because the header is already drawn while the user is loading.
 */
type Profile = { id?: string; name?: string; thumbnail?: string; flags?: string[] }
type Props = Profile & { isLogin: boolean }

/** Who is signed in, and what they have collected. */
export function AccountHeader({ isLogin, ...profile }: Props) {
  // isLogin decides, not the presence of a profile: a signed-in user whose data is still on its
  // way gets OwnProfile with empty fields, not the sign-in link.
  return (
    <View style={styles.header}>
      {isLogin ? <OwnProfile {...profile} /> : <SignIn />}
      <PointsBox isLogin={isLogin} />
    </View>
  )
}

/**
 * Only the name has a placeholder of its own. An empty name counts as missing too and keeps the
 * shimmer.
 */
function OwnProfile({ id, name, thumbnail, flags }: Profile) {
  const { colors } = useAppTheme()

  const openSettings = () => {
    sendEvent('account__header_profile_edit_text_pressed')
    navigate(SCREEN.AccountSettings)
  }
  // Leads to one of the main tabs, whereas the edit link opens a screen of its own.
  const openPortfolio = () => {
    sendEvent('account__header_nav_portfolio_pressed')
    navigate(MainTabs.Profile)
  }

  // Of several flags only the first is handed to the picture, and without flags it gets undefined.
  // The shimmer is 16 high with a margin of 3 above and below, so it takes up 22.
  return (
    <View style={styles.person}>
      <ZelThumbnail
        id={id}
        uri={thumbnail}
        style={styles.picture}
        isZoomable
        isVisibleFlag
        flag={flags?.[0]}
      />
      <View style={styles.texts}>
        {name ? (
          <Text numberOfLines={1} font="bodyTitle">
            {name}
          </Text>
        ) : (
          <Shimmer width={120} height={16} style={styles.noName} />
        )}
        <Pressable
          role="link"
          hitSlop={7}
          activeOpacity={0.6}
          onPress={openSettings}
          style={styles.link}
        >
          <Text numberOfLines={1} font="bodySmall" color="Gray02">
            {getMessage('Account.Account.edit.profile')}
          </Text>
          <Icon name="caret-right" size={9} color={colors.Gray02} />
        </Pressable>
      </View>
      <ZelButton
        type="primary"
        heightSize="small"
        widthSize="content"
        text={getMessage('Account.Account.nav.profile')}
        onPress={openPortfolio}
        containerStyle={styles.portfolio}
      />
    </View>
  )
}

/**
 * The picture and the text form one touch target. The row is aligned to the start, so the empty
 * space to its right does not react to a press.
 */
function SignIn() {
  const { colors } = useAppTheme()
  const signIn = () => {
    sendEvent('account__header_signIn_text_pressed')
    navigate(SCREEN.Login)
  }
  return (
    <Pressable role="link" activeOpacity={0.6} onPress={signIn} style={styles.signIn}>
      <View style={[styles.nobody, { backgroundColor: colors.Gray07 }]}>
        <Icon name="user" filled size={24} color={colors.Gray02} />
      </View>
      <Text font="bodyTitle" style={styles.underlined}>
        {getMessage('Account.Account.SignIn')}
      </Text>
    </Pressable>
  )
}

/**
 * The edit link is 30 high and its hitSlop adds 7 above and below, which makes 44 to touch, so
 * change the two together. The nobody circle measures 50 by 50 like the picture, so both forms of
 * the header begin with the same shape.
 */
const styles = StyleSheet.create({
  header: { gap: spacing.spacing_20 },
  person: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_15 },
  picture: { width: 50, height: 50 },
  texts: { flex: 1, alignItems: 'flex-start' },
  noName: { marginVertical: 3, borderRadius: rounded.radius_05 },
  // With the touch area around it, as high as a finger needs.
  link: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05, height: 30 },
  portfolio: { height: 28 },
  signIn: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.spacing_15,
  },
  nobody: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    borderRadius: rounded.radius_full,
  },
  underlined: { textDecorationLine: 'underline' },
})
