// Draws the app's icons from the icon family's package: `node scripts/icons.mjs` after a name was added to
// src/ui/Icon/names.json. Only what is named there gets into the app.
import { readFileSync, writeFileSync } from 'node:fs'

const folder = new URL('../src/ui/Icon/', import.meta.url)
const assets = new URL('../node_modules/@phosphor-icons/core/assets/', import.meta.url)
const names = JSON.parse(readFileSync(new URL('names.json', folder), 'utf8')).toSorted()

const pathOf = file => /<path d="([^"]+)"/.exec(readFileSync(new URL(file, assets), 'utf8'))[1]
const rows = names.map(
  name =>
    `  '${name}': [\n    '${pathOf(`regular/${name}.svg`)}',\n    '${pathOf(`fill/${name}-fill.svg`)}',\n  ],`,
)

writeFileSync(new URL('names.json', folder), `${JSON.stringify(names, null, 2)}\n`)
writeFileSync(
  new URL('paths.ts', folder),
  `// Written by scripts/icons.mjs: the outlined and the filled drawing of each icon, on a field of 256 x 256.
// prettier-ignore
export const iconPaths = {\n${rows.join('\n')}\n} satisfies Record<string, [outlined: string, filled: string]>\n`,
)
