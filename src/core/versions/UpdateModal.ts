export type UpdateModalOptions = Record<string, unknown>
export type UpdateModalHandle = { show(options: UpdateModalOptions): void; hide(): void }

/** The prompt for updates over the air, for code that holds no screen. Without a prompt nothing happens. */
export const UpdateModal = {
  updateModalRef: undefined as UpdateModalHandle | undefined,
  setRef(registered: UpdateModalHandle) {
    UpdateModal.updateModalRef = registered
  },
  show: (options: UpdateModalOptions) => UpdateModal.updateModalRef?.show(options),
  hide: () => UpdateModal.updateModalRef?.hide(),
}
