import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { APP_MAX_WIDTH } from '@/core/config/constants'
import type { CaptureHandle } from '@/ui/platform/CaptureArea'
import type { DailyReportRecord } from '../../api/dailyReport'
import { DailyReport } from './DailyReport'

/** Nobody waits for the picture any more. */
export class ScreenLeft extends Error {
  override name = 'ScreenLeft'
}

type Order = { deliver: (address: string) => void; fail: (failure: unknown) => void }

/**
 * Makes a picture file of a report. `drawing` belongs anywhere on the screen: for as long as the picture is
 * taken, it holds the report, where nobody sees it.
 */
export function useReportPicture(report?: DailyReportRecord) {
  const [order, setOrder] = useState<Order>()
  const take = () =>
    new Promise<string>((deliver, fail) => setOrder({ deliver, fail })).finally(() =>
      setOrder(undefined),
    )
  return { take, drawing: order && report && <Unseen order={order} report={report} /> }
}

/** The title has its last size by then, and the logo is there. */
const SETTLES = 200

function Unseen({ order, report }: { order: Order; report: DailyReportRecord }) {
  const area = useRef<CaptureHandle>(null)
  const [layouts, setLayouts] = useState(0)

  const capture = useEffectEvent(() => {
    area.current?.capture().then(order.deliver, order.fail)
  })
  useEffect(() => {
    const timer = setTimeout(capture, SETTLES)
    return () => clearTimeout(timer)
  }, [layouts])

  const giveUp = useEffectEvent(() => order.fail(new ScreenLeft()))
  useEffect(() => () => giveUp(), [])

  return (
    <View aria-hidden style={styles.nowhere}>
      <View style={styles.drawn}>
        <DailyReport
          ref={area}
          report={report}
          onTitleLayout={() => setLayouts(count => count + 1)}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  nowhere: { position: 'absolute', width: 0, height: 0, overflow: 'hidden', pointerEvents: 'none' },
  drawn: { position: 'absolute', width: APP_MAX_WIDTH },
})
