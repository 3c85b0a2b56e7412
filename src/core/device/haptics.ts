import { impactAsync, ImpactFeedbackStyle, notificationAsync } from 'expo-haptics'

const ignoreFailure = () => {}

export const haptics = {
  tick: (): void => void impactAsync(ImpactFeedbackStyle.Light).catch(ignoreFailure),
  success: (): void => void notificationAsync().catch(ignoreFailure),
}
