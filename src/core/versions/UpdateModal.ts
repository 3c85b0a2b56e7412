import { createDialogHandle } from '@/core/feedback/dialogHandle'

/** The prompt for updates over the air. */
export const UpdateModal = createDialogHandle<Record<string, unknown>>()
