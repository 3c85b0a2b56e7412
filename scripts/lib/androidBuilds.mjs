import { cp, mkdtemp, readFile, readdir, rm, symlink } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { quietExpo, root, run, toolCommand } from './tools.mjs'

const withFolder = async work => {
  const folder = await mkdtemp(path.join(tmpdir(), 'quillorn-'))
  try {
    return await work(folder)
  } finally {
    await rm(folder, { recursive: true, force: true })
  }
}

const result = (problems, output = '') => ({
  ok: problems.length === 0,
  output: [...problems, output].join('\n'),
})

const readAll = async (folder, isWanted) => {
  const entries = await readdir(folder, { recursive: true, withFileTypes: true })
  const files = entries.filter(entry => entry.isFile() && isWanted(entry.name))
  return Promise.all(files.map(({ parentPath, name }) => readFile(path.join(parentPath, name))))
}

/** The app's bundle for Android, compiled to bytecode, without anything that only serves tests. */
export const buildAndroidBundle = () =>
  withFolder(async folder => {
    const { ok, output } = await run(
      toolCommand(
        'expo',
        'export',
        '--platform',
        'android',
        '--source-maps',
        '--output-dir',
        folder,
      ),
      { env: quietExpo },
    )
    if (!ok) return { ok, output }
    const bundles = await readAll(folder, name => name.endsWith('.hbc'))
    const maps = await readAll(folder, name => name.endsWith('.map'))
    const sources = maps.flatMap(map => JSON.parse(map).sources)
    const strays = sources.filter(
      source =>
        /(^|\/)(sandbox|e2e|gallery)\/|\.(gallery|test)\.tsx?$/.test(source) &&
        !source.includes('node_modules'),
    )
    return result([
      ...(bundles.length === 0 ? ['No bytecode was made.'] : []),
      ...(sources.length === 0 ? ['The bundle names no sources.'] : []),
      ...strays.map(source => `The bundle holds ${source}, which only serves tests.`),
    ])
  })

/** What Gradle, which can't run here, would stop at in the app's own native modules. */
async function problemsOfModules() {
  const folder = path.join(root, 'modules')
  const names = await readdir(folder)
  const texts = await Promise.all(
    names.map(name => readFile(path.join(folder, name, 'android/build.gradle'), 'utf8')),
  )
  return names
    .filter((_name, at) => !/^\s*versionName\b/m.test(texts[at]))
    .map(name => `modules/${name} lacks a versionName, which Expo's Gradle plugin asks for.`)
}

/** The native project that Expo generates from the configuration and its plugins. */
export const buildNativeProject = () =>
  withFolder(async folder => {
    // Made in a copy, since it writes into the project's folder.
    const left = ['node_modules', '.git', 'android', 'dist', 'test-results', '.expo']
    await cp(root, folder, {
      recursive: true,
      filter: source => !left.includes(path.relative(root, source)),
    })
    await symlink(path.join(root, 'node_modules'), path.join(folder, 'node_modules'), 'junction')
    const { ok, output } = await run(
      toolCommand('expo', 'prebuild', '--platform', 'android', '--no-install'),
      { cwd: folder, env: quietExpo },
    )
    if (!ok) return { ok, output }
    const config = await run(toolCommand('expo', 'config', '--json', '--type', 'public'), {
      env: quietExpo,
    })
    const { android, scheme } = JSON.parse(config.output)
    const app = path.join(folder, 'android/app')
    const gradle = await readFile(path.join(app, 'build.gradle'), 'utf8')
    const manifest = await readFile(path.join(app, 'src/main/AndroidManifest.xml'), 'utf8')
    const wanted = [
      [gradle, `applicationId '${android.package}'`],
      [manifest, `android:scheme="${scheme}"`],
      ...android.permissions.map(name => [manifest, `<uses-permission android:name="${name}"`]),
    ]
    const missing = wanted.filter(([text, part]) => !text.includes(part))
    return result(
      [...missing.map(([, part]) => `Missing: ${part}`), ...(await problemsOfModules())],
      output,
    )
  })
