import { Fragment } from 'react'
import { StyleSheet } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { Divider } from '@/ui/Divider/Divider'
import { ModalListButtonItem } from '@/ui/ModalListButtonItem/ModalListButtonItem'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'

export type GraphOption<Id extends string> = { id: Id; title: string; state: 'on' | 'off' }

type Props<Id extends string> = {
  sheet: Sheet
  options: readonly GraphOption<Id>[]
  /** The title of the current choice; one that isn't offered marks no row. */
  selectedOption: string
  onSelect: (option: GraphOption<Id>) => void
}

const sheetOf = (name: string, event: string) =>
  function GraphSheet<Id extends string>({ sheet, options, selectedOption, onSelect }: Props<Id>) {
    const choose = (option: GraphOption<Id>) => {
      sendEvent(event)
      onSelect(option)
      sheet.close()
    }
    return (
      <ZelBottomSheetModal sheet={sheet} name={name}>
        {options.map(option => {
          const isSelected = option.title === selectedOption
          return (
            <Fragment key={option.id}>
              <ModalListButtonItem
                label={option.title}
                isSelected={isSelected}
                containerStyle={styles.row}
                textStyle={[styles.title, isSelected && styles.besideCheck]}
                onPress={() => choose(option)}
              />
              <Divider />
            </Fragment>
          )
        })}
      </ZelBottomSheetModal>
    )
  }

// The names of the events are as analytics has always known them.
export const TypeModal = sheetOf('Profile_Chart_Type_Select', 'Profile_type__')
export const PeriodModal = sheetOf('Profile_Chart_Period_Select', 'Profile_graph__Period')

const styles = StyleSheet.create({
  row: { minHeight: 60 },
  title: { textAlign: 'center' },
  // As wide as the check mark, so that the title stays in the middle of the row.
  besideCheck: { paddingLeft: 24 },
})
