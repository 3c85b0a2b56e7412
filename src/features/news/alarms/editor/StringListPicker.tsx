import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { SheetList } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'

type Props = {
  /** Opened with the texts to choose from. */
  sheet: Sheet<string[]>
  onSelect: (text: string) => void
}

/** Texts to choose one from, however many, with a search among them. */
export function StringListPicker({ sheet, onSelect }: Props) {
  const select = (text: string) => {
    sheet.close()
    onSelect(text)
    sendEvent('string_list_picker__item', { item: text })
  }
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="String list picker"
      title={getMessage('PriceAlarm.stringListPicker.pairPicker.title')}
      isBarVisible
      snapPoints={['90%']}
      enablePanDownToClose
    >
      {list => <SearchableList list={list} onSelect={select} />}
    </ZelBottomSheetModal>
  )
}

function SearchableList({ list, onSelect }: { list: string[]; onSelect: Props['onSelect'] }) {
  const { colors } = useAppTheme()
  const [search, setSearch] = useState('')
  const wanted = search.trim().toUpperCase()
  return (
    <>
      <View style={styles.search}>
        <ZelTextInput
          autoFocus
          autoCapitalize="characters"
          autoCorrect={false}
          returnKeyType="done"
          placeholder="Search"
          icon={<Icon name="magnifying-glass" size={20} color={colors.Gray01} />}
          value={search}
          onChangeText={setSearch}
        />
      </View>
      <SheetList
        data={list.filter(text => text.toUpperCase().includes(wanted))}
        chosenBy={wanted}
        keyExtractor={text => text}
        renderItem={({ item }) => <StringListItem text={item} onSelect={onSelect} />}
        getItemLayout={(_list, index) => ({
          length: STEP,
          offset: spacing.spacing_10 + STEP * index,
          index,
        })}
        ListEmptyComponent={
          <EmptyView text={getMessage('SearchUser.SearchUser.search.empty.title')} />
        }
        contentContainerStyle={styles.list}
      />
    </>
  )
}

function StringListItem({ text, onSelect }: { text: string; onSelect: Props['onSelect'] }) {
  const { colors } = useAppTheme()
  return (
    <Pressable
      underlayColor={colors.Gray07}
      onPress={() => onSelect(text)}
      style={[styles.item, { backgroundColor: colors.Container }]}
    >
      <Text>{text}</Text>
    </Pressable>
  )
}

const HEIGHT = 40
const GAP = 8
const STEP = HEIGHT + GAP

const styles = StyleSheet.create({
  search: { paddingHorizontal: spacing.spacing_20 },
  list: { paddingTop: spacing.spacing_10, paddingHorizontal: spacing.spacing_20 },
  item: {
    height: HEIGHT,
    marginBottom: GAP,
    justifyContent: 'center',
    paddingHorizontal: spacing.spacing_15,
    borderRadius: rounded.radius_05,
  },
})
