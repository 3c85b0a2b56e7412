/** What a provider gives for the person: a token, or a code that the server redeems there. */
export type SocialGrant = { token?: string; code?: string }

export type SocialSignIn = {
  /** Ends an earlier session there, so that the person may choose another account. */
  endSession: () => Promise<void>
  /** Nothing when the person closed the provider's window; raises when the provider can't be used. */
  signIn: () => Promise<SocialGrant | undefined>
}
