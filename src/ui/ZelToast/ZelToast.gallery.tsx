/*
 * Shows the kinds of toast side by side, each drawn in place as a still picture and again through
 * showToast at the press of a button. Both ways start from the same options, so an entry added to
 * the list gets its picture and its button at once.
 */
import { View } from 'react-native'
import { showToast, type ToastOptions } from '@/core/feedback/showToast'
import { getMessage } from '@/i18n/getMessage'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { ZelButton } from '../ZelButton/ZelButton'
import { FloatingLook } from './FloatingLook'
import { PlainLook } from './PlainLook'
import { PointLook } from './PointLook'

const callbacks = { onPress: logged('onPress'), onDismiss: logged('onDismiss') }

/**
 * A function and not a constant, so the messages are looked up at each render and not once when
 * the module loads.
 */
const toasts = (): Record<string, ToastOptions> => ({
  text: { text: getMessage('Common.ip.toast.desc') },
  'icon, markup': {
    iconType: 'success',
    text: '<tag bold=true>BTC</tag> has reached its price.',
  },
  'short button': {
    iconType: 'copy',
    text: getMessage('Common.pro.ip.toast.desc'),
    buttonText: 'OK',
  },
  'long button': {
    iconType: 'notice',
    text: getMessage('components.LeagueJoinButton.success.desc', { name: 'Summer League' }),
    buttonText: getMessage('Guide.Guide.start.btn'),
  },
  floating: {
    contentType: 'floating',
    emoji: '🏆',
    text: getMessage('Guide.Guide.new.leaderboard'),
    buttonText: getMessage('Popup.confirm.button.title'),
  },
  point: { contentType: 'point', point: 50, position: 'top' },
})

export function Gallery() {
  const draw = (toast: ToastOptions) => {
    // The looks are drawn here without the host that would hand them their handlers, so the
    // button's handler is given directly under its own name.
    const look = { ...toast, ...callbacks, onPressButton: callbacks.onPress }
    if (toast.contentType === 'floating') return <FloatingLook {...look} />
    // With false the confetti is told not to play in the still picture.
    if (toast.contentType === 'point') return <PointLook {...look} isVisible={false} />
    return <PlainLook {...look} />
  }
  return Object.entries(toasts()).map(([name, toast]) => (
    <Look key={name} name={name}>
      <View style={{ alignItems: 'center' }}>{draw(toast)}</View>
      <ZelButton
        type="border"
        heightSize="small"
        text="Show"
        onPress={() => showToast({ ...toast, ...callbacks })}
      />
    </Look>
  ))
}
