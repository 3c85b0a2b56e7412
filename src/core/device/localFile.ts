export const localFile = {
  /** The content of a file of this device, such as a photo that was picked. */
  async read(uri: string): Promise<Blob> {
    const { File } = await import('expo-file-system')
    return new File(uri)
  },
}
