import { useReducer } from 'react'

export enum DeleteSTEP {
  /** The warning. */
  STEP_1,
  /** The typed confirmation. */
  STEP_2,
  /** The account is gone. */
  STEP_3,
}

type DeleteState = { deleteStep: DeleteSTEP }
type Action = { type: 'step_next' } | { type: 'reset'; payload: DeleteState }

function reducer(state: DeleteState, action: Action): DeleteState {
  if (action.type === 'reset') return action.payload
  return { deleteStep: Math.min(state.deleteStep + 1, DeleteSTEP.STEP_3) }
}

/** How far the user has come with the deletion of their account. */
export function useDeleteAccountControl(initialState: DeleteState) {
  const [state, dispatch] = useReducer(reducer, initialState)
  return {
    state,
    onNextStep: () => dispatch({ type: 'step_next' }),
    reset: () => dispatch({ type: 'reset', payload: initialState }),
  }
}
