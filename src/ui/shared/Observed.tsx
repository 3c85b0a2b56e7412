import { cloneElement, type ReactElement, type Ref } from 'react'
import type { View, ViewProps } from 'react-native'

/** A plain view, whose handlers may be replaced. */
export type ObservedChild = ReactElement<ViewProps & { ref?: Ref<View> }>

type Props = ViewProps & { ref: Ref<View>; children: ObservedChild }

/** Measures and hears its only child without a further view, so that the child's layout stays as it is. */
export const Observed = ({ children, ...handlers }: Props) =>
  cloneElement(children, { ...handlers, collapsable: false })
