import { useState, type ComponentProps } from 'react'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { ZelNumberControl } from './ZelNumberControl'

const change = logged('onChange')

function Control(props: Omit<ComponentProps<typeof ZelNumberControl>, 'onChange'>) {
  const [num, setNum] = useState(props.num)
  const onChange = (next: number) => {
    change(next)
    setNum(next)
  }
  return <ZelNumberControl {...props} num={num} onChange={onChange} />
}

export const Gallery = () => (
  <>
    <Look name="a percentage, 3 to 100: 7,5 is 7.5">
      <Control isPercent aria-label="Stop loss in percent" num={3} min={3} max={100} />
    </Look>
    <Look name="steps of 0.1, no bounds">
      <Control isPercent aria-label="Price" num={0.3} stepSize={0.1} />
    </Look>
    <Look name="very small, very large">
      <Control aria-label="Satoshi in bitcoin" num={0.00000001} stepSize={0.00000001} />
      <Control aria-label="Total in won" num={1234567890123} />
    </Look>
    <Look name="disabled">
      <Control isPercent aria-label="Take profit in percent" num={20} disabled />
    </Look>
  </>
)
