type Env = Record<string, string | undefined>
type Plugin = [name: string, settings: Record<string, unknown>]

export const services: Record<string, { settings: string[]; packages: string[] }>

/** The packages whose services have no settings, so that the phone's build leaves them out. */
export function packagesLeftOut(env?: Env): string[]
export function pluginsInBuild(env?: Env): Plugin[]
export function permissionsBlockedInBuild(env?: Env): string[]
