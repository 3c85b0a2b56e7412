import { whenStoresOpen } from '@/core/storage/engine'

// Everything else reads its settings while it loads, so it loads behind the stores.
// eslint-disable-next-line @typescript-eslint/no-require-imports
whenStoresOpen(() => void require('./start'))
