import type { systemBars as native } from './systemBars'

export const systemBars: typeof native = {
  setNavigationBar({ color }) {
    for (const meta of document.querySelectorAll<HTMLMetaElement>('meta[name="theme-color"]'))
      meta.content = color
  },
  setWindowBackground(color) {
    document.body.style.backgroundColor = color
  },
}
