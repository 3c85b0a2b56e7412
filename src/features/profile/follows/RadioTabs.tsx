/*
 * Draws the two tabs and reports which one was pressed. It keeps no choice of its own: the line
 * moves when the parent answers onSelect by passing the new page as selected. The tabs stand in
 * the order in which getTabs lists them.
 */
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { useArrowKeys } from '@/ui/platform/useArrowKeys'
import { Text } from '@/ui/Text/Text'
import type { PageType } from '../queries/followList'

/**
 * A function, so that the labels are asked for on each render. A constant would keep the texts
 * from the moment the module was loaded.
 */
const getTabs = (): { page: PageType; label: string }[] => [
  {
    page: 'Subscribing',
    label: getMessage('ManageSubscribers.ManageSubscribeList.toggle.subscribing'),
  },
  {
    page: 'Subscriber',
    label: getMessage('ManageSubscribers.ManageSubscribeList.toggle.subscribers'),
  },
]

type Props = { selected: PageType; onSelect: (page: PageType) => void }

/** Two pages beside each other, the chosen one underlined. */
export function RadioTabs({ selected, onSelect }: Props) {
  const { colors } = useAppTheme()
  return (
    <View ref={useArrowKeys('tab')} role="tablist" style={styles.tabs}>
      {getTabs().map(({ page, label }) => {
        const isSelected = page === selected
        return (
          <Pressable
            key={page}
            role="tab"
            aria-selected={isSelected}
            focusInside
            underlayColor={colors.Gray07}
            onPress={() => onSelect(page)}
            style={styles.tab}
          >
            <Text font="bodyTitle" color={isSelected ? 'Gray01' : 'Gray03'}>
              {label}
            </Text>
            <View
              style={[
                styles.line,
                isSelected
                  ? { height: 2, backgroundColor: colors.Gray01 }
                  : { height: 1, backgroundColor: colors.Gray08 },
              ]}
            />
          </Pressable>
        )
      })}
    </View>
  )
}

/**
 * The line lies over the bottom edge of its tab, outside the layout, so growing from 1 to 2 when
 * chosen doesn't push the label up.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', paddingVertical: spacing.spacing_15 },
  line: { position: 'absolute', left: 0, right: 0, bottom: 0 },
})
