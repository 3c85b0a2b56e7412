import { Fragment, type ComponentType, type PropsWithChildren } from 'react'

/** Android keeps the screen reader inside an open sheet by itself. */
export const SheetFrame: ComponentType<PropsWithChildren> = Fragment
