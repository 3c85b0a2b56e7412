import type { GuideKey } from '@/core/state/appTour'
import { cellStore, currentGuideKey, isVisibleGuide } from '@/core/state/cells'
import { isNoted, note } from '@/core/storage/notes'

const notes: Record<GuideKey, string> = {
  ApiRegister: 'KEY_API_REGISTER_DONE',
  TimelinePromotion: 'TIMELINE_LP_DONE',
}

/** Whether this phone has shown a tour; none comes twice by itself. */
export const wasTourShown = (key: GuideKey) => isNoted(notes[key])

/** Begins a tour on the screen that shows its first element, or is about to. */
export function startTour(key: GuideKey) {
  note(notes[key])
  // In this order: the key of a tour that isn't visible is put away at once.
  cellStore.set(isVisibleGuide, true)
  cellStore.set(currentGuideKey, key)
}
