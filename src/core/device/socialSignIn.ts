/** What a provider gives for the person: a token, or a code that the server redeems there. */
export type SocialGrant = { token?: string; code?: string }

type SocialSignIn = {
  /** Ends an earlier session there, so that the person may choose another account. */
  endSession: () => Promise<void>
  /** Nothing when the person closed the provider's window; raises when the provider can't be used. */
  signIn: () => Promise<SocialGrant | undefined>
}

// No account with the providers belongs to this build yet, and without one they let nobody in.
const unavailable: SocialSignIn = {
  endSession: async () => {},
  signIn: () => Promise.reject(new Error('The provider does not know this app')),
}

/** The providers with a sign-in of their own, by their names at the service. */
export const socialSignIn = {
  gmail: unavailable,
  apple: unavailable,
  kakaotalk: unavailable,
  facebook: unavailable,
}
