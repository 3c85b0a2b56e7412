import { useIsUnderWay } from '@/core/session/sendOnce'

/** What starting a copy on a key is called while it is under way. */
export const startOn = (keyId: string) => `start copying on ${keyId}`
export const useIsCopyStarting = (keyId: string) => useIsUnderWay(startOn(keyId))

/** The same for making a key a leader. */
export const startLeadingWith = (keyId: string) => `start leading with ${keyId}`
export const useIsLeadingStarting = (keyId: string) => useIsUnderWay(startLeadingWith(keyId))
