import {
  checkForUpdateAsync,
  createdAt,
  fetchUpdateAsync,
  isEnabled,
  reloadAsync,
  runtimeVersion,
  updateId,
  useUpdates,
} from 'expo-updates'
import { NoAnswerError } from '@/core/http/client'

/** The library tells in English what went wrong, and nearly always its server wasn't reached. */
const reach = <T>(call: Promise<T>) =>
  call.catch(error => {
    throw new NoAnswerError(String(error))
  })

export const updates = {
  /** The update that is running; its id is empty where the app runs as it was installed. */
  running: (): { id: string; createdAt?: Date; runtimeVersion?: string } => ({
    id: updateId ?? '',
    runtimeVersion: runtimeVersion ?? undefined,
    createdAt: createdAt ?? undefined,
  }),
  /** Whether a newer update waits on the server. */
  check: async (): Promise<boolean> =>
    isEnabled && (await reach(checkForUpdateAsync())).isAvailable,
  /** Fetches the newest update and tells whether it was a new one. */
  download: async (): Promise<boolean> => isEnabled && (await reach(fetchUpdateAsync())).isNew,
  reload: (): Promise<void> => reloadAsync(),
}

export type UpdateState = {
  /** A newer update is known of, on the server or here. */
  isAvailable: boolean
  /** It has been downloaded, and runs from the next start on. */
  isPending: boolean
  isChecking: boolean
  isDownloading: boolean
}

export function useUpdateState(): UpdateState {
  const { isUpdateAvailable, isUpdatePending, isChecking, isDownloading } = useUpdates()
  return {
    // Once it is here, the server has nothing newer.
    isAvailable: isUpdateAvailable || isUpdatePending,
    isPending: isUpdatePending,
    isChecking,
    isDownloading,
  }
}
