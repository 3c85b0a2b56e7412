import type { ComponentType } from 'react'

type Context = { keys(): string[]; (file: string): { Gallery: ComponentType } }

// The bundler replaces this call by the list of files, so its arguments have to stand here as they are.
const files = (
  require as unknown as { context(folder: string, deep: boolean, pattern: RegExp): Context }
).context('../..', true, /\.gallery\.tsx$/)

const nameOf = (file: string) => /([^/]+)\.gallery\.tsx$/.exec(file)?.[1] ?? file

export const galleryNames = files
  .keys()
  .map(nameOf)
  .sort((a, b) => a.localeCompare(b))

export const galleryPage = (name: string) => {
  const file = files.keys().find(key => nameOf(key) === name)
  return file ? files(file).Gallery : undefined
}
