import { useReducer } from 'react'

type TopFields = {
  name: string
  status: string
  thumbnail: string
  minBalance: number
  copierCount: number
}

type SettingsFields = {
  isEnableMirror: boolean
  isEnableStopLoss: boolean
  stopLossPercentage: number
  stopLossEstimated: number
  isEnableTakeProfit: boolean
  takeProfitPercentage: number
  takeProfitEstimated: number
}

/** What a form of copying has gathered. Its part `copy`, where there is one, is never changed. */
type CopyState = Partial<TopFields> & { copy?: object; settings?: object }

export enum CopyStateActionType {
  updateField = 'field_update',
  updateSettings = 'field_update_settings',
  reset = 'reset',
}

type Action<State> =
  | { type: CopyStateActionType.updateField; field: keyof TopFields; value: unknown }
  | { type: CopyStateActionType.updateSettings; field: keyof SettingsFields; value: unknown }
  | { type: CopyStateActionType.reset; payload: State }

// A step hands its state on to the next one, so no state is ever changed in place.
function changed<State extends CopyState>(state: State, action: Action<State>): State {
  switch (action.type) {
    case CopyStateActionType.updateField:
      return { ...state, [action.field]: action.value }
    case CopyStateActionType.updateSettings:
      return state.settings
        ? { ...state, settings: { ...state.settings, [action.field]: action.value } }
        : state
    case CopyStateActionType.reset:
      return action.payload
  }
}

/** The state of one step or sheet of copying: it starts from `initial` and ends with the screen. */
export function useCopyStateControl<State extends CopyState>(initial: State) {
  const [state, dispatch] = useReducer(changed<State>, initial)

  const setterOf =
    <Field extends keyof TopFields>(field: Field) =>
    (value: TopFields[Field]) =>
      dispatch({ type: CopyStateActionType.updateField, field, value })
  const settingsSetterOf =
    <Field extends keyof SettingsFields>(field: Field) =>
    (value: SettingsFields[Field]) =>
      dispatch({ type: CopyStateActionType.updateSettings, field, value })

  return {
    state,
    updateName: setterOf('name'),
    updateStatus: setterOf('status'),
    updateThumbnail: setterOf('thumbnail'),
    updateMinBalance: setterOf('minBalance'),
    updateCopierCount: setterOf('copierCount'),
    updateMirror: settingsSetterOf('isEnableMirror'),
    updateStopLoss: settingsSetterOf('isEnableStopLoss'),
    updateStopLossPercentage: settingsSetterOf('stopLossPercentage'),
    updateStopLossEstimated: settingsSetterOf('stopLossEstimated'),
    updateTakeProfit: settingsSetterOf('isEnableTakeProfit'),
    updateTakeProfitPercentage: settingsSetterOf('takeProfitPercentage'),
    updateTakeProfitEstimated: settingsSetterOf('takeProfitEstimated'),
    reset: () => dispatch({ type: CopyStateActionType.reset, payload: initial }),
  }
}
