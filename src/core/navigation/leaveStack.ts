import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native'

/** Takes a screen out of its stack, also from beneath another one. */
export const leaveStack = (navigation: Pick<NavigationProp<ParamListBase>, 'dispatch'>) =>
  navigation.dispatch(({ key }) => ({ ...CommonActions.goBack(), target: key }))
