import type { ScreenProps } from '@/app/routes'
import { ApiListNoConnected } from '../shared/ApiListNoConnected'

/** Where a further exchange is connected. */
export const ApiSelection = ({ route }: ScreenProps<'ApiSelection'>) => (
  <ApiListNoConnected exchange={route.params?.exchange} />
)
