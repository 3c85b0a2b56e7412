/** How long a highlight takes over a shape. */
export const PERIOD = 1200
