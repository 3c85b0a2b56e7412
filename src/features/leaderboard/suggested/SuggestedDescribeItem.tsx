import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'

export function SuggestedDescribeItem() {
  const { colors } = useAppTheme()
  return (
    <View style={styles.texts}>
      <Text font="bodyTitle" style={styles.centred}>
        {getMessage('SuggestedTrader.SuggestedDescribeItem.title')}
      </Text>
      <Text size="large" style={[styles.centred, { color: colors.Gray02 }]}>
        {getMessage('SuggestedTrader.SuggestedDescribeItem.desc')}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  texts: { gap: 5, paddingTop: 20, paddingHorizontal: 20 },
  centred: { textAlign: 'center' },
})
