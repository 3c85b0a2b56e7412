import {
  checkForUpdateAsync,
  createdAt,
  fetchUpdateAsync,
  isEnabled,
  reloadAsync,
  updateId,
  useUpdates,
} from 'expo-updates'

export const updates = {
  /** The update that is running; its id is empty where the app runs as it was installed. */
  running: (): { id: string; createdAt?: Date } => ({
    id: updateId ?? '',
    createdAt: createdAt ?? undefined,
  }),
  /** Whether a newer update waits on the server. */
  check: async (): Promise<boolean> => isEnabled && (await checkForUpdateAsync()).isAvailable,
  /** Fetches the newest update and tells whether it was a new one. */
  download: async (): Promise<boolean> => isEnabled && (await fetchUpdateAsync()).isNew,
  reload: (): Promise<void> => reloadAsync(),
}

export type UpdateState = {
  /** A newer update is known of. */
  isAvailable: boolean
  /** One is being looked for or downloaded. */
  isBusy: boolean
}

export function useUpdateState(): UpdateState {
  const { isUpdateAvailable, isChecking, isDownloading } = useUpdates()
  return { isAvailable: isUpdateAvailable, isBusy: isChecking || isDownloading }
}
