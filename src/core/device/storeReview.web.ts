import { standIn } from './standIn'
import type { storeReview as native } from './storeReview'
import { trace } from './trace'

export const storeReview: typeof native = {
  isAvailable: async () => standIn.get('hasStore'),
  async request() {
    trace.add('store', 'requestReview')
  },
}
