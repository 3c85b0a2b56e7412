import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import type { PagedLoad } from '@/core/query/useLoad'
import { getMessage } from '@/i18n/getMessage'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { ListEnd } from '@/ui/PageList/ListEnd'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { SheetList } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import type { LeagueRecord } from '../api/leagues'

type Props<Row> = {
  sheet: Sheet
  load: PagedLoad<LeagueRecord>
  /** Runs with each opening, beside the reload. */
  onOpen?: () => void
} & Pick<
  ComponentProps<typeof SheetList<Row>>,
  'data' | 'renderItem' | 'ItemSeparatorComponent' | 'contentContainerStyle'
>

/** The sheet with all leagues there are, page by page. Each screen draws its own rows. */
export function LeaguesSheet<Row extends { id?: string }>({
  sheet,
  load,
  onOpen,
  ...rows
}: Props<Row>) {
  const open = () => {
    onOpen?.()
    void load.refetch()
  }
  const { loadNextPage, isLoadingMore, nextPageFailure } = load
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="League list"
      title={getMessage('Leaderboard.league.allLeague')}
      isBarVisible
      snapPoints={['88%']}
      onOpen={open}
    >
      <Loaded
        load={load}
        placeholder={<Loading isLoading size={50} />}
        waitingStyle={styles.loading}
      >
        {() => (
          <SheetList
            {...rows}
            keyExtractor={({ id = '' }) => id}
            ListFooterComponent={
              <ListEnd
                isLoading={isLoadingMore}
                failure={nextPageFailure}
                onTryAgain={loadNextPage}
              />
            }
            onEndReachedThreshold={1}
            onEndReached={({ distanceFromEnd }) => {
              // Nothing is left to read on in a list that doesn't fill the sheet.
              if (distanceFromEnd !== 0 && !nextPageFailure) loadNextPage()
            }}
          />
        )}
      </Loaded>
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({ loading: { marginTop: 80, alignItems: 'center' } })
