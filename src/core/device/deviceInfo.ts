import { applicationId, nativeApplicationVersion } from 'expo-application'
import { deviceType, DeviceType, modelName } from 'expo-device'
import { getLocales } from 'expo-localization'
import { Dimensions } from 'react-native'

type DeviceLocale = { languageCode: string; regionCode?: string }

export const deviceInfo = {
  versionName: nativeApplicationVersion ?? '',
  applicationId: applicationId ?? '',
  isTablet: deviceType === DeviceType.TABLET,
  model: modelName ?? '',
  /** Of all that the app can fill, the system's bars included. */
  screenHeight: () => Dimensions.get('screen').height,
  /** The user's languages, the preferred one first. */
  locales: (): DeviceLocale[] =>
    getLocales().map(({ languageCode, regionCode }) => ({
      languageCode: languageCode ?? '',
      regionCode: regionCode ?? undefined,
    })),
  /** Whether "1,5" is one and a half where the user lives. */
  writesDecimalComma: () => getLocales()[0]?.decimalSeparator === ',',
}
