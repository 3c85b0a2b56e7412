/*
 * Opens and closes a long text by a button; as `closedHeight` isn't 0, the content stays mounted
 * while closed and its top remains in view.
 */
import { useState } from 'react'
import { Look } from '../gallery/Look'
import { Text } from '../Text/Text'
import { ZelButton } from '../ZelButton/ZelButton'
import { Collapsible } from './Collapsible'

const TEXT = 'The service keeps no funds. Your assets stay on your exchange. '

export function Gallery() {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <Look name="40 high while closed">
      <Collapsible isOpen={isOpen} closedHeight={40}>
        <Text>{TEXT.repeat(6)}</Text>
      </Collapsible>
      <ZelButton type="fill" text="Open or close" onPress={() => setIsOpen(!isOpen)} />
    </Look>
  )
}
