import { StyleSheet } from 'react-native'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { usePhoneWidth } from '@/ui/shared/usePhoneWidth'
import { GraphType } from '@/ui/ZelLineChart/types'
import { ZelLineChart } from '@/ui/ZelLineChart/ZelLineChart'
import type { HistoryListType } from '../api/history'
import { useHistoryListHeader } from '../queries/historyGraph'

export const HEADER_HEIGHT = 210

/** The profit of what the history below lists. */
export function HistoryListHeader({ id, type }: { id: string; type: HistoryListType }) {
  const width = usePhoneWidth()
  return (
    <Loaded
      load={useHistoryListHeader(id, type)}
      placeholder={<Loading isLoading size={50} />}
      waitingStyle={styles.box}
    >
      {points => (
        <ZelLineChart
          chartData={points}
          dataType={GraphType.profit}
          isAvailableCursor
          width={width}
        />
      )}
    </Loaded>
  )
}

const styles = StyleSheet.create({ box: { minHeight: HEADER_HEIGHT, justifyContent: 'center' } })
