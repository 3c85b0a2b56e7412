import { useWindowDimensions } from 'react-native'
import { APP_DEFAULT_MAX_WIDTH } from '@/core/config/constants'

/** How wide a page is that stays as wide as on a phone, for what has to know it in figures. */
export const usePhoneWidth = () => Math.min(useWindowDimensions().width, APP_DEFAULT_MAX_WIDTH)
