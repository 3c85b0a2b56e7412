/** Expo's `fetch`, whose every address leads to the stand-in of the service. */
export function createService(origin: string) {
  let waiting = 0
  let lastAnswer = 0
  const answerOf = async (url: string, options: RequestInit) => {
    const { pathname, search } = new URL(url)
    waiting += 1
    try {
      const response = await fetch(origin + pathname + search, options)
      return { response, body: await response.arrayBuffer() }
    } finally {
      waiting -= 1
      lastAnswer = performance.now()
    }
  }
  type Answer = Awaited<ReturnType<typeof answerOf>>
  type Init = { method?: string; headers?: [string, string][] }

  return {
    /** Since when no answer is awaited, in milliseconds. */
    quietFor: () => (waiting > 0 ? 0 : performance.now() - lastAnswer),
    classesFor(SharedObject: new () => object) {
      class NativeResponse extends SharedObject {
        answer?: Answer
        bodyUsed = false
        redirected = false
        statusText = ''
        get _rawHeaders() {
          return [...(this.answer?.response.headers ?? [])]
        }
        get status() {
          return this.answer?.response.status ?? -1
        }
        get url() {
          return this.answer?.response.url ?? ''
        }
        startStreaming = async () => new Uint8Array(this.answer?.body ?? [])
        cancelStreaming = () => {}
        arrayBuffer = async () => this.answer?.body
        text = async () => new TextDecoder().decode(this.answer?.body)
      }
      class NativeRequest extends SharedObject {
        #ending = new AbortController()
        constructor(private response: NativeResponse) {
          super()
        }
        async start(url: string, { method, headers }: Init, body: Uint8Array<ArrayBuffer> | null) {
          const { signal } = this.#ending
          this.response.answer = await answerOf(url, { method, headers, body, signal })
        }
        cancel = () => this.#ending.abort()
      }
      return { NativeRequest, NativeResponse }
    },
  }
}

export type Service = ReturnType<typeof createService>
