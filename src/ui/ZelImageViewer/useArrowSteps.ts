type UseArrowSteps = (onStep: (step: -1 | 1) => void) => void

/** Calls back with -1 and 1 for the arrow keys to the left and right, which phones don't have. */
export const useArrowSteps: UseArrowSteps = () => {}
