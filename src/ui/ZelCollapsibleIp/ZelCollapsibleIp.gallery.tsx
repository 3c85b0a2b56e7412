import { useState } from 'react'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { ZelCollapsibleIp } from './ZelCollapsibleIp'

const LIST = '13.124.10.21,13.124.88.5,52.78.101.204,3.36.9.77,15.164.220.31,43.200.8.112'

function Box({ exchangeName = 'binance', ip = LIST, isPro = false }) {
  const [isShown, setIsShown] = useState(false)
  return (
    <ZelCollapsibleIp
      exchangeName={exchangeName}
      ip={ip}
      isPro={isPro}
      isShown={isShown}
      onPressArrow={() => setIsShown(!isShown)}
      onCopyIps={logged('onCopyIps')}
    />
  )
}

export const Gallery = () => (
  <>
    <Look name="all at once">
      <Box />
    </Look>
    <Look name="PRO, a short list">
      <Box isPro ip="13.124.1.2" />
    </Look>
    <Look name="no addresses: nothing to copy">
      <Box ip="" />
    </Look>
    <Look name="one by one">
      <Box exchangeName="bithumb" ip="13.124.10.21,13.124.88.5,52.78.101.204" />
    </Look>
  </>
)
