import { Fragment, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import { Loading } from '@/ui/Loading/Loading'
import { TextLink } from '@/ui/TextLink/TextLink'
import { SectionEmpty } from './SectionEmpty'

type Props<Row> = {
  /** Absent until they are loaded. */
  rows?: Row[]
  draw: (row: Row) => ReactNode
  /** Why there are none, and another try; rows that come with a record need neither. */
  failure?: Error
  refetch?: () => unknown
  emptyText: string
  /** The way to all of them. */
  more: string
  onMore: () => void
}

/** The first rows of a list that has a screen of its own. */
export function LatestRows<Row>(props: Props<Row>) {
  const { rows, draw, failure, refetch, emptyText, more, onMore } = props
  if (!rows) {
    return failure && refetch ? (
      <LoadFailed failure={failure} onTryAgain={refetch} />
    ) : (
      <View style={styles.waiting}>
        <Loading isLoading size={30} />
      </View>
    )
  }
  if (rows.length === 0) return <SectionEmpty icon="list" text={emptyText} />
  return (
    <View style={styles.rows}>
      {rows.map((row, place) => (
        // The parts in which an order was filled share its id.
        <Fragment key={place}>{draw(row)}</Fragment>
      ))}
      <TextLink text={more} color="Gray02" onPress={onMore} style={styles.more} />
    </View>
  )
}

const styles = StyleSheet.create({
  // As high as the rows to come: nothing that can be pressed below moves down under a finger.
  waiting: { minHeight: 290, justifyContent: 'center' },
  rows: { gap: spacing.spacing_10 },
  more: { alignSelf: 'flex-end' },
})
