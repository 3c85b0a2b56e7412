// Jest runs scripts, not modules: there `import()` becomes a require that answers later.
const dynamicImportForJest = () => ({
  pre: file => file.set('@babel/plugin-proposal-dynamic-import', true),
})

module.exports = api => {
  api.cache(true)
  return { presets: ['babel-preset-expo'], env: { test: { plugins: [dynamicImportForJest] } } }
}
