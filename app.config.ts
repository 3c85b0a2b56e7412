import type { ExpoConfig } from 'expo/config'

// Each store or test build names its own id; everything else is the same app.
const applicationId = process.env.QUILLORN_APP_ID ?? 'com.quillorn.app'

const config: ExpoConfig = {
  name: 'Quillorn',
  slug: 'quillorn',
  version: '1.0.0',
  scheme: 'qor',
  platforms: ['android', 'web'],
  userInterfaceStyle: 'automatic',
  icon: './src/assets/image/icon.png',
  android: {
    package: applicationId,
    versionCode: 1,
    adaptiveIcon: {
      foregroundImage: './src/assets/image/icon_foreground.png',
      backgroundColor: '#0AAF82',
    },
    permissions: ['android.permission.POST_NOTIFICATIONS', 'android.permission.VIBRATE'],
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    allowBackup: false,
  },
  web: { output: 'single', bundler: 'metro', favicon: './src/assets/image/favicon.png' },
  plugins: [
    [
      'expo-splash-screen',
      {
        image: './src/assets/image/app_logo.png',
        backgroundColor: '#FFFFFF',
        dark: { backgroundColor: '#1C1C1D' },
      },
    ],
    [
      'expo-image-picker',
      { photosPermission: false, cameraPermission: false, microphonePermission: false },
    ],
    ['expo-notifications', { color: '#0AAF82' }],
    ['expo-secure-store', { configureAndroidBackup: false }],
    'expo-localization',
    'expo-screen-orientation',
    'expo-web-browser',
  ],
  experiments: { reactCompiler: true },
}

export default config
