/** Starts the drawing, which a phone expects at once. */
export const withFirstRanking = (_prepare: () => void, draw: () => void) => draw()
