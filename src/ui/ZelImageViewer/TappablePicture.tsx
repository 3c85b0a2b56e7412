import { useState, type ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '../platform/Pressable'
import { ZelImageViewer } from './ZelImageViewer'

type Props = {
  uri: string
  /** The picture as it stands in its place. */
  children: ReactNode
  /** The size and shape of the picture, to which the touch area keeps. */
  style: StyleProp<ViewStyle>
  disabled?: boolean
  onOpen?: () => void
}

/** A picture that shows itself whole, over the full screen, when pressed. */
export function TappablePicture({ uri, children, style, disabled, onOpen }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  const open = () => {
    setIsOpen(true)
    onOpen?.()
  }
  return (
    <>
      <Pressable
        aria-label={getMessage('Spoken.enlargePicture')}
        disabled={disabled}
        style={style}
        onPress={open}
      >
        {children}
      </Pressable>
      <ZelImageViewer
        images={[{ uri }]}
        visible={isOpen}
        animationType="fade"
        onRequestClose={() => setIsOpen(false)}
      />
    </>
  )
}
