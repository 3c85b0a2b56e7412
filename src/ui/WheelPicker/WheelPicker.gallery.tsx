import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { WheelPicker } from './WheelPicker'

export const Gallery = () => (
  <Look name="six rows, the second one chosen">
    <WheelPicker
      aria-label="Period"
      texts={['7 days', '30 days', '90 days', '180 days', '365 days', 'All']}
      initialIndex={1}
      onChange={logged('onChange')}
    />
  </Look>
)
