import { Popup, type PopupOptions } from '@/core/feedback/Popup'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { ZelButton } from '../ZelButton/ZelButton'

const POPUPS: Record<string, PopupOptions> = {
  'two buttons': { rowButton: { onPress: logged('onPress'), onCancel: logged('onCancel') } },
  'a column': {
    type: 'column',
    columnButtons: ['Later', 'Tell me more', 'Connect now'].map(text => ({
      text,
      onPress: logged(text),
    })),
  },
  'a column without buttons': { type: 'column' },
  'closed by a button only': { touchable: false },
  'replaced by another': {
    title: 'The first',
    rowButton: { onPress: logged('onPress') },
  },
}

const show = (name: string, options: PopupOptions) => {
  const message = 'With a key the service can read your balance. It can never withdraw anything.'
  Popup.show({
    title: 'Connect your exchange',
    message,
    onDismiss: logged('onDismiss'),
    ...options,
  })
  if (name.startsWith('replaced')) setTimeout(() => Popup.show({ title: 'The second' }), 1000)
}

export const Gallery = () => (
  <Look name="each opens a popup">
    {Object.entries(POPUPS).map(([name, options]) => (
      <ZelButton key={name} type="border" text={name} onPress={() => show(name, options)} />
    ))}
  </Look>
)
