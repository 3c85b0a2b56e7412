import { Fragment, type ReactNode } from 'react'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Icon } from '@/ui/Icon/Icon'

const PLACEHOLDERS = 12

type Props = {
  isLoading: boolean
  /** Why the first rows didn't come. */
  failure?: Error
  onTryAgain: () => unknown
  /** Stands for a row until there are some. */
  placeholder: ReactNode
  /** Says that there is none. */
  text: string
}

/** What a list shows in place of its rows. */
export function NoRows({ isLoading, failure, onTryAgain, placeholder, text }: Props) {
  const { colors } = useAppTheme()
  if (failure) return <LoadFailed failure={failure} onTryAgain={onTryAgain} />
  if (isLoading) {
    return Array.from({ length: PLACEHOLDERS }, (_, row) => (
      <Fragment key={row}>{placeholder}</Fragment>
    ))
  }
  return <EmptyView icon={<Icon name="list" size={40} color={colors.Gray03} />} text={text} />
}
