import { useState, type ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { ZelTab, type TabOption } from './ZelTab'

const select = logged('onSelect')

const PERIODS = [
  { id: 'day', label: '24 Hours' },
  { id: 'month', label: '30 Days' },
  { id: 'all', label: 'All' },
]
const KOREAN = [
  { id: 1, label: '빠른 연결' },
  { id: 2, label: '직접 입력하기' },
]
const NEWS = ['전체', '비트코인', '이더리움', '규제 및 정책', '거래소', '디파이', '시장 분석'].map(
  (label, id) => ({ id, label }),
)

function Tabs(props: Omit<ComponentProps<typeof ZelTab>, 'onSelect'>) {
  const [selectId, setSelectId] = useState(props.selectId ?? props.options[0]?.id)
  const onSelect = (option: TabOption) => {
    select(option)
    setSelectId(option.id)
  }
  return <ZelTab {...props} selectId={selectId} onSelect={onSelect} />
}

export const Gallery = () => (
  <>
    <Look name="round">
      <Tabs type="round" options={PERIODS} />
    </Look>
    <Look name="round, more than fit">
      <Tabs type="round" scrolls options={NEWS} selectId={5} />
    </Look>
    <Look name="divider">
      <Tabs type="divider" options={PERIODS} selectId="month" />
    </Look>
    <Look name="segment">
      <Tabs type="segment" options={PERIODS} containerStyle={styles.start} />
    </Look>
    <Look name="segmentBox">
      <Tabs type="segmentBox" options={KOREAN} />
      <Tabs type="segmentBox" options={NEWS.slice(0, 4)} selectId={2} />
    </Look>
    <Look name="no look; none chosen, since the text “1” isn't the number 1">
      <ZelTab options={KOREAN} selectId="1" onSelect={select} containerStyle={styles.apart} />
    </Look>
  </>
)

const styles = StyleSheet.create({ start: { alignSelf: 'flex-start' }, apart: { gap: 20 } })
