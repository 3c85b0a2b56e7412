import { cellStore, isVisibleGuide } from '@/core/state/cells'
import { Alert } from './Alert'

/** For a link or a notification that leads elsewhere: questions and tours are about the screen that is left. */
export function makeWay() {
  Alert.withdrawQuestion()
  cellStore.set(isVisibleGuide, false)
}
