import { useState } from 'react'
import { Look } from '../gallery/Look'
import { ModalListButtonItem } from './ModalListButtonItem'

const PERIODS = ['1일', '7일', '30일', '전체 기간']

export function Gallery() {
  const [period, setPeriod] = useState(PERIODS[1])
  return (
    <Look name="a choice">
      {PERIODS.map(name => (
        <ModalListButtonItem
          key={name}
          label={name}
          isSelected={name === period}
          onPress={() => setPeriod(name)}
        />
      ))}
    </Look>
  )
}
