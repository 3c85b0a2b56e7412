import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { addToLog } from '../gallery/log'
import { Look } from '../gallery/Look'
import { Text } from '../Text/Text'
import { RefreshControl } from './RefreshControl'

const ROWS = Array.from({ length: 30 }, (_, row) => `Row ${row + 1}`)

export function Gallery() {
  const [refreshing, setRefreshing] = useState(false)
  const refresh = () => {
    addToLog('onRefresh')
    setRefreshing(true)
    setTimeout(() => setRefreshing(false), 1500)
  }
  return (
    <Look name="pull down at the top">
      <View style={{ height: 400 }}>
        <ScrollView
          tabIndex={0}
          refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
          onMomentumScrollEnd={() => addToLog('onMomentumScrollEnd')}
        >
          {ROWS.map(row => (
            <Text key={row} style={{ paddingVertical: 10 }}>
              {row}
            </Text>
          ))}
        </ScrollView>
      </View>
    </Look>
  )
}
