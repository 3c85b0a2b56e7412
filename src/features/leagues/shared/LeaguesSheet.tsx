import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { getMessage } from '@/i18n/getMessage'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import { Loading } from '@/ui/Loading/Loading'
import { ListEnd } from '@/ui/PageList/ListEnd'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { SheetList } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import type { useCacheGetLeagues } from '../queries/leagues'

type Props<Row> = {
  sheet: Sheet
  load: Omit<ReturnType<typeof useCacheGetLeagues>, 'leagues'>
  /** Runs with each opening, beside the reload. */
  onOpen?: () => void
} & Pick<
  ComponentProps<typeof SheetList<Row>>,
  'data' | 'renderItem' | 'ItemSeparatorComponent' | 'contentContainerStyle'
>

/** The sheet with all leagues there are, page by page. Each screen draws its own rows. */
export function LeaguesSheet<Row extends { id?: string }>({
  sheet,
  load: { isLoading, failure, isLoadingMore, nextPageFailure, fetchLeagues, fetchNextPage },
  onOpen,
  ...rows
}: Props<Row>) {
  const open = () => {
    onOpen?.()
    void fetchLeagues()
  }
  const renderContent = () => {
    if (failure) return <LoadFailed failure={failure} onTryAgain={fetchLeagues} />
    if (isLoading) {
      return (
        <View style={styles.loading}>
          <Loading isLoading size={50} />
        </View>
      )
    }
    return (
      <SheetList
        {...rows}
        keyExtractor={({ id = '' }) => id}
        ListFooterComponent={
          <ListEnd isLoading={isLoadingMore} failure={nextPageFailure} onTryAgain={fetchNextPage} />
        }
        onEndReachedThreshold={1}
        onEndReached={({ distanceFromEnd }) => {
          // Nothing is left to read on in a list that doesn't fill the sheet.
          if (distanceFromEnd !== 0 && !nextPageFailure) void fetchNextPage()
        }}
      />
    )
  }
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="League list"
      title={getMessage('Leaderboard.league.allLeague')}
      isBarVisible
      snapPoints={['88%']}
      onOpen={open}
    >
      {renderContent()}
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({ loading: { marginTop: 80, alignItems: 'center' } })
