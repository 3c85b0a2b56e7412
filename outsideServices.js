// The services of others that a build may use. Each is in the app with its settings, and not without them:
// `app.config.ts` takes the plugins from here, `react-native.config.js` leaves the packages of the others out.

const services = {
  google: {
    settings: ['EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID'],
    packages: ['@react-native-google-signin/google-signin'],
  },
  apple: {
    settings: ['EXPO_PUBLIC_APPLE_SERVICE_ID', 'EXPO_PUBLIC_APPLE_REDIRECT_URL'],
    packages: ['@invertase/react-native-apple-authentication'],
  },
  kakao: {
    settings: ['EXPO_PUBLIC_KAKAO_APP_KEY'],
    packages: ['@react-native-kakao/core', '@react-native-kakao/user'],
    plugins: env => [
      [
        '@react-native-kakao/core',
        {
          nativeAppKey: env.EXPO_PUBLIC_KAKAO_APP_KEY,
          android: { authCodeHandlerActivity: true },
        },
      ],
      [
        'expo-build-properties',
        {
          android: {
            extraMavenRepos: ['https://devrepo.kakao.com/nexus/content/groups/public/'],
          },
        },
      ],
    ],
  },
  facebook: {
    settings: ['EXPO_PUBLIC_FACEBOOK_APP_ID', 'FACEBOOK_CLIENT_TOKEN'],
    packages: ['react-native-fbsdk-next'],
    // It learns nothing before somebody signs in with it, and nothing for advertising.
    plugins: env => [
      [
        'react-native-fbsdk-next',
        {
          appID: env.EXPO_PUBLIC_FACEBOOK_APP_ID,
          clientToken: env.FACEBOOK_CLIENT_TOKEN,
          displayName: 'Quillorn',
          scheme: `fb${env.EXPO_PUBLIC_FACEBOOK_APP_ID}`,
          isAutoInitEnabled: false,
          autoLogAppEventsEnabled: false,
          advertiserIDCollectionEnabled: false,
        },
      ],
    ],
    blockedPermissions: [
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
      'android.permission.ACCESS_ADSERVICES_CUSTOM_AUDIENCE',
    ],
  },
  messenger: {
    settings: ['EXPO_PUBLIC_MESSENGER_APP_ID', 'MESSENGER_ANDROID_KEY'],
    packages: ['@intercom/intercom-react-native'],
    plugins: env => [
      [
        '@intercom/intercom-react-native',
        {
          appId: env.EXPO_PUBLIC_MESSENGER_APP_ID,
          androidApiKey: env.MESSENGER_ANDROID_KEY,
          iosApiKey: '',
        },
      ],
    ],
  },
  monitoring: {
    settings: ['EXPO_PUBLIC_MONITORING_CLIENT_TOKEN', 'EXPO_PUBLIC_MONITORING_APPLICATION_ID'],
    packages: ['@datadog/mobile-react-native'],
  },
  analytics: {
    settings: ['EXPO_PUBLIC_ANALYTICS_URL', 'EXPO_PUBLIC_ANALYTICS_KEY'],
    packages: [],
  },
}

/** Whether a build has a service. Half of its settings are a mistake, which would show only on the phone. */
function isInBuild([name, { settings }], env) {
  const missing = settings.filter(setting => !env[setting])
  if (missing.length > 0 && missing.length < settings.length) {
    throw new Error(`The build has only some settings of "${name}". Missing: ${missing.join(', ')}`)
  }
  return missing.length === 0
}

const inBuild = env => Object.entries(services).filter(service => isInBuild(service, env))

const packagesLeftOut = (env = process.env) => {
  const used = inBuild(env).flatMap(([, { packages }]) => packages)
  return Object.values(services)
    .flatMap(({ packages }) => packages)
    .filter(name => !used.includes(name))
}

const pluginsInBuild = (env = process.env) =>
  inBuild(env).flatMap(([, { plugins }]) => plugins?.(env) ?? [])

const permissionsBlockedInBuild = (env = process.env) =>
  inBuild(env).flatMap(([, { blockedPermissions = [] }]) => blockedPermissions)

module.exports = { services, packagesLeftOut, pluginsInBuild, permissionsBlockedInBuild }
