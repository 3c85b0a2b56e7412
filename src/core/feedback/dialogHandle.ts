export type DialogHandle<Options> = { show: (options: Options) => void; hide: () => void }

/** Lets code that holds no screen drive a dialog that is mounted once. Without it nothing happens. */
export function createDialogHandle<Options>() {
  let dialog: DialogHandle<Options> | undefined
  return {
    setRef(registered: DialogHandle<Options>) {
      dialog = registered
    },
    show: (options: Options) => dialog?.show(options),
    hide: () => dialog?.hide(),
  }
}
