import { useState } from 'react'
import { addToLog } from '../gallery/log'
import { Look } from '../gallery/Look'
import { SingleSelect } from './SingleSelect'
import { SingleSelectBorderItem } from './SingleSelectBorderItem'
import { SingleSelectItem } from './SingleSelectItem'

function Group({ Item }: { Item: typeof SingleSelectItem | typeof SingleSelectBorderItem }) {
  const [chosen, setChosen] = useState(1)
  const select = (option: { id: number }) => {
    addToLog('onSelectOption', option)
    setChosen(option.id)
  }
  return (
    <SingleSelect onSelectOption={select}>
      {[1, 2, 3].map(id => (
        <Item key={id} item={{ id }} isSelected={id === chosen}>
          {`Option ${id}`}
        </Item>
      ))}
    </SingleSelect>
  )
}

export const Gallery = () => (
  <>
    <Look name="SingleSelectBorderItem">
      <Group Item={SingleSelectBorderItem} />
    </Look>
    <Look name="SingleSelectItem">
      <Group Item={SingleSelectItem} />
    </Look>
  </>
)
