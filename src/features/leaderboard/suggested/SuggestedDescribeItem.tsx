import { StyleSheet, View } from 'react-native'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'

export function SuggestedDescribeItem() {
  return (
    <View style={styles.texts}>
      <Text font="bodyTitle" style={styles.centred}>
        {getMessage('SuggestedTrader.SuggestedDescribeItem.title')}
      </Text>
      <Text size="large" color="Gray02" style={styles.centred}>
        {getMessage('SuggestedTrader.SuggestedDescribeItem.desc')}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  texts: { gap: 5, paddingTop: 20, paddingHorizontal: 20 },
  centred: { textAlign: 'center' },
})
