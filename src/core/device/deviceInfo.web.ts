/*
 * Answers the app's questions about the device from the Expo configuration and the browser.
 */
import Constants from 'expo-constants'
import type { deviceInfo as native } from './deviceInfo'

/**
 * The shorter side counts, so turning the device changes nothing: a touch screen of 1024 × 600 is
 * a tablet.
 */
const TABLET_SIDE = 600

const { version = '', android } = Constants.expoConfig ?? {}

export const deviceInfo: typeof native = {
  versionName: version,
  applicationId: android?.package ?? '',
  isTablet: navigator.maxTouchPoints > 0 && Math.min(screen.width, screen.height) >= TABLET_SIDE,
  model: 'Browser',
  screenHeight: () => window.innerHeight,
  locales: () =>
    navigator.languages.map(language => {
      const [languageCode = '', regionCode] = language.split('-')
      return { languageCode, regionCode }
    }),
  writesDecimalComma: () => (1.5).toLocaleString().includes(','),
}
