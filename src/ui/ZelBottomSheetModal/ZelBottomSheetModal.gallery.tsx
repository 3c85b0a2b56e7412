import {
  BottomSheetScrollView,
  BottomSheetTextInput,
  BottomSheetView,
  type BottomSheetModal,
} from '@gorhom/bottom-sheet'
import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { Divider } from '../Divider/Divider'
import { Look } from '../gallery/Look'
import { logged } from '../gallery/log'
import { ModalListButtonItem } from '../ModalListButtonItem/ModalListButtonItem'
import { ModalTitle } from '../ModalTitle/ModalTitle'
import { useZelBottomSheet, type SheetRef } from '../useZelBottomSheet/useZelBottomSheet'
import { ZelButton } from '../ZelButton/ZelButton'
import { ZelBottomSheetModal } from './ZelBottomSheetModal'

const PERIODS = ['1 day', '7 days', '30 days', 'All time']
const COINS = Array.from({ length: 40 }, (_, at) => `Coin ${at + 1}`)

function PeriodSheet({ ref }: { ref: SheetRef }) {
  const controls = useZelBottomSheet(ref, 'Period', true)
  const [period, setPeriod] = useState(PERIODS[0])
  const choose = (next: string) => {
    setPeriod(next)
    controls.handleClose()
  }
  return (
    <ZelBottomSheetModal ref={ref} controls={controls} onChange={logged('onChange')}>
      <BottomSheetView style={{ paddingBottom: spacing.spacing_20 }}>
        <ModalTitle title="Period" />
        {PERIODS.map(name => (
          <ModalListButtonItem
            key={name}
            label={name}
            isSelected={name === period}
            onPress={() => choose(name)}
          />
        ))}
      </BottomSheetView>
    </ZelBottomSheetModal>
  )
}

function CoinSheet({ ref }: { ref: SheetRef }) {
  const controls = useZelBottomSheet(ref, 'Coins', true)
  const period = useRef<BottomSheetModal>(null)
  return (
    <>
      <ZelBottomSheetModal ref={ref} controls={controls} snapPoints={['50%', '90%']}>
        <ModalTitle title="Coins" />
        <BottomSheetScrollView>
          <ModalListButtonItem
            label="Open another sheet"
            onPress={() => period.current?.present()}
          />
          <Divider />
          {COINS.map(coin => (
            <ModalListButtonItem key={coin} label={coin} onPress={logged(coin)} />
          ))}
        </BottomSheetScrollView>
      </ZelBottomSheetModal>
      <PeriodSheet ref={period} />
    </>
  )
}

function NameSheet({ ref }: { ref: SheetRef }) {
  const styles = useThemeStyleSheet(createStyles)
  const controls = useZelBottomSheet(ref)
  return (
    <ZelBottomSheetModal ref={ref} controls={controls}>
      <BottomSheetView style={[styles.form, controls.adjustContainerStyle]}>
        <ModalTitle title="Name of the key" />
        <BottomSheetTextInput aria-label="Name" defaultValue="Main account" style={styles.input} />
        <ZelButton type="primary" text="Save" onPress={controls.handleClose} />
      </BottomSheetView>
    </ZelBottomSheetModal>
  )
}

export function Gallery() {
  const period = useRef<BottomSheetModal>(null)
  const coins = useRef<BottomSheetModal>(null)
  const name = useRef<BottomSheetModal>(null)
  return (
    <Look name="each opens a sheet">
      <ZelButton type="border" text="a choice" onPress={() => period.current?.present()} />
      <ZelButton
        type="border"
        text="a long list, two heights"
        onPress={() => coins.current?.present()}
      />
      <ZelButton
        type="border"
        text="a form, no bar, no name"
        onPress={() => name.current?.present()}
      />
      <PeriodSheet ref={period} />
      <CoinSheet ref={coins} />
      <NameSheet ref={name} />
    </Look>
  )
}

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    form: { padding: spacing.spacing_20, gap: spacing.spacing_10 },
    input: {
      ...typography.bodyMedium1,
      color: colors.Gray01,
      height: 50,
      paddingHorizontal: spacing.spacing_15,
      borderRadius: rounded.radius_05,
      backgroundColor: colors.Gray08,
    },
  })
