// What each `import()` of the app calls. In the page, code that several later screens share has no address of its
// own: the empty one brings it (`loadSharedLater` in `scripts/lib/page.mjs`).
const load = require('expo/internal/async-require-module')

const loadInPage = (id, addresses, name) => load(id, { [id]: '', ...addresses }, name)

module.exports = process.env.EXPO_OS === 'web' ? loadInPage : load
