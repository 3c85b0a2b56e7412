import { StyleSheet, View } from 'react-native'
import { reloadExchanges, useAllExchanges } from '@/core/exchanges/exchanges'
import { spacing } from '@/core/theme/theme'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import { Loading } from '@/ui/Loading/Loading'

/** Stands in place of what needs the exchanges until they are known. For one that isn't among them, nothing does. */
export function ExchangesAwaited() {
  const { exchanges, failure } = useAllExchanges()
  if (exchanges.length > 0) return null
  return (
    <View style={styles.place}>
      {failure ? (
        <LoadFailed failure={failure} onTryAgain={reloadExchanges} />
      ) : (
        <Loading isLoading />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ place: { paddingVertical: spacing.spacing_50 } })
