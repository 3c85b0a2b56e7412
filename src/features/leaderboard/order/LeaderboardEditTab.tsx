/*
 * Lets the user drag the leaderboard tabs into an order and save it. The body of the sheet keeps a
 * draft without the home tab, and each move sorts that draft. Only saving hands it to the caller,
 * with home put back in front, and then scrolls to home, shows a toast and closes the sheet.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { showToast } from '@/core/feedback/showToast'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage, getMessageOr } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { SortableList } from '@/ui/SortableList/SortableList'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { homeTab, type LeaderboardTab, type LeaderboardTabType } from '../shared/tabs'

type OrderProps = {
  tabList: readonly LeaderboardTab[]
  setTabList: (tabs: LeaderboardTab[]) => void
  scrollList: (type: LeaderboardTabType) => void
}

/** A sheet in which the user puts the pages into an order. The home page always comes first. */
export function LeaderboardEditTab({ sheet, ...props }: OrderProps & { sheet: Sheet }) {
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Leaderboard Edit"
      title={getMessage('Leaderboard.edit.modal.title')}
      isBarVisible
      contentStyle={styles.content}
    >
      <TabOrder {...props} close={sheet.close} />
    </ZelBottomSheetModal>
  )
}

/** Lives as long as the sheet is open, so what isn't saved is forgotten with it. */
function TabOrder({ tabList, setTabList, scrollList, close }: OrderProps & { close: () => void }) {
  // Home is left out, so it can't be dragged, and saving adds it exactly once. The initialiser
  // runs on the first render only, so a later change of tabList doesn't overwrite the draft.
  const [tabs, setTabs] = useState(() => tabList.filter(({ id }) => id !== homeTab.id))
  const [isChanged, setIsChanged] = useState(false)

  const move = (order: string[]) => {
    sendEvent('leaderboard_edit__drag_change')
    // The list reports ids, so the tabs are sorted by the place of their id in `order`. With tabs
    // a, b, c and the order c, a, b the places are 1, 2, 0, which gives c, a, b. An id absent from
    // `order` would get -1 and come first. The copy is needed because sort works in place and
    // would change the state array.
    setTabs([...tabs].sort((a, b) => order.indexOf(a.id) - order.indexOf(b.id)))
    // Nothing is compared with the saved order, so dragging a tab back to its old place leaves the
    // button enabled.
    setIsChanged(true)
  }
  const handleSave = () => {
    sendEvent('leaderboard_edit__save', { list: tabs.map(({ type }) => type).join() })
    setTabList([homeTab, ...tabs])
    scrollList('home')
    showToast({
      type: 'default',
      iconType: 'success',
      text: getMessage('Leaderboard.edit.modal.toast'),
    })
    setIsChanged(false)
    close()
  }

  return (
    <>
      <SortableList
        items={tabs.map(({ id, type }) => ({ id, label: getMessageOr(`Leaderboard.tab.${type}`) }))}
        onMove={move}
      />
      <ZelButton
        type="primary"
        text={getMessage('Leaderboard.edit.modal.save')}
        disabled={!isChanged}
        onPress={isChanged ? handleSave : undefined}
        containerStyle={styles.save}
      />
    </>
  )
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: spacing.spacing_20 },
  save: { marginTop: spacing.spacing_20 },
})
