import { useState } from 'react'
import { addToLog } from '../gallery/log'
import { Look } from '../gallery/Look'
import { SingleSelect } from './SingleSelect'
import { SingleSelectBorderItem } from './SingleSelectBorderItem'

function Group() {
  const [chosen, setChosen] = useState(1)
  const select = (option: { id: number }) => {
    addToLog('onSelectOption', option)
    setChosen(option.id)
  }
  return (
    <SingleSelect onSelectOption={select}>
      {[1, 2, 3].map(id => (
        <SingleSelectBorderItem key={id} item={{ id }} isSelected={id === chosen}>
          {`Option ${id}`}
        </SingleSelectBorderItem>
      ))}
    </SingleSelect>
  )
}

export const Gallery = () => (
  <>
    <Look name="SingleSelectBorderItem">
      <Group />
    </Look>
  </>
)
