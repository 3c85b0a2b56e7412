type SwallowNextClick = (isLifted?: boolean) => void

/** Android ends a touch where it began. */
export const swallowNextClick: SwallowNextClick = () => {}
