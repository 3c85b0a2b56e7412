import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Icon } from '@/ui/Icon/Icon'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { SheetList } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'
import type { Country } from '../api/countries'
import { useCountries } from '../queries/countries'
import { CountryItem, type Mode } from './CountryItem'
import { findCountries } from './findCountries'

type Props = {
  sheet: Sheet
  selectMode: Mode
  /** What is chosen now. */
  current?: Country
  onSelect: (country: Country) => void
}

/** The sheet in which the user picks a country, for its flag or its calling code. */
export const RegionPicker = (props: Props) => (
  <ZelBottomSheetModal
    sheet={props.sheet}
    name="Region picker"
    title={getMessage('components.RegionPicker.title')}
    isBarVisible
    snapPoints={['90%']}
  >
    <Loaded load={useCountries()} placeholder={<Loading isLoading />}>
      {countries => <Countries {...props} countries={countries} />}
    </Loaded>
  </ZelBottomSheetModal>
)

function Countries({
  sheet,
  selectMode,
  current,
  onSelect,
  countries,
}: Props & { countries: readonly Country[] }) {
  const [searchText, setSearchText] = useState('')

  const choose = (code: string) => {
    const country = countries.find(country => country.code === code)
    sheet.close()
    if (!country) return
    onSelect(country)
    sendEvent('region_picker__item', {
      item: country.name,
      code,
      calling_code: country.calling_code,
    })
  }

  return (
    <>
      <View style={styles.top}>
        <ZelTextInput
          icon={<Icon name="magnifying-glass" size={20} />}
          placeholder={getMessage('components.RegionPicker.search.placeholder')}
          value={searchText}
          onChangeText={setSearchText}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
        />
      </View>
      <SheetList
        data={findCountries(countries, searchText)}
        chosenBy={searchText}
        keyExtractor={country => country.code}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          current && (
            <View style={styles.current}>
              <Text font="caption1" color="Gray02" style={styles.title}>
                {getMessage('components.RegionPicker.currentRegion')}
              </Text>
              <CountryItem {...current} selectMode={selectMode} onPress={choose} />
              <Text font="caption1" color="Gray02" style={styles.title}>
                {getMessage('components.RegionPicker.allRegion')}
              </Text>
            </View>
          )
        }
        ListEmptyComponent={
          <EmptyView text={getMessage('SearchUser.SearchUser.search.empty.title')} />
        }
        renderItem={({ item }) => (
          <CountryItem {...item} selectMode={selectMode} onPress={choose} />
        )}
      />
    </>
  )
}

const styles = StyleSheet.create({
  top: { paddingHorizontal: spacing.spacing_20, paddingBottom: spacing.spacing_10 },
  list: {
    gap: spacing.spacing_05,
    paddingHorizontal: spacing.spacing_20,
    paddingBottom: spacing.spacing_50 + spacing.spacing_30,
  },
  current: { gap: spacing.spacing_05 },
  title: { paddingTop: spacing.spacing_10 },
})
