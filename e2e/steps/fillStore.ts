import type { BrowserContext } from '@playwright/test'

export type StoredValues = Record<string, string | number | boolean>

/** Writes values into the app's store, encrypted as the app itself does it, before the app is opened. */
export async function fillStore(context: BrowserContext, origin: string, values: StoredValues) {
  // An empty page of the app's origin: its storage is open, and nothing of the app runs.
  const address = `${origin}/empty`
  await context.route(address, route => route.fulfill({ contentType: 'text/html', body: '' }))
  const page = await context.newPage()
  await page.goto(address)
  await page.evaluate(async values => {
    const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
      'encrypt',
      'decrypt',
    ])
    await new Promise<void>((resolve, reject) => {
      const opening = indexedDB.open('quillorn', 1)
      opening.onupgradeneeded = () => opening.result.createObjectStore('keys')
      opening.onerror = () => reject(opening.error)
      opening.onsuccess = () => {
        const writing = opening.result.transaction('keys', 'readwrite')
        writing.objectStore('keys').add(key, 'store')
        writing.onerror = () => reject(writing.error)
        writing.oncomplete = () => {
          opening.result.close()
          resolve()
        }
      }
    })
    for (const [name, value] of Object.entries(values)) {
      const iv = crypto.getRandomValues(new Uint8Array(12))
      const text = new TextEncoder().encode(JSON.stringify(value))
      const hidden = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, text)
      const bytes = String.fromCharCode(...iv, ...new Uint8Array(hidden))
      localStorage.setItem(`quillorn:default:${name}`, btoa(bytes))
    }
  }, values)
  await page.close()
}
