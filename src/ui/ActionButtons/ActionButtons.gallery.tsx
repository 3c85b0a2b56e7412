import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { ActionButtons } from './ActionButtons'

const words = { cancelText: 'Cancel', onCancel: logged('onCancel'), text: 'Save' }

export const Gallery = () => (
  <>
    <Look name="equal halves, and most of the row for the action">
      <ActionButtons {...words} onPress={logged('onPress')} />
      <ActionButtons {...words} isWide type="danger" text="Delete" onPress={logged('onPress')} />
    </Look>
    <Look name="what can't be done, and what says why">
      <ActionButtons {...words} />
      <ActionButtons {...words} isGrey onPress={logged('onPress')} />
    </Look>
    <Look name="on its way; busy, with a way out">
      <ActionButtons {...words} isBusy onPress={logged('onPress')} />
      <ActionButtons {...words} isBusy isSent={false} onPress={logged('onPress')} />
    </Look>
  </>
)
