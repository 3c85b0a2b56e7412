import type { PressableProps, Role } from 'react-native'

type KeyProps = (role: Role, focusInside: boolean, onPress: PressableProps['onPress']) => object

/** Android brings its own keys and its own focus. */
export const keyProps: KeyProps = () => ({})
