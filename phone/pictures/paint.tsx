/** @jsxImportSource react */
import { readFileSync } from 'node:fs'
import { renderToStaticMarkup } from 'react-dom/server'
import { bars } from '../device/nativeViews'
import type { Phone } from '../openPhone'
import { Drawn, Views } from './Drawn'

/** Android's own letters, by which the texts were laid out, in their exact widths. */
export const letters = [400, 700]
  .map(weight => {
    const file = require.resolve(`@fontsource/roboto/files/roboto-latin-${weight}-normal.woff`)
    const source = `url(data:font/woff;base64,${readFileSync(file, 'base64')})`
    return `@font-face { font-family: Roboto; font-weight: ${weight}; src: ${source} }`
  })
  .concat('* { text-rendering: geometricPrecision }')
  .join('\n')

const styles = `
  * { box-sizing: border-box; margin: 0 }
  body { overflow: hidden; font: 14px Roboto, 'Noto Sans CJK KR', sans-serif }
  div { position: absolute; border: 0 solid }
  .full { position: absolute; inset: 0; width: 100%; height: 100%; border-radius: inherit }
  /* Places are rounded to pixels, which may leave a text a hair too little room. */
  section { margin: 0 -0.5px }
  [data-view=RCTText] { overflow: visible !important }
  .line { white-space: pre }
  .cut { overflow: hidden; text-overflow: ellipsis }
  .lines { white-space: pre-wrap; overflow-wrap: anywhere }
  .lines[style*=clamp] { display: -webkit-box; -webkit-box-orient: vertical; overflow: hidden }
  .inline { display: inline-block; position: relative }
  input, textarea { border: 0; background: none; font: inherit; resize: none }
  ::placeholder { color: var(--placeholder) }
  .arrow { position: absolute; left: 16px; bottom: 16px; width: 24px }
  .bar { width: 100%; background: repeating-linear-gradient(45deg, #f006 0 1px, #0000 1px 8px) }
`

/** What a phone shows, as a page that draws each native view at its place. */
export function paint({ views }: Phone) {
  const all = views.all()
  const inner = new Set(all.flatMap(({ children }) => children))
  // Each dialog is a window above all that was there before.
  const windows = [
    ...all.filter(view => !inner.has(view)),
    ...all.filter(({ name }) => name === 'RCTModalHostView'),
  ]
  return renderToStaticMarkup(
    <html>
      <meta charSet="utf-8" />
      <style dangerouslySetInnerHTML={{ __html: letters + styles }} />
      <body>
        <Views value={views}>
          {windows.map(view => (
            <Drawn key={view.id} view={view} origin={views.frameOf(view)} />
          ))}
        </Views>
        <div className="bar" style={{ top: 0, height: bars.top }} />
        <div className="bar" style={{ bottom: 0, height: bars.bottom }} />
      </body>
    </html>,
  )
}
