import { useState } from 'react'
import { IMAGE_URI_END_POINT } from '@/core/config/constants'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { ZelButton } from '../ZelButton/ZelButton'
import { ZelImageViewer } from './ZelImageViewer'

const picture = (name: string) => ({ uri: `${IMAGE_URI_END_POINT}${name}.svg` })
const LOOKS = {
  'one picture': [picture('guides/binance-1')],
  'four pictures': ['okex-1', 'okex-2', 'okex-3', 'upbit-1'].map(name => picture(`guides/${name}`)),
  'one that fails, and a square one': [picture('guides/no/such'), picture('avatars/mina')],
}

export const Gallery = () =>
  Object.entries(LOOKS).map(([name, images]) => (
    <Look key={name} name={name}>
      <Viewer name={name} images={images} />
    </Look>
  ))

function Viewer({ name, images }: { name: string; images: { uri: string }[] }) {
  const [isVisible, setIsVisible] = useState(false)
  const close = () => {
    logged('onRequestClose')()
    setIsVisible(false)
  }
  return (
    <>
      <ZelButton type="primary" text={`Show ${name}`} onPress={() => setIsVisible(true)} />
      <ZelImageViewer
        images={images}
        visible={isVisible}
        animationType="slide"
        onRequestClose={close}
      />
    </>
  )
}
