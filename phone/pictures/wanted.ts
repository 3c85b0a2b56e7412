import { parseArgs } from 'node:util'
import { allScenes, sceneOf, scenesOf } from './scenes'

/** How each scene is looked at, unless the command line says otherwise. */
const looks = [
  { language: 'en', theme: 'light', width: 412, height: 915 },
  { language: 'ko', theme: 'dark', width: 360, height: 780 },
] as const

function oneOf<Known extends string>(known: Known[], value: string | undefined) {
  const found = known.find(name => name === value)
  if (value && !found) throw new Error(`"${value}" is none of ${known.join(', ')}.`)
  return found
}

/** What the command line asks for: phone/README.md tells how. */
export function readWanted(args: string[]) {
  const text = { type: 'string' } as const
  const { values, positionals } = parseArgs({
    args,
    allowPositionals: true,
    options: {
      press: { type: 'string', multiple: true },
      account: text,
      language: text,
      theme: text,
      width: text,
      height: text,
    },
  })
  const { press, account, width, height } = values
  const language = oneOf(['en', 'ko'], values.language)
  const theme = oneOf(['light', 'dark'], values.theme)
  const wanted = positionals.flatMap(link => (press ? sceneOf(link, press) : scenesOf(link)))

  return (positionals.length > 0 ? wanted : allScenes()).map(scene => ({
    ...scene,
    name: [scene.link.replace(/&.*/, ''), ...scene.press].join(', '),
    account: account ?? scene.account,
    looks: looks.map(look => ({
      language: language ?? look.language,
      theme: theme ?? look.theme,
      width: Number(width ?? look.width),
      height: Number(height ?? scene.height ?? look.height),
    })),
  }))
}
