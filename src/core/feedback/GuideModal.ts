import { createDialogHandle } from './dialogHandle'

export type GuideOptions = { title?: string; message?: string }

export const GuideModal = createDialogHandle<GuideOptions>()
