import { useEffect } from 'react'
import { carryOutHeldNavigation } from '@/core/navigation/navigation'
import { FaultGuard } from '@/ui/shared/FaultGuard'
import { AppNav } from './AppNav'
import { Initializer } from './Initializer'
import { listenToOutside } from './listenToOutside'
import { Providers } from './Providers'
import { readyScreen } from './screens/lazyScreen'
// On a phone a module runs when it is first needed. These listen to the service's answers, from the first one on.
import '@/core/http/serviceTime'
import '@/core/session/endedSession'

const NO_PARAMS = {}
// What no screen holds back ends here, and can be tried again.
const GuardedNav = readyScreen(AppNav)

export function App() {
  useEffect(listenToOutside, [])
  useEffect(carryOutHeldNavigation, [])

  return (
    <Providers
      beside={
        <FaultGuard name="initializer">
          <Initializer />
        </FaultGuard>
      }
    >
      <GuardedNav initialParams={NO_PARAMS} />
    </Providers>
  )
}
