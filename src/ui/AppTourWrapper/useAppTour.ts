import { Alert } from '@/core/feedback/Alert'
import type { AppTourAction, AppTourNode } from '@/core/state/appTour'
import { cellStore, guideActions, guideNodes, isVisibleGuide } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'

/** A new list with the entry at the place of the one with its id, else at the end. */
function withEntry<T extends { id: string }>(list: readonly T[], entry: T) {
  'worklet'
  const isKnown = list.some(({ id }) => id === entry.id)
  return isKnown ? list.map(known => (known.id === entry.id ? entry : known)) : [...list, entry]
}

/** The player hears of a moved element only by a new list, so a known node is added again as well. */
const addNode = (node: AppTourNode) =>
  cellStore.get(guideNodes).modify(nodes => {
    'worklet'
    return withEntry(nodes, node) as typeof nodes
  })

const addAction = (action: AppTourAction) =>
  cellStore.set(guideActions, actions => withEntry(actions, action))

const showAlert = () =>
  Alert.show({
    pageName: 'AppTour_close',
    type: 'optional',
    title: getMessage('AppTour.hook.ApiRegisterClose.title'),
    message: getMessage('AppTour.hook.ApiRegisterClose.message'),
    optionalButton: {
      confirmText: getMessage('AppTour.hook.ApiRegisterClose.confirm'),
      onPress: () => {
        sendEvent('app_tour__click_close_button_close')
        cellStore.set(isVisibleGuide, false)
      },
    },
  })

/** Registers the elements of the tours, and asks whether to leave one. */
export const useAppTour = () => ({ nodes: useCell(guideNodes), addNode, addAction, showAlert })
