// Runs before each test file of the app.

// The store library brings its own stand-in for tests, once its native bridge can be loaded.
jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }))
jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'))
