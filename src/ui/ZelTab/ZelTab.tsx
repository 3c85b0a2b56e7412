import { memo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { useArrowKeys } from '../platform/useArrowKeys'
import { TabItem, type TabOption, type TabType } from './TabItem'

export type { TabOption, TabType }

type Props<Option extends TabOption> = {
  type?: TabType
  options: readonly Option[]
  /** The option with this very id is shown as chosen. */
  selectId?: TabOption['id']
  /** Called at every press, also of the chosen option. */
  onSelect: (option: Option) => void
  containerStyle?: StyleProp<ViewStyle>
}

function Tabs<Option extends TabOption>({
  type,
  options,
  selectId,
  onSelect,
  containerStyle,
}: Props<Option>) {
  const styles = useThemeStyleSheet(createStyles)
  return (
    <View
      ref={useArrowKeys('tab')}
      role="tablist"
      style={[styles.row, type && styles[type], containerStyle]}
    >
      {options.map((option, at) => (
        <TabItem
          key={option.id}
          type={type}
          isSelected={option.id === selectId}
          item={option}
          onSelect={onSelect}
          isLastItem={at === options.length - 1}
        />
      ))}
    </View>
  )
}

/** A row of options of which the screen shows one as chosen. */
export const ZelTab = memo(Tabs) as typeof Tabs

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row' },
    round: { gap: spacing.spacing_05 },
    divider: {},
    segment: {
      gap: spacing.spacing_03,
      padding: spacing.spacing_03,
      borderRadius: rounded.radius_full,
      backgroundColor: colors.Gray08,
    },
    segmentBox: { borderRadius: rounded.radius_03, borderWidth: 1, borderColor: colors.Gray06 },
  })
