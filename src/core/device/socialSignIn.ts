import type { SocialSignIn } from './outside/signIn'

/** Loads a provider's package at the first press, and tells the provider nothing before. */
const lazily = (load: () => Promise<SocialSignIn>): SocialSignIn => ({
  endSession: async () => (await load()).endSession(),
  signIn: async () => (await load()).signIn(),
})

/**
 * The providers with a sign-in of their own, by their names at the service. One without settings isn't in
 * the build: only a setting that is read right here lets the bundler leave its package out.
 */
export const socialSignIn: Record<
  'gmail' | 'apple' | 'kakaotalk' | 'facebook',
  SocialSignIn | undefined
> = {
  gmail: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID
    ? lazily(async () => (await import('./outside/google')).google)
    : undefined,
  apple: process.env.EXPO_PUBLIC_APPLE_SERVICE_ID
    ? lazily(async () => (await import('./outside/apple')).apple)
    : undefined,
  kakaotalk: process.env.EXPO_PUBLIC_KAKAO_APP_KEY
    ? lazily(async () => (await import('./outside/kakao')).kakao)
    : undefined,
  facebook: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID
    ? lazily(async () => (await import('./outside/facebook')).facebook)
    : undefined,
}
