const photo = {
  uri: 'file:///cache/ImagePicker/photo.jpeg',
  mimeType: 'image/jpeg',
  width: 4000,
  height: 3000,
}

/** The user picks the phone's only photo. */
export const photoPicker = {
  launchImageLibraryAsync: () => ({ canceled: false, assets: [photo] }),
}

/** What draws a photo anew, and reads its file. */
export function photoClasses(SharedObject: new () => object) {
  class FileSystemFile extends SharedObject {
    type = photo.mimeType
    constructor(readonly uri: string) {
      super()
    }
    validatePath() {}
    bytes = async () => new Uint8Array([0xff, 0xd8, 0xff])
  }
  const drawn = { uri: 'file:///cache/ImageManipulator/drawn.jpg', width: 1920, height: 1440 }
  const drawing = {
    resize: () => drawing,
    renderAsync: async () => ({ saveAsync: async () => drawn }),
  }
  return { FileSystemFile, manipulate: () => drawing }
}
