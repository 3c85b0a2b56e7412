import { lazy, Suspense } from 'react'
import '@/ui/platform/browserGaps'
import { App } from './App'
import { Providers } from './Providers'

const Gallery = lazy(async () => ({ default: (await import('./gallery/Gallery')).Gallery }))

/** The browser also shows the components one by one. */
export const Root = () =>
  location.pathname.startsWith('/gallery') ? (
    <Providers>
      <Suspense>
        <Gallery />
      </Suspense>
    </Providers>
  ) : (
    <App />
  )
