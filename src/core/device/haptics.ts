/*
 * Gives touch feedback that callers can't wait for: each promise is dropped and its failure
 * swallowed, so none surfaces as unhandled.
 */
import {
  impactAsync,
  ImpactFeedbackStyle,
  notificationAsync,
  NotificationFeedbackType,
} from 'expo-haptics'

const ignoreFailure = () => {}

export const haptics = {
  tick: (): void => void impactAsync(ImpactFeedbackStyle.Light).catch(ignoreFailure),
  success: (): void => void notificationAsync().catch(ignoreFailure),
  error: (): void => void notificationAsync(NotificationFeedbackType.Error).catch(ignoreFailure),
}
