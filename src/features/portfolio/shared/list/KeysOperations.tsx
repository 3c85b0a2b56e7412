import { StyleSheet, View } from 'react-native'
import { KeysListViewMode, KeySort, AssetSort, usePreferences } from '@/core/storage/usePreferences'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { useArrowKeys } from '@/ui/platform/useArrowKeys'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelSelectBoxSmall } from '@/ui/ZelSelectBoxSmall/ZelSelectBoxSmall'
import { usePortfolioView } from './portfolioView'
import { SortIcon } from './SortIcon'
import { SortModal } from './SortModal'

const ALPHABETICAL: readonly string[] = [KeySort.Name, KeySort.Exchange, AssetSort.Name]

const getViews = () => [
  { id: KeysListViewMode.Keys, title: getMessage('Profile.KeysList.KeysOperations.type.key') },
  { id: KeysListViewMode.Assets, title: getMessage('Profile.KeysList.KeysOperations.type.asset') },
]

/** How the keys and assets beneath are shown, on all portfolios at once. */
export function KeysOperations() {
  const sortSheet = useBottomSheetModal()
  const { setKeysListViewMode } = usePreferences().KeysListViewMode
  const { showsAssets, ...view } = usePortfolioView()
  const sort = showsAssets ? view.assetSort : view.keySort
  const direction = showsAssets ? view.assetSortDirection : view.keySortDirection
  const views = getViews()

  const selectView = ({ id }: { id: KeysListViewMode }) => {
    setKeysListViewMode(id)
    sendEvent('profile_operation__table_view_type', { item: id })
  }
  const openSort = () => {
    sendEvent('profile_operation__table_sort')
    sortSheet.open()
  }
  return (
    <View style={styles.row}>
      <DetailSwitch />
      <View style={styles.boxes}>
        <ZelSelectBoxSmall
          options={views}
          selectedOption={views[showsAssets ? 1 : 0]!.title}
          onSelect={selectView}
        />
        <ZelSelectBoxSmall
          boxCase="bottomSheet"
          selectedOption={getMessage('Profile.KeysList.KeysOperations.type.sort')}
          icon={
            <SortIcon
              kind={ALPHABETICAL.includes(sort) ? 'alphabet' : 'amount'}
              direction={direction === 'asc' ? 'asc' : 'desc'}
            />
          }
          onSelect={openSort}
        />
      </View>
      <SortModal sheet={sortSheet} />
    </View>
  )
}

function DetailSwitch() {
  const { colors } = useAppTheme()
  const { showDetailedAssets, setShowDetailedAssets } = usePreferences().ShowDetailedAssets
  const isDetailed = showDetailedAssets ?? false
  const select = (isNowDetailed: boolean) => {
    sendEvent(`profile_operation__toggle_${isNowDetailed ? 'detailed' : 'simple'}_pressed`)
    setShowDetailedAssets(isNowDetailed)
  }
  return (
    <View
      ref={useArrowKeys('radio')}
      role="radiogroup"
      style={[styles.switch, { backgroundColor: colors.Gray07 }]}
    >
      <Segment
        testID="Profile__toggle_simple"
        text={getMessage('Profile.KeysList.KeysOperation.simpleView')}
        isSelected={!isDetailed}
        onPress={() => select(false)}
      />
      <Segment
        testID="Profile__toggle_detail"
        text={getMessage('Profile.KeysList.KeysOperation.detailView')}
        isSelected={isDetailed}
        onPress={() => select(true)}
      />
    </View>
  )
}

type SegmentProps = { testID: string; text: string; isSelected: boolean; onPress: () => void }

function Segment({ text, isSelected, ...props }: SegmentProps) {
  const { colors } = useAppTheme()
  return (
    <Pressable
      {...props}
      role="radio"
      aria-checked={isSelected}
      hitSlop={{ top: 8, bottom: 8 }}
      style={[styles.segment, isSelected && { backgroundColor: colors.Background }]}
    >
      <Text font="caption1" color={isSelected ? 'Gray01' : 'Gray03'}>
        {text}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  // On the narrowest phones the boxes stand below the switch: cut, they would name nothing.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  switch: { flexDirection: 'row', padding: spacing.spacing_02, borderRadius: rounded.radius_05 },
  segment: {
    paddingVertical: spacing.spacing_05,
    paddingHorizontal: spacing.spacing_10,
    borderRadius: rounded.radius_03,
  },
  boxes: { marginLeft: 'auto', flexDirection: 'row', gap: spacing.spacing_07 },
})
