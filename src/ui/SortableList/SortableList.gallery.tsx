import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { SortableList } from './SortableList'

const ITEMS = ['Bitcoin', 'Ethereum', 'Solana', 'Dogecoin'].map(label => ({ id: label, label }))

export const Gallery = () => (
  <Look name="hold and drag, or arrow keys">
    <SortableList items={ITEMS} onMove={logged('onMove')} />
  </Look>
)
