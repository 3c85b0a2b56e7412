import { cp, mkdir, mkdtemp, readFile, readdir, rm, symlink } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import path from 'node:path'
import outsideServices from '../../outsideServices.js'
import { runPlaywright } from './browserTests.mjs'
import { root, run, runExpo, toolCommand } from './tools.mjs'

const withFolder = async work => {
  const folder = await mkdtemp(path.join(tmpdir(), 'quillorn-'))
  try {
    return await work(folder)
  } finally {
    await rm(folder, { recursive: true, force: true })
  }
}

const outsideSettings = Object.values(outsideServices.services).flatMap(({ settings }) => settings)

/** Whoever has accounts set up tries the builds without them all the same. */
const withoutServices = Object.fromEntries(outsideSettings.map(name => [name, '']))

const result = (problems, output = '') => ({
  ok: problems.length === 0,
  output: [...problems, output].join('\n'),
})

const readAll = async (folder, isWanted) => {
  const entries = await readdir(folder, { recursive: true, withFileTypes: true })
  const files = entries.filter(entry => entry.isFile() && isWanted(entry.name))
  return Promise.all(files.map(({ parentPath, name }) => readFile(path.join(parentPath, name))))
}

const exportBundle = (folder, settings, ...options) =>
  runExpo(['export', '--platform', 'android', '--output-dir', folder, ...options], {
    env: { ...withoutServices, ...settings },
  })

/** The app's bundle for Android, compiled to bytecode, without anything that only serves tests. */
export const buildAndroidBundle = () =>
  withFolder(async folder => {
    // What was kept of an earlier build may have the settings of that one.
    const { ok, output } = await exportBundle(folder, {}, '--source-maps', '--clear')
    if (!ok) return { ok, output }
    const bundles = await readAll(folder, name => name.endsWith('.hbc'))
    const maps = await readAll(folder, name => name.endsWith('.map'))
    const sources = maps.flatMap(map => JSON.parse(map).sources)
    const strays = sources.filter(
      source =>
        /(^|\/)(sandbox|e2e|gallery)\/|\.(gallery|test)\.tsx?$/.test(source) &&
        !source.includes('node_modules'),
    )
    const packages = Object.values(outsideServices.services).flatMap(service => service.packages)
    const left = packages.filter(name => sources.some(source => source.includes(`/${name}/`)))
    return result([
      ...left.map(name => `The bundle holds ${name}, whose service has no settings.`),
      ...(bundles.length === 0 ? ['No bytecode was made.'] : []),
      ...(sources.length === 0 ? ['The bundle names no sources.'] : []),
      ...strays.map(source => `The bundle holds ${source}, which only serves tests.`),
    ])
  })

// Whatever the developer's own settings say: the tests answer for these.
const serviceOfPhone = {
  EXPO_PUBLIC_API_URL: 'https://service.test/v3',
  EXPO_PUBLIC_WEB_URL: 'https://service.test/web',
}

/** Exports the bundle that the stand-in of a phone runs, and does something with the variables that name it. */
export const withPhoneBundle = work =>
  withFolder(async folder => {
    // Its settings never change: what it was made of is kept, apart from that of other builds.
    const TMPDIR = path.join(root, 'node_modules/.cache/phone')
    await mkdir(TMPDIR, { recursive: true })
    const settings = { ...serviceOfPhone, TMPDIR }
    // Readable, so that an error names its function.
    const built = await exportBundle(folder, settings, '--no-bytecode', '--no-minify')
    if (!built.ok) return built
    const files = await readdir(folder, { recursive: true })
    const bundle = files.find(name => /android.*\.js$/.test(name))
    return work({ ...serviceOfPhone, ANDROID_BUNDLE: path.join(folder, bundle) })
  })

/** Runs the app's bundle for Android on the stand-in of a phone: see phone/README.md. */
export const runPhoneTests = (args = [], options = {}) =>
  withPhoneBundle(env =>
    runPlaywright('Android app', ['--config', 'phone', ...args], { env, ...options }),
  )

/** Draws screens as Android lays them out beside the page as it was last built: phone/README.md lists `args`. */
export const takePictures = (chromium, args) =>
  withPhoneBundle(env =>
    run(toolCommand('playwright', 'test', '--config', 'phone/pictures', 'pictures.ts'), {
      stdio: 'inherit',
      env: {
        ...env,
        CHROME_PATH: chromium,
        // React draws the pictures, much slower when it also looks for mistakes.
        NODE_ENV: 'production',
        PICTURES: JSON.stringify(args),
      },
    }),
  )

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

/** What a build with an account at each service outside has in its native project, for each of them. */
const madeUpSettings = Object.fromEntries(outsideSettings.map(name => [name, `made-up-${name}`]))
const tracesOfServices = [
  ['AndroidManifest.xml', 'kakaomade-up-EXPO_PUBLIC_KAKAO_APP_KEY'],
  ['gradle.properties', 'devrepo.kakao.com'],
  ['AndroidManifest.xml', 'com.facebook.sdk.ApplicationId'],
  ...[
    'com.google.android.gms.permission.AD_ID',
    'android.permission.ACCESS_ADSERVICES_AD_ID',
    'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
    'android.permission.ACCESS_ADSERVICES_CUSTOM_AUDIENCE',
  ].map(name => ['AndroidManifest.xml', `${name}" tools:node="remove"`]),
  ['AndroidManifest.xml', 'IntercomFirebaseMessagingService'],
]

/** The native project that Expo generates from the configuration and its plugins, and what Gradle links. */
const generateProject = (settings, work) =>
  withFolder(async folder => {
    // Made in a copy, since it writes into the project's folder.
    const left = ['node_modules', '.git', 'android', 'dist', 'test-results', '.expo']
    await cp(root, folder, {
      recursive: true,
      filter: source => !left.includes(path.relative(root, source)),
    })
    await symlink(path.join(root, 'node_modules'), path.join(folder, 'node_modules'), 'junction')
    const options = {
      cwd: folder,
      env: { ...withoutServices, ...settings },
    }
    const { ok, output } = await runExpo(
      ['prebuild', '--platform', 'android', '--no-install'],
      options,
    )
    if (!ok) return { ok, output }
    const linked = await run(
      toolCommand('autolinking', 'react-native-config', '--platform', 'android', '--json'),
      options,
    )
    const android = path.join(folder, 'android')
    const files = {
      'build.gradle': await readFile(path.join(android, 'app/build.gradle'), 'utf8'),
      'gradle.properties': await readFile(path.join(android, 'gradle.properties'), 'utf8'),
      'AndroidManifest.xml': await readFile(
        path.join(android, 'app/src/main/AndroidManifest.xml'),
        'utf8',
      ),
      'styles.xml': await readFile(
        path.join(android, 'app/src/main/res/values/styles.xml'),
        'utf8',
      ),
    }
    const problems = await work({
      files,
      packages: Object.keys(JSON.parse(linked.output).dependencies),
    })
    return result(problems, output)
  })

/** Without accounts at services outside: the app's own entries, and no trace of any service. */
export const buildNativeProject = () =>
  generateProject({}, async ({ files, packages }) => {
    const config = await runExpo(['config', '--json', '--type', 'public'])
    const { android, scheme } = JSON.parse(config.output)
    const wanted = [
      ['gradle.properties', '-XX:MaxMetaspaceSize=1536m'],
      ['styles.xml', '<item name="android:textViewStyle">@style/AppText</item>'],
      ['AndroidManifest.xml', '|fontScale'],
      ['build.gradle', `applicationId '${android.package}'`],
      ['AndroidManifest.xml', `android:scheme="${scheme}"`],
      ...android.permissions.map(name => [
        'AndroidManifest.xml',
        `<uses-permission android:name="${name}"`,
      ]),
    ]
    const left = outsideServices.packagesLeftOut({})
    return [
      ...wanted
        .filter(([file, part]) => !files[file].includes(part))
        .map(entry => `Missing: ${entry}`),
      ...tracesOfServices
        .filter(([file, part]) => files[file].includes(part))
        .map(entry => `There without its service: ${entry}`),
      ...packages
        .filter(name => left.includes(name))
        .map(name => `${name} is linked without its service.`),
      ...(await problemsOfModules()),
    ]
  })

/** With an account at each: every service's entries and packages. */
export const buildNativeProjectWithServices = () =>
  generateProject(madeUpSettings, ({ files, packages }) => [
    ...tracesOfServices
      .filter(([file, part]) => !files[file].includes(part))
      .map(entry => `Missing: ${entry}`),
    ...outsideServices
      .packagesLeftOut({})
      .filter(name => !packages.includes(name))
      .map(name => `${name} isn't linked.`),
  ])
