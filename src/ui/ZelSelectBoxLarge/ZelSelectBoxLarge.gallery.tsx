import { useState } from 'react'
import { addToLog, logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { Icon } from '../Icon/Icon'
import { ZelSelectBoxLarge } from './ZelSelectBoxLarge'

function Opening() {
  const [isOpen, setIsOpen] = useState(false)
  const select = (next: boolean) => {
    addToLog('onSelect', next)
    setIsOpen(next)
  }
  return (
    <ZelSelectBoxLarge
      text="Select an exchange"
      icon={<Icon name="wallet" size={16} />}
      isOptionVisible={isOpen}
      onSelect={select}
    />
  )
}

export const Gallery = () => (
  <>
    <Look name="with an icon; turns its arrow">
      <Opening />
    </Look>
    <Look name="without isOptionVisible: always reports true">
      <ZelSelectBoxLarge
        text="최근 30일 동안의 수익률과 거래 내역을 카드에 표시"
        onSelect={logged('onSelect')}
      />
    </Look>
    <Look name="disabled">
      <ZelSelectBoxLarge text="Last 30 days" disabled onSelect={logged('onSelect')} />
    </Look>
  </>
)
