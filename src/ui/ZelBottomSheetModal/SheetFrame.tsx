import { Fragment, type ComponentType, type PropsWithChildren } from 'react'

/** On a phone, the app's frame keeps the screen reader to an open sheet. */
export const SheetFrame: ComponentType<PropsWithChildren> = Fragment
