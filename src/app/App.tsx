import { useEffect } from 'react'
import { carryOutHeldNavigation } from '@/core/navigation/navigation'
import { AppNav } from './AppNav'
import { Providers } from './Providers'

const NO_PARAMS = {}

export function App() {
  useEffect(carryOutHeldNavigation, [])

  return (
    <Providers>
      <AppNav initialParams={NO_PARAMS} />
    </Providers>
  )
}
