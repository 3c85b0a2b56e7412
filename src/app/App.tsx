import { useEffect } from 'react'
import { carryOutHeldNavigation } from '@/core/navigation/navigation'
import { AppNav } from './AppNav'
import { Initializer } from './Initializer'
import { listenToOutside } from './listenToOutside'
import { Providers } from './Providers'

const NO_PARAMS = {}

export function App() {
  useEffect(listenToOutside, [])
  useEffect(carryOutHeldNavigation, [])

  return (
    <Providers beside={<Initializer />}>
      <AppNav initialParams={NO_PARAMS} />
    </Providers>
  )
}
