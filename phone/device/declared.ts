import { existsSync, readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'

const root = path.join(__dirname, '../..')

export type Kind = 'Function' | 'AsyncFunction' | 'Property' | 'Constant' | 'Class' | 'Prop'

const foldersIn = (folder: string) =>
  readdirSync(path.join(root, folder))
    .filter(name => folder === 'modules' || name.startsWith('expo'))
    .map(name => path.join(root, folder, name, 'android/src/main'))

const kotlinIn = (folder: string) =>
  existsSync(folder)
    ? readdirSync(folder, { recursive: true, encoding: 'utf8' })
        .filter(name => name.endsWith('.kt'))
        .map(name => readFileSync(path.join(folder, name), 'utf8'))
    : []

/** `Name("QorWidget")`, or a constant that holds it; without either, Expo takes the name of the class. */
function nameOf(text: string) {
  const [, literal, constant] = /^\s*Name\((?:"(\w+)"|(\w+))\)/m.exec(text) ?? []
  return (
    literal ??
    (constant && new RegExp(`${constant}\\s*=\\s*"(\\w+)"`).exec(text)?.[1]) ??
    /class (\w+)/.exec(text)?.[1]
  )
}

const member =
  /\b(?:Static)?(AsyncFunction|Function|Property|Prop|Constant|Class)(?:<[^(]*>)?\(\s*(?:"(\w+)"|(\w+)::class\))/g

/** What the Kotlin of the Expo modules in a folder declares for the app: each module's members by their names. */
export function readDeclared(folder: 'node_modules' | 'modules') {
  const declared = new Map<string, Map<string, Kind>>()
  for (const text of foldersIn(folder).flatMap(kotlinIn)) {
    const name = text.includes('override fun definition()') && nameOf(text)
    if (!name) continue
    const members = declared.get(name) ?? new Map<string, Kind>()
    for (const [, kind, literal, type] of text.matchAll(member))
      members.set(literal ?? type ?? '', kind as Kind)
    declared.set(name, members)
  }
  return declared
}
