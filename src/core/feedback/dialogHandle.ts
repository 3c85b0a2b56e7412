type DialogHandle<Options> = {
  show: (options: Options) => void
  hide: () => void
  /** Takes it away with all that waits, and calls nobody back; without it, `hide` does. */
  drop?: () => void
  /** Takes away what waits for a yes or no, and leaves mere news. */
  withdrawQuestion?: () => void
  /** Takes away the one of this name if it isn't true any more. */
  withdrawOutdated?: (pageName: string) => void
}

/** Lets code that holds no screen drive a dialog that is mounted once. Without it nothing happens. */
export function createDialogHandle<Options>() {
  let dialog: DialogHandle<Options> | undefined
  let register = () => {}
  const isMounted = new Promise<void>(resolve => (register = resolve))
  return {
    setRef(registered: DialogHandle<Options>) {
      dialog = registered
      register()
    },
    /** For what would be lost before there is a dialog. */
    isMounted,
    show: (options: Options) => dialog?.show(options),
    hide: () => dialog?.hide(),
    drop: () => (dialog?.drop ?? dialog?.hide)?.(),
    withdrawQuestion: () => dialog?.withdrawQuestion?.(),
    withdrawOutdated: (pageName: string) => dialog?.withdrawOutdated?.(pageName),
  }
}
