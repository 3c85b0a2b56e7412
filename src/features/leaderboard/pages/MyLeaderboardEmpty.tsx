import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { AddSVG } from './AddSVG'

export const NeedsLogin = () => (
  <WayOut
    icon="user-circle"
    buttonText={getMessage('Leaderboard.my.need.nav.login')}
    onPress={() => navigate(SCREEN.Login)}
  >
    {getMessage('Leaderboard.my.need.login')}
  </WayOut>
)

/** Tells a user who follows nobody how to begin. */
export function FollowsNobody({ openAll }: { openAll: () => void }) {
  const { colors } = useAppTheme()
  return (
    <WayOut
      icon="users-three"
      buttonText={getMessage('Leaderboard.my.scroll.all')}
      onPress={openAll}
    >
      {getMessage('Leaderboard.my.empty.start')}
      <View style={styles.add}>
        <AddSVG width={16} height={16} rectFill={colors.Gray08} pathFill={colors.Gray02} />
      </View>
      {getMessage('Leaderboard.my.empty.end')}
    </WayOut>
  )
}

type Props = { icon: IconName; buttonText: string; onPress: () => void; children: ReactNode }

/** Why there are no rows, and what to do about it. */
function WayOut({ icon, buttonText, onPress, children }: Props) {
  const { colors } = useAppTheme()
  const themed = useThemeStyleSheet(createStyles)
  return (
    <View style={styles.body}>
      <Icon name={icon} size={40} color={colors.Gray05} />
      <Text style={themed.text}>{children}</Text>
      <ZelButton
        type="border"
        heightSize="small"
        widthSize="content"
        text={buttonText}
        rightIcon={<Icon name="caret-right" size={12} />}
        onPress={onPress}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    gap: spacing.spacing_20,
    paddingVertical: 100,
    paddingHorizontal: spacing.spacing_30,
  },
  // A view in a text stands on its base line, which is too high for this one.
  add: { width: 16, height: 16, transform: [{ translateY: 3 }] },
})

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    text: { ...typography.bodyMedium2, color: colors.Gray02, textAlign: 'center' },
  })
