import { memo, type Ref } from 'react'
import { StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native'
import type { ThemeColors } from '@/core/theme/colors'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { Pressable } from '../platform/Pressable'
import { Text } from '../Text/Text'

export type TabType = 'round' | 'divider' | 'segment' | 'segmentBox'
export type TabOption = { id: string | number; label: string }

type Props<Option extends TabOption> = {
  type?: TabType
  isSelected: boolean
  item: Option
  onSelect: (item: Option) => void
  ref?: Ref<View>
  /** No line follows the last option. */
  isLastItem: boolean
}

function Item<Option extends TabOption>({
  type,
  isSelected,
  item,
  onSelect,
  isLastItem,
  ref,
}: Props<Option>) {
  const theme = useAppTheme()
  const looks = useThemeStyleSheetProvided(theme, createLooks)
  const look = type && looks[type]
  return (
    <>
      <Pressable
        ref={ref}
        role="tab"
        aria-selected={isSelected}
        hitSlop={TOUCH_AREA}
        underlayColor={pressedColor(theme.colors, type, isSelected)}
        onPress={() => onSelect(item)}
        style={[look?.box, isSelected && look?.selectedBox]}
      >
        {isSelected && look?.selectedFrame && <View style={look.selectedFrame} />}
        <Text style={[look?.text, isSelected && look?.selectedText]}>{item.label}</Text>
      </Pressable>
      {look?.separator && !isLastItem && <View style={look.separator} />}
    </>
  )
}

export const TabItem = memo(Item) as typeof Item

const TOUCH_AREA = { top: 8, bottom: 8 }

function pressedColor(colors: ThemeColors, type: TabType | undefined, isSelected: boolean) {
  if (isSelected && type === 'round') return colors.Primary_Shade
  return isSelected && type === 'segmentBox' ? colors.Primary_Tint03 : colors.Gray07
}

type Look = {
  box: ViewStyle
  selectedBox: ViewStyle
  selectedFrame?: ViewStyle
  text: TextStyle
  selectedText: TextStyle
  separator?: ViewStyle
}

const createLooks = ({ colors, typography, isDark }: AppTheme): Record<TabType, Look> => ({
  round: StyleSheet.create({
    box: {
      justifyContent: 'center',
      paddingVertical: spacing.spacing_07,
      paddingHorizontal: spacing.spacing_20,
      borderWidth: 1,
      borderColor: colors.Gray08,
      borderRadius: rounded.radius_full,
    },
    selectedBox: { borderWidth: 0, backgroundColor: colors.Primary },
    text: { ...typography.bodySmall, color: colors.Gray02 },
    selectedText: { fontWeight: '700', color: colors.White },
  }),
  divider: StyleSheet.create({
    box: {
      paddingVertical: spacing.spacing_07,
      paddingHorizontal: spacing.spacing_05,
      borderRadius: rounded.radius_05,
    },
    selectedBox: {},
    text: { ...typography.bodySmall, color: colors.Gray03 },
    selectedText: { fontWeight: '700', color: colors.Gray01 },
    separator: {
      alignSelf: 'center',
      width: 1,
      height: 11,
      marginHorizontal: spacing.spacing_15,
      backgroundColor: colors.Gray06,
    },
  }),
  segment: StyleSheet.create({
    box: {
      paddingVertical: spacing.spacing_05,
      paddingHorizontal: spacing.spacing_10,
      borderRadius: rounded.radius_full,
    },
    selectedBox: {
      backgroundColor: isDark ? colors.Container : colors.Gray09,
      boxShadow: '0 1px 3px #0000001A',
    },
    text: { ...typography.bodySmall, color: colors.Gray03 },
    selectedText: { fontWeight: '700', color: colors.Gray01 },
  }),
  segmentBox: StyleSheet.create({
    box: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: spacing.spacing_15,
      borderWidth: 1,
      borderColor: 'transparent',
    },
    selectedBox: {
      zIndex: 1,
      borderRadius: rounded.radius_03 - 1,
      backgroundColor: colors.Primary_Tint02,
    },
    // Lies on the border of the row and on the lines to both sides.
    selectedFrame: {
      position: 'absolute',
      top: -2,
      right: -2,
      bottom: -2,
      left: -2,
      borderWidth: 1,
      borderColor: colors.Primary,
      borderRadius: rounded.radius_03,
    },
    text: { ...typography.bodyMedium2_Bold, textAlign: 'center', color: colors.Gray03 },
    selectedText: { color: colors.Primary_Shade },
    separator: {
      alignSelf: 'center',
      width: 1,
      height: 30,
      marginHorizontal: -0.5,
      backgroundColor: colors.Gray07,
    },
  }),
})
