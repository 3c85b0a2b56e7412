import { Alert, type AlertOptions } from '@/core/feedback/Alert'
import { lightColors } from '@/core/theme/colors'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { ZelButton } from '../ZelButton/ZelButton'

const MESSAGE = 'Your copy bot keeps its open positions. You can close them on your exchange.'
const optionalButton = { onPress: logged('optionalButton.onPress'), onCancel: logged('onCancel') }

const ALERTS: Record<string, Partial<AlertOptions>> = {
  'one button': {},
  'two buttons': { type: 'optional', optionalButton },
  'two buttons, stacked, destructive': {
    type: 'optional',
    optionalButton: {
      ...optionalButton,
      type: 'column',
      cancelText: 'Keep copying',
      confirmText: 'Stop copying',
      confirmTextStyle: { color: lightColors.Red },
    },
  },
  'no buttons': { type: 'optional' },
  'closed by a button only': { touchable: false },
  'no buttons, not touchable': { type: 'optional', touchable: false },
  'long title and message': {
    title: 'A title that would take three lines in this card is cut after its second line, always',
    message: Array.from({ length: 60 }, (_, line) => `Line ${line + 1} of the message`).join('\n'),
  },
  'raises two more: the newer one follows': {
    onDismiss: () => {
      Alert.show({ pageName: 'replaced', title: 'This one is never seen' })
      Alert.show({ pageName: 'next', title: 'And this is the next one' })
    },
  },
  'raises two more: the owed one is shown too': {
    onDismiss: () => {
      Alert.show({ pageName: 'owed', title: 'Your copy has ended', isOwed: true })
      Alert.show({ pageName: 'next', title: 'And this is the next one' })
    },
  },
}

export const Gallery = () => (
  <Look name="each opens an alert">
    {Object.entries(ALERTS).map(([name, options]) => (
      <ZelButton
        key={name}
        type="border"
        heightSize="middle"
        text={name}
        onPress={() =>
          Alert.show({
            pageName: 'gallery',
            title: 'Stop copying?',
            message: MESSAGE,
            onPress: logged('onPress'),
            onDismiss: logged('onDismiss'),
            ...options,
          })
        }
      />
    ))}
  </Look>
)
