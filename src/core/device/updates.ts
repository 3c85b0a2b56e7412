import {
  checkForUpdateAsync,
  createdAt,
  fetchUpdateAsync,
  isEnabled,
  reloadAsync,
  updateId,
} from 'expo-updates'

export const updates = {
  /** The update that is running; its id is empty where the app runs as it was installed. */
  running: (): { id: string; createdAt?: Date } => ({
    id: updateId ?? '',
    createdAt: createdAt ?? undefined,
  }),
  /** Whether a newer update waits on the server. */
  check: async (): Promise<boolean> => isEnabled && (await checkForUpdateAsync()).isAvailable,
  download: async (): Promise<void> => void (await fetchUpdateAsync()),
  reload: (): Promise<void> => reloadAsync(),
}
