import { useState } from 'react'
import { logged } from '@/ui/gallery/log'
import { Look } from '@/ui/gallery/Look'
import { Picture } from '@/ui/platform/Picture'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import type { DailyReportRecord } from '../../api/dailyReport'
import { DailyReport } from './DailyReport'
import { DailyReportModal } from './DailyReportModal'
import { DailyReportPlaceholder } from './DailyReportPlaceholder'
import { useReportPicture } from './useReportPicture'

const gain: DailyReportRecord = {
  created_at: 1_780_000_000,
  balance: 64_204.83,
  earning: 412.36,
  score: 0.65,
  emoji: '🚀',
  message: 'Patience pays. Well traded!',
}
const loss = { ...gain, earning: -1180.2, score: -1.83, deposits: 500, withdraws: 1234.5 }
const long = { ...gain, earning: 123_456_789_012_345.67, score: 123_456 }

export function Gallery() {
  const atStart = useBottomSheetModal<string>()
  const { take, drawing } = useReportPicture(loss)
  const [address, setAddress] = useState<string>()
  return (
    <>
      <Look name="gain">
        <DailyReport report={gain} />
      </Look>
      <Look name="loss, with deposit and withdrawal">
        <DailyReport report={loss} />
      </Look>
      <Look name="no change">
        <DailyReport report={{ ...gain, earning: 0.004, score: 0 }} />
      </Look>
      <Look name="a long figure">
        <DailyReport report={long} />
      </Look>
      <Look name="loading">
        <DailyReportPlaceholder />
      </Look>
      <Look name="at the start of the app: asks once whether to go on">
        <ZelButton type="border" text="Latest report" onPress={() => atStart.open('')} />
        <DailyReportModal sheet={atStart} show_receive_report onNextEvent={logged('onNextEvent')} />
      </Look>
      <Look name="as a picture">
        <ZelButton
          type="border"
          text="Take a picture"
          onPress={() => void take().then(setAddress)}
        />
        {drawing}
        {address ? <Picture source={address} contentFit="contain" style={{ height: 400 }} /> : null}
      </Look>
    </>
  )
}
