import { environment } from '@/core/config/environment'
import { fetchWithoutCookies } from '@/core/http/fetchWithoutCookies'

export type Translation = {
  text: string
  /** The language that the service found: "es", "zh-CN". */
  source: string
}

export const translator = {
  isAvailable: environment.translationUrl !== '',
  /** Only the text goes out, with nothing that tells whose it is. */
  async translate(text: string, target: string, signal?: AbortSignal): Promise<Translation> {
    const response = await fetchWithoutCookies(environment.translationUrl, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ text, target }),
      signal,
    })
    if (!response.ok) throw new Error(`translation failed with HTTP status ${response.status}`)
    const { text: translated = '', source = '' }: Partial<Translation> = await response.json()
    return { text: translated, source }
  },
}
