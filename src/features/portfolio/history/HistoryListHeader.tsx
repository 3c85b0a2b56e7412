import { StyleSheet } from 'react-native'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { GraphType } from '@/ui/ZelLineChart/types'
import { ZelLineChart } from '@/ui/ZelLineChart/ZelLineChart'
import type { HistoryListType } from '../api/history'
import { useHistoryListHeader } from '../queries/historyGraph'

export const HEADER_HEIGHT = 210

/** The profit of what the history below lists. */
export const HistoryListHeader = ({ id, type }: { id: string; type: HistoryListType }) => (
  <Loaded
    load={useHistoryListHeader(id, type)}
    placeholder={<Loading isLoading size={50} />}
    waitingStyle={styles.box}
  >
    {points => <ZelLineChart chartData={points} dataType={GraphType.profit} isAvailableCursor />}
  </Loaded>
)

const styles = StyleSheet.create({ box: { minHeight: HEADER_HEIGHT, justifyContent: 'center' } })
