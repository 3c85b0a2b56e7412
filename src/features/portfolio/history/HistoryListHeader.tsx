import { StyleSheet, View } from 'react-native'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import { Loading } from '@/ui/Loading/Loading'
import { GraphType } from '@/ui/ZelLineChart/types'
import { ZelLineChart } from '@/ui/ZelLineChart/ZelLineChart'
import type { HistoryListType } from '../api/history'
import { useHistoryListHeader } from '../queries/historyGraph'

export const HEADER_HEIGHT = 210

/** The profit of what the history below lists. */
export function HistoryListHeader({ id, type }: { id: string; type: HistoryListType }) {
  const { graphData, isLoading, failure, refetch } = useHistoryListHeader(id, type)
  if (isLoading || failure) {
    return (
      <View style={styles.box}>
        {failure ? (
          <LoadFailed failure={failure} onTryAgain={refetch} />
        ) : (
          <Loading isLoading size={50} />
        )}
      </View>
    )
  }
  return <ZelLineChart chartData={graphData} dataType={GraphType.profit} isAvailableCursor />
}

const styles = StyleSheet.create({ box: { minHeight: HEADER_HEIGHT, justifyContent: 'center' } })
