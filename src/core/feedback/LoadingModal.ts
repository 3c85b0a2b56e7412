import { createDialogHandle } from './dialogHandle'

/** Blocks every touch while the app waits. It doesn't count: one `hide` ends any number of `show`. */
export const LoadingModal = createDialogHandle<object>()
