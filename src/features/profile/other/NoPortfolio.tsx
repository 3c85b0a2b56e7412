import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

/** Stands in for the portfolio of somebody who has connected no exchange. */
export function NoPortfolio() {
  const { colors } = useAppTheme()
  const leave = () => {
    sendEvent('profile__no_portfolio_btn')
    navigate(SCREEN.MainLeaderboard)
  }
  return (
    <View style={styles.block}>
      <Icon name="chart-pie-slice" size={50} color={colors.Gray04} />
      <Text font="bodyMedium2_Bold" style={styles.text}>
        {getMessage('Profile.ProfileOther.noPortfolio.title')}
      </Text>
      <Text font="bodySmall" color="Gray02" style={styles.text}>
        {getMessage('Profile.ProfileOther.noPortfolio.sub')}
      </Text>
      <ZelButton
        type="border"
        heightSize="small"
        widthSize="content"
        text={getMessage('Profile.ProfileOther.noPortfolio.btn')}
        onPress={leave}
        containerStyle={styles.button}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_50,
    paddingHorizontal: spacing.spacing_20,
  },
  text: { textAlign: 'center' },
  button: { marginTop: spacing.spacing_10, paddingHorizontal: spacing.spacing_20 },
})
