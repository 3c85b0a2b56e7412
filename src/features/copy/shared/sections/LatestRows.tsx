import { Fragment, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Load } from '@/core/query/useLoad'
import { spacing } from '@/core/theme/theme'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { TextLink } from '@/ui/TextLink/TextLink'
import { SectionEmpty } from './SectionEmpty'

type Props<Row> = {
  load: Load<Row[]>
  /** So many of them. */
  most: number
  draw: (row: Row) => ReactNode
  emptyText: string
  /** The way to all of them. */
  more: string
  onMore: () => void
}

/** The first rows of a list that has a screen of its own. */
export const LatestRows = <Row,>({ load, most, draw, emptyText, more, onMore }: Props<Row>) => (
  <Loaded load={load} placeholder={<Loading isLoading size={30} />} waitingStyle={styles.waiting}>
    {rows =>
      rows.length === 0 ? (
        <SectionEmpty icon="note-blank" text={emptyText} />
      ) : (
        <View style={styles.rows}>
          {rows.slice(0, most).map((row, place) => (
            // The parts in which an order was filled share its id.
            <Fragment key={place}>{draw(row)}</Fragment>
          ))}
          <TextLink text={more} color="Gray02" onPress={onMore} style={styles.more} />
        </View>
      )
    }
  </Loaded>
)

const styles = StyleSheet.create({
  // As high as the rows to come: nothing that can be pressed below moves down under a finger.
  waiting: { minHeight: 290, justifyContent: 'center' },
  rows: { gap: spacing.spacing_10 },
  more: { alignSelf: 'flex-end' },
})
