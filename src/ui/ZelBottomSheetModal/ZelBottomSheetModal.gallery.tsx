import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { Divider } from '../Divider/Divider'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { ModalListButtonItem } from '../ModalListButtonItem/ModalListButtonItem'
import { useBottomSheetModal, type Sheet } from '../shared/bottomSheets'
import { Text } from '../Text/Text'
import { ZelButton } from '../ZelButton/ZelButton'
import { ZelTextInput } from '../ZelTextInput/ZelTextInput'
import { SheetList } from './SheetParts'
import { ZelBottomSheetModal } from './ZelBottomSheetModal'

const PERIODS = ['1 day', '7 days', '30 days', 'All time']
const COINS = Array.from({ length: 40 }, (_, at) => `Coin ${at + 1}`)

function PeriodSheet({ sheet }: { sheet: Sheet }) {
  const [period, setPeriod] = useState(PERIODS[0])
  const choose = (next: string) => {
    setPeriod(next)
    sheet.close()
  }
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Period"
      title="Period"
      isBarVisible
      contentStyle={{ paddingBottom: spacing.spacing_20 }}
      onOpen={logged('onOpen')}
      onDismiss={logged('onDismiss')}
    >
      {PERIODS.map(name => (
        <ModalListButtonItem
          key={name}
          label={name}
          isSelected={name === period}
          onPress={() => choose(name)}
        />
      ))}
    </ZelBottomSheetModal>
  )
}

function CoinSheet({ sheet }: { sheet: Sheet }) {
  const period = useBottomSheetModal()
  return (
    <>
      <ZelBottomSheetModal
        sheet={sheet}
        name="Coins"
        title="Coins"
        isBarVisible
        snapPoints={['50%', '90%']}
      >
        <SheetList
          data={COINS}
          ListHeaderComponent={
            <>
              <ModalListButtonItem label="Open another sheet" onPress={() => period.open()} />
              <Divider />
            </>
          }
          renderItem={({ item }) => <ModalListButtonItem label={item} onPress={logged(item)} />}
        />
      </ZelBottomSheetModal>
      <PeriodSheet sheet={period} />
    </>
  )
}

/** Its content is there only while the sheet is open: what isn't saved is forgotten with it. */
function KeyForm({ name, onSave }: { name: string; onSave: () => void }) {
  const [typed, setTyped] = useState(name)
  return (
    <>
      <ZelTextInput aria-label="Name" value={typed} onChangeText={setTyped} />
      <ZelButton type="primary" text="Save" onPress={onSave} />
    </>
  )
}

function Faulty(): undefined {
  throw new Error('This part of the sheet is broken')
}

export function Gallery() {
  const period = useBottomSheetModal()
  const coins = useBottomSheetModal()
  const key = useBottomSheetModal<string>()
  const memo = useBottomSheetModal()
  const faulty = useBottomSheetModal()
  return (
    <Look name="each opens a sheet">
      <ZelButton type="border" text="a choice" onPress={period.open} />
      <ZelButton type="border" text="a long list, two heights" onPress={coins.open} />
      <ZelButton type="border" text="a form, no bar" onPress={() => key.open('Main account')} />
      <ZelButton type="border" text="the same for another key" onPress={() => key.open('Spare')} />
      <ZelButton type="border" text="without a title" onPress={memo.open} />
      <ZelButton type="border" text="with a fault in it" onPress={faulty.open} />
      <PeriodSheet sheet={period} />
      <CoinSheet sheet={coins} />
      <ZelBottomSheetModal sheet={key} title="Name of the key" contentStyle={styles.form}>
        {name => <KeyForm name={name} onSave={key.close} />}
      </ZelBottomSheetModal>
      <ZelBottomSheetModal sheet={memo} isBarVisible contentStyle={styles.form}>
        <Text>Trading since 2017. I never risk more than two percent on one idea.</Text>
      </ZelBottomSheetModal>
      <ZelBottomSheetModal sheet={faulty}>
        <Faulty />
      </ZelBottomSheetModal>
    </Look>
  )
}

const styles = StyleSheet.create({
  form: {
    gap: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
    paddingBottom: spacing.spacing_50 + spacing.spacing_30,
  },
})
