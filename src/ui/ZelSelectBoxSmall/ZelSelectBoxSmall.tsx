import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs'
import { memo, use, useId, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { IS_NARROW } from '@/core/config/constants'
import type { ThemeColors } from '@/core/theme/colors'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon } from '../Icon/Icon'
import { Pressable } from '../platform/Pressable'
import { Text } from '../Text/Text'
import { MenuItem } from '../ZelMenu/MenuItem'
import { ZelMenu } from '../ZelMenu/ZelMenu'

export type SelectBoxOption = { id: string | number; title: string }

type Props<Option extends SelectBoxOption> = {
  /** The text of the box. In a menu it also marks the row with this title. */
  selectedOption?: string
  /** "clear" draws no outline. */
  mode?: 'border' | 'clear'
  /** Stands in place of the arrow. */
  icon?: ReactNode
  disable?: boolean
  options?: readonly Option[]
} & (
  | { boxCase?: 'menu'; onSelect?: (option: Option) => void }
  /** Only reports the press: the screen opens a sheet of its own. */
  | { boxCase: 'bottomSheet'; onSelect?: () => void }
)

const ARROW = 10

function colorsOf(colors: ThemeColors, isDisabled: boolean, isOpen: boolean) {
  if (isDisabled) {
    const { Gray02, Gray04, Gray05, Gray08 } = colors
    return { text: Gray02, arrow: Gray04, fill: Gray08, border: Gray05 }
  }
  const text = isOpen ? colors.Gray03 : colors.Gray01
  return {
    text,
    arrow: text,
    fill: colors.Background,
    border: colors.Gray07,
  }
}

const longestTitle = (options: readonly SelectBoxOption[]) =>
  options.reduce((longest, { title }) => (title.length > longest.length ? title : longest), '')

function Box<Option extends SelectBoxOption>(props: Props<Option>) {
  const { selectedOption, mode = 'border', icon, disable = false, options = [] } = props
  const { colors } = useAppTheme()
  const [isOpen, setIsOpen] = useState(false)
  const menuId = useId()
  const { text, arrow, fill, border } = colorsOf(colors, disable, isOpen)

  const press = () => {
    if (disable) return
    if (props.boxCase === 'bottomSheet') props.onSelect?.()
    else setIsOpen(!isOpen)
  }
  const choose = (option: Option) => {
    setIsOpen(false)
    if (props.boxCase !== 'bottomSheet') props.onSelect?.(option)
  }
  const close = () => setIsOpen(false)

  // A disabled box still answers the finger, so the state has to be told apart from that. The browser
  // takes the second name.
  const state = {
    'aria-disabled': disable,
    accessibilityDisabled: disable,
    'aria-controls': menuId,
  }
  const box = (
    <Pressable
      role="combobox"
      aria-label={selectedOption}
      aria-expanded={isOpen}
      {...state}
      hitSlop={{ top: spacing.spacing_05, bottom: spacing.spacing_05 }}
      underlayColor={colors.Gray08}
      onPress={press}
      style={[
        styles.box,
        { backgroundColor: fill },
        mode === 'border' && { borderWidth: 1, borderColor: border },
      ]}
    >
      <View style={styles.row}>
        <Text numberOfLines={1} font="bodySmall" style={[styles.text, { color: text }]}>
          {selectedOption}
        </Text>
        {icon ?? (
          <Icon name={isOpen ? 'caret-up' : 'caret-down'} size={ARROW} color={arrow} filled />
        )}
      </View>
      {options.length > 0 && (
        <View aria-hidden style={[styles.row, styles.widest]}>
          <Text numberOfLines={1} font="bodySmall">
            {longestTitle(options)}
          </Text>
          {icon ?? <View style={styles.arrow} />}
        </View>
      )}
    </Pressable>
  )

  const tabBarHeight = use(BottomTabBarHeightContext)
  if (props.boxCase === 'bottomSheet') return <View style={styles.place}>{box}</View>
  return (
    <ZelMenu
      id={menuId}
      holds="options"
      menu={box}
      visible={isOpen}
      chosenRow={options.findIndex(({ title }) => title === selectedOption)}
      onRequestClose={close}
      tabBarHeight={tabBarHeight}
    >
      {options.map(option => (
        <MenuItem
          key={option.id}
          isSelected={option.title === selectedOption}
          onPress={() => choose(option)}
        >
          {option.title}
        </MenuItem>
      ))}
    </ZelMenu>
  )
}

/** A compact box that shows a choice and opens the way to change it. */
export const ZelSelectBoxSmall = memo(Box) as typeof Box

const styles = StyleSheet.create({
  place: { flexDirection: 'row', flexShrink: 1 },
  box: {
    flexShrink: 1,
    paddingVertical: spacing.spacing_07,
    paddingHorizontal: IS_NARROW ? spacing.spacing_10 : spacing.spacing_15,
    borderRadius: rounded.radius_05,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing_07,
  },
  text: { flexShrink: 1 },
  /** Keeps the box as wide as its widest option. */
  widest: { height: 0, overflow: 'hidden' },
  arrow: { width: ARROW },
})
