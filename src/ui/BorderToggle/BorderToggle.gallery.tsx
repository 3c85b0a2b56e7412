/*
 * Shows the toggle with a working choice, disabled, with a single option at its natural width, and
 * with a label too long for its share. The toggle keeps no choice of its own: in `Sorts` a
 * selection is logged, stored in `chosen` and passed back as `selectId`, whereas the last two only
 * log, so their mark stays where it is.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { addToLog, logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { ZelButton } from '../ZelButton/ZelButton'
import { BorderToggle, type ToggleOption } from './BorderToggle'

/**
 * The place in this list becomes the option's id, so a new order changes what 0 stands for.
 */
const SORTS = ['Profit', 'Balance', 'aProfit']
/**
 * The ids are texts, yet `selectId={7}` marks the first one, because both sides are compared as
 * text.
 */
const LONG = [
  { id: '7', text: '최근 7일' },
  { id: '30', text: '최근 한 달 동안의 수익률' },
  { id: '1000', text: '전체' },
]

function Sorts({ disable }: { disable?: boolean }) {
  const { typography } = useAppTheme()
  // 0 is a real choice, the first of the sorts, and also what Reset goes back to.
  const [chosen, setChosen] = useState<ToggleOption['id']>(0)
  const select = (option: ToggleOption) => {
    addToLog('onSelect', option)
    setChosen(option.id)
  }
  return (
    <>
      <BorderToggle
        options={SORTS.map((text, id) => ({ id, text }))}
        selectId={chosen}
        onSelect={select}
        disable={disable}
        itemStyle={styles.share}
        textStyle={typography.bodyMedium2_Bold}
      />
      {!disable && (
        <ZelButton type="fill" heightSize="small" text="Reset" onPress={() => setChosen(0)} />
      )}
    </>
  )
}

export const Gallery = () => (
  <>
    <Look name="sharing the width">
      <Sorts />
    </Look>
    <Look name="disable">
      <Sorts disable />
    </Look>
    <Look name="natural width; the number 7 chooses the text “7”">
      <BorderToggle options={LONG.slice(0, 1)} selectId={7} onSelect={logged('onSelect')} />
    </Look>
    <Look name="a long label shrinks">
      <BorderToggle
        options={LONG}
        selectId="30"
        onSelect={logged('onSelect')}
        itemStyle={styles.share}
      />
    </Look>
  </>
)

const styles = StyleSheet.create({ share: { flex: 1, height: 50 } })
