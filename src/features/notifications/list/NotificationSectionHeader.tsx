import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Loading } from '@/ui/Loading/Loading'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { readAllNotifications, useIsReadingAll } from '../queries/notifications'

type Props = { title: string; isFirstSection: boolean }

export const NotificationSectionHeader = ({ title, isFirstSection }: Props) => (
  <View style={styles.row}>
    <Text role="heading" aria-level={2} font="bodyMedium1_Bold">
      {title}
    </Text>
    {isFirstSection && <ReadAll />}
  </View>
)

function ReadAll() {
  const isUnderWay = useIsReadingAll()
  const { colors } = useAppTheme()
  if (isUnderWay) return <Loading isLoading size={20} color={colors.Gray02} />
  return (
    <TextLink
      text={getMessage('Notification.NotificationSettingModal.readAllNotification.button.title')}
      onPress={() => void readAllNotifications()}
    />
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: spacing.spacing_20,
  },
})
