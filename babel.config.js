// Jest runs scripts, not modules: there `import()` becomes a require that answers later.
const dynamicImportForJest = () => ({
  pre: file => file.set('@babel/plugin-proposal-dynamic-import', true),
})

// Each worklet carries its own source for the phone's second runtime, which a browser doesn't have.
const workletsForWeb = [
  'react-native-worklets/plugin',
  { omitNativeOnlyData: true, substituteWebPlatformChecks: true },
]

// Components drop what the React Compiler keeps for them when the language or the time zone changes.
const memoCacheOfOurs = () => ({
  visitor: {
    Program: {
      exit(program) {
        for (const { source } of program.node.body) {
          if (source?.value === 'react/compiler-runtime') source.value = '@/i18n/memoCache'
        }
      },
    },
  },
})

module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web')
  return {
    presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]],
    plugins: isWeb ? [memoCacheOfOurs, workletsForWeb] : [memoCacheOfOurs],
    env: { test: { plugins: [dynamicImportForJest] } },
  }
}
