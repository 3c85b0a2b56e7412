import { useRef, useState } from 'react'
import { tellOfLimit, type UploadingImage } from '@/ui/ImageUploader/ImageUploader'

const MOST = 5

const arrived = (uri: string): UploadingImage => ({
  fileUri: uri,
  imageUri: uri,
  uploadUri: uri,
  state: 'done',
})

/** The pictures of a post that is being written, in order. Several may be on their way to the storage. */
export function usePictures(addresses: string[], onChange: (arrived: string[]) => void) {
  const [images, setImages] = useState(() => addresses.map(arrived))
  // Uploads end one after the other, and each has to find what the others have left.
  const latest = useRef(images)
  const failures = useRef(0)
  const refused = useRef(new Set<string>())
  const waiting = useRef<(() => void)[]>([])

  const change = (next: UploadingImage[]) => {
    latest.current = next
    setImages(next)
    onChange(next.filter(({ state }) => state === 'done').map(({ imageUri }) => imageUri))
    waiting.current.splice(0).forEach(goOn => goOn())
  }

  /** Takes what an upload tells of its picture. */
  const handleUploadImageState = (image: UploadingImage) => {
    const { fileUri, state } = image
    const all = latest.current
    const isHere = all.some(other => other.fileUri === fileUri)
    if (state === 'error') {
      if (isHere) failures.current += 1
      return change(all.filter(other => other.fileUri !== fileUri))
    }
    if (isHere) return change(all.map(other => (other.fileUri === fileUri ? image : other)))
    if (refused.current.has(fileUri)) return
    if (all.length < MOST) return change([...all, image])
    // There was room when the picture was looked for.
    refused.current.add(fileUri)
    tellOfLimit()
  }

  const removeImage = ({ imageUri }: UploadingImage) =>
    change(latest.current.filter(image => image.imageUri !== imageUri))

  /** Shows the pictures at these addresses, in place of those so far. */
  const showArrived = (uris: string[]) =>
    change(uris.map(uri => latest.current.find(({ imageUri }) => imageUri === uri) ?? arrived(uri)))

  /** Waits for the pictures that are on their way, and tells whether all have arrived. */
  const whenArrived = async () => {
    const failedBefore = failures.current
    while (latest.current.some(({ state }) => state === 'uploading'))
      await new Promise<void>(goOn => waiting.current.push(goOn))
    return failures.current === failedBefore
  }

  return {
    images,
    isDisabledUploadImages: images.length >= MOST,
    handleUploadImageState,
    removeImage,
    showArrived,
    whenArrived,
  }
}
