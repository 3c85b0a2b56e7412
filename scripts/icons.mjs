// Draws the app's icons from the icon family's package: `node scripts/icons.mjs` after a name was added to
// src/ui/Icon/names.json. Only what is named there gets into the app, and the filled drawing only of those that
// are drawn filled somewhere.
import { readFileSync, writeFileSync } from 'node:fs'

const folder = new URL('../src/ui/Icon/', import.meta.url)
const assets = new URL('../node_modules/@phosphor-icons/core/assets/', import.meta.url)
const { outlined, filled } = JSON.parse(readFileSync(new URL('names.json', folder), 'utf8'))

const pathOf = file => /<path d="([^"]+)"/.exec(readFileSync(new URL(file, assets), 'utf8'))[1]
const table = (names, drawingOf) =>
  names
    .toSorted()
    .map(name => `  '${name}': '${pathOf(drawingOf(name))}',\n`)
    .join('')

writeFileSync(
  new URL('paths.ts', folder),
  `// Written by scripts/icons.mjs: the drawings of the icons, on a field of 256 x 256.
// prettier-ignore
export const outlinedPaths = {\n${table(outlined, name => `regular/${name}.svg`)}}

// prettier-ignore
export const filledPaths = {\n${table(filled, name => `fill/${name}-fill.svg`)}}\n`,
)
