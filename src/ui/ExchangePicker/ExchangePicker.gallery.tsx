/*
 * Lists one button for each set of picker props and opens the matching sheet when it is pressed. A
 * choice goes to the gallery's log.
 */
import type { ComponentProps } from 'react'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { useBottomSheetModal } from '../shared/bottomSheets'
import { ZelButton } from '../ZelButton/ZelButton'
import { ExchangePicker } from './ExchangePicker'

type Props = Pick<ComponentProps<typeof ExchangePicker>, 'allowAll' | 'filterFunc'>

/**
 * The key is both the button's text and the React key. With the last entry the grid stays empty,
 * and the row for all exchanges is what remains.
 */
const LOOKS: Record<string, Props> = {
  'every exchange': {},
  'with a row for all': { allowAll: true },
  'those that copy bots may use': { allowAll: true, filterFunc: one => one.is_copybot_allowed },
  'none passes the filter': { allowAll: true, filterFunc: () => false },
}

const select = logged('onSelect')

export const Gallery = () => (
  <Look name="each opens a sheet">
    {Object.entries(LOOKS).map(([name, props]) => (
      <Picker key={name} name={name} {...props} />
    ))}
  </Look>
)

/**
 * A component of its own, because the hook that makes the sheet can't be called inside the map:
 * each button needs a separate sheet.
 */
function Picker({ name, ...props }: Props & { name: string }) {
  const sheet = useBottomSheetModal()
  return (
    <>
      <ZelButton type="border" text={name} onPress={() => sheet.open()} />
      <ExchangePicker sheet={sheet} onSelect={select} {...props} />
    </>
  )
}
