import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import { memo } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useAllExchanges, type ExchangeRecord } from '@/core/exchanges/exchanges'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '../Icon/Icon'
import { ModalTitle } from '../ModalTitle/ModalTitle'
import { Pressable } from '../platform/Pressable'
import { Text } from '../Text/Text'
import { useZelBottomSheet, type SheetRef } from '../useZelBottomSheet/useZelBottomSheet'
import { ZelBottomSheetModal } from '../ZelBottomSheetModal/ZelBottomSheetModal'
import { ExchangeItem } from './ExchangeItem'

type Props = {
  ref: SheetRef
  /** Gets the exchange's name, or an empty text for all exchanges. */
  onSelect: (name: string) => void
  /** Only exchanges for which it holds are listed. */
  filterFunc?: (exchange: ExchangeRecord) => boolean
  /** Adds a row for all exchanges. */
  allowAll?: boolean
}

const ROW_HEIGHT = 50
const TITLE_HEIGHT = 52

const inPairs = (exchanges: readonly ExchangeRecord[]) =>
  exchanges.flatMap((exchange, at) => (at % 2 ? [] : [[exchange, exchanges[at + 1]] as const]))

/** The sheet in which the user picks an exchange. */
export const ExchangePicker = memo(function ExchangePicker({
  ref,
  onSelect,
  filterFunc = () => true,
  allowAll = false,
}: Props) {
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const controls = useZelBottomSheet(ref, 'Exchange picker')
  const { exchanges } = useAllExchanges()
  const { height } = useWindowDimensions()

  const { top, bottom } = controls.insets
  const rowsHeight = Math.ceil(exchanges.length / 2) * ROW_HEIGHT
  const contentHeight = TITLE_HEIGHT + (allowAll ? ROW_HEIGHT : 0) + rowsHeight + BELOW
  const canScroll =
    rowsHeight > height * 0.8 || contentHeight > height - top - bottom - spacing.spacing_30

  const choose = (name: string) => {
    controls.handleClose()
    onSelect(name)
    sendEvent('exchange_picker__item', { item: name })
  }

  return (
    <ZelBottomSheetModal ref={ref} controls={controls} handleComponent={null}>
      <BottomSheetScrollView
        stickyHeaderIndices={[0]}
        scrollEnabled={canScroll}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <View style={styles.title}>
          <ModalTitle title={getMessage('components.ExchangePicker.selectExchange.title')} />
        </View>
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
        {inPairs(exchanges.filter(filterFunc)).map(([left, right]) => (
          <View key={left!.name} style={styles.row}>
            <ExchangeItem exchange={left!} onPress={choose} />
            {right ? (
              <ExchangeItem exchange={right} onPress={choose} />
            ) : (
              <View style={styles.rest} />
            )}
          </View>
        ))}
      </BottomSheetScrollView>
    </ZelBottomSheetModal>
  )
})

const BELOW = spacing.spacing_20

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    content: { paddingHorizontal: spacing.spacing_20, paddingBottom: BELOW },
    title: { paddingTop: spacing.spacing_20, backgroundColor: colors.BottomSheet },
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
