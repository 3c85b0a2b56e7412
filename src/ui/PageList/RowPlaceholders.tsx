import { Fragment, type ReactNode } from 'react'
import { useWindowDimensions } from 'react-native'

type Props = {
  /** So high is one row. */
  height?: number
  children: ReactNode
}

/** Fills the screen with what stands for one row. */
export function RowPlaceholders({ height = 60, children }: Props) {
  const rows = Math.floor(useWindowDimensions().height / height)
  return Array.from({ length: rows }, (_, row) => <Fragment key={row}>{children}</Fragment>)
}
