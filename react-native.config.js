// Gradle asks this file without Expo's start, which would read the settings.
require('@expo/env').load(__dirname, { silent: true })
const { packagesLeftOut } = require('./outsideServices')

module.exports = {
  dependencies: Object.fromEntries(
    packagesLeftOut().map(name => [name, { platforms: { android: null } }]),
  ),
}
