const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
const { getTransformOptions } = config.transformer

// On a phone each module runs when it is first needed, in place of all of them before the first picture. The
// page comes in pieces, and gains nothing.
config.transformer.getTransformOptions = async (entries, options, dependenciesOf) => {
  const { transform } = await getTransformOptions(entries, options, dependenciesOf)
  return { transform: { ...transform, inlineRequires: options.platform === 'android' } }
}

// What `import()` becomes, in place of Expo's own.
config.transformer.asyncRequireModulePath = './src/app/loadCode.js'

module.exports = config
