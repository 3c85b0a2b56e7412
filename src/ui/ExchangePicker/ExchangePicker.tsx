/*
 * Offers the catalogue's exchanges in a bottom sheet, two to a row, with an optional row above
 * them for all exchanges. The list is filtered first and paired afterwards, so exchanges that are
 * left out leave no holes in the grid. Whichever row or cell is pressed, the choice runs through
 * one function that closes the sheet, tells the caller and records an event. The row for all
 * stands outside the loading part, so it can be pressed before the catalogue is there.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAllExchanges, type ExchangeRecord } from '@/core/exchanges/exchanges'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '../Icon/Icon'
import { Loaded } from '../Loaded/Loaded'
import { Loading } from '../Loading/Loading'
import { Pressable } from '../platform/Pressable'
import type { Sheet } from '../shared/bottomSheets'
import { Text } from '../Text/Text'
import { ZelBottomSheetModal } from '../ZelBottomSheetModal/ZelBottomSheetModal'
import { ExchangeItem } from './ExchangeItem'

type Props = {
  sheet: Sheet
  /** Gets the exchange's name, or an empty text for all exchanges. */
  onSelect: (name: string) => void
  /** Only exchanges for which it holds are listed. */
  filterFunc?: (exchange: ExchangeRecord) => boolean
  /** Adds a row for all exchanges. */
  allowAll?: boolean
}

/**
 * Equals the default itemHeight of ExchangeItem, which is set separately: change both to keep the
 * row for all as high as the others.
 */
const ROW_HEIGHT = 50

/**
 * Starts a pair at each even index and skips the odd ones, which are already the right half of the
 * pair before. Five exchanges give [0, 1], [2, 3] and [4, undefined]; an empty list gives no
 * pairs. The caller fills the missing right half with an empty view, so that the last cell keeps
 * half the width.
 */
const inPairs = (exchanges: readonly ExchangeRecord[]) =>
  exchanges.flatMap<[left: ExchangeRecord, right?: ExchangeRecord]>((exchange, at) =>
    at % 2 ? [] : [[exchange, exchanges[at + 1]]],
  )

/** The sheet in which the user picks an exchange. */
export const ExchangePicker = memo(function ExchangePicker({
  sheet,
  onSelect,
  filterFunc = () => true,
  allowAll = false,
}: Props) {
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const exchanges = useAllExchanges()

  // The empty name stands for all exchanges, in the callback and in the event alike, so a receiver
  // has to handle it apart from a catalogue name.
  const choose = (name: string) => {
    sheet.close()
    onSelect(name)
    sendEvent('exchange_picker__item', { item: name })
  }

  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Exchange picker"
      title={getMessage('components.ExchangePicker.selectExchange.title')}
      contentStyle={styles.content}
    >
      {allowAll && (
        <Pressable
          onPress={() => choose('')}
          underlayColor={theme.colors.Gray07}
          style={styles.all}
        >
          <Icon name="squares-four" size={14} style={styles.allIcon} />
          <Text>{getMessage('components.ExchangePicker.allExchange')}</Text>
        </Pressable>
      )}
      <Loaded load={exchanges} placeholder={<Loading isLoading />}>
        {all =>
          inPairs(all.filter(filterFunc)).map(([left, right]) => (
            <View key={left.name} style={styles.row}>
              <ExchangeItem exchange={left} onPress={choose} />
              {right ? (
                <ExchangeItem exchange={right} onPress={choose} />
              ) : (
                <View style={styles.rest} />
              )}
            </View>
          ))
        }
      </Loaded>
    </ZelBottomSheetModal>
  )
})

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    content: { paddingHorizontal: spacing.spacing_20, paddingBottom: spacing.spacing_20 },
    all: {
      height: ROW_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing_05,
      paddingHorizontal: spacing.spacing_10,
      borderRadius: rounded.radius_05,
      backgroundColor: colors.Container,
    },
    // In line with the exchanges' icons.
    allIcon: { marginHorizontal: spacing.spacing_03 },
    row: { flexDirection: 'row', gap: spacing.spacing_15 },
    rest: { flex: 1 },
  })
