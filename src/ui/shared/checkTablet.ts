import { deviceInfo } from '@/core/device/deviceInfo'

const FOLDABLE_PHONES = ['SM-F907N', 'SM-F916N', 'SM-F926N', 'SM-F936N']

/** A foldable phone reports itself a tablet, and is a phone all the same. */
export const checkTablet = () => deviceInfo.isTablet && !FOLDABLE_PHONES.includes(deviceInfo.model)
