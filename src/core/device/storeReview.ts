/** The store's own question for a rating, which decides by itself whether it comes. */
export const storeReview = {
  async isAvailable(): Promise<boolean> {
    const { isAvailableAsync } = await import('expo-store-review')
    return isAvailableAsync()
  },
  async request(): Promise<void> {
    const { requestReview } = await import('expo-store-review')
    await requestReview()
  },
}
