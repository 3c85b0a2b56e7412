import { useState } from 'react'
import type { ScreenProps } from '@/app/routes'
import { MarketTable } from './MarketTable'

export function Market({ route }: ScreenProps<'Market'>) {
  const asked = route.params?.exchange
  const [exchange, setExchange] = useState(asked || 'binance')
  // A link can lead here while another exchange is shown; one that names none changes nothing.
  if (asked && asked !== exchange) setExchange(asked)
  return <MarketTable exchange={exchange} />
}
