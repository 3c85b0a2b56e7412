import { ApiListNoConnected } from '../shared/ApiListNoConnected'

/** Where a further exchange is connected. */
export const ApiSelection = () => <ApiListNoConnected />
