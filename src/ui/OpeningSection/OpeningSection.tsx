import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Card } from '../Card/Card'
import { Collapsible } from '../Collapsible/Collapsible'
import { Icon } from '../Icon/Icon'
import { Pressable } from '../platform/Pressable'
import { Text } from '../Text/Text'

type Props = {
  title: string
  /** Stands after the title and may be pressed by itself: a tooltip. */
  beside?: ReactNode
  /** Gets the state that a press leads to. */
  onToggle?: (isOpen: boolean) => void
  /** Small print below the ground. */
  note?: string
  children: ReactNode
}

/** A section that opens and closes by its head. Closed content isn't drawn. */
export function OpeningSection({ title, beside, onToggle, note, children }: Props) {
  const { colors } = useAppTheme()
  const [isOpen, setIsOpen] = useState(true)
  const toggle = () => {
    onToggle?.(!isOpen)
    setIsOpen(!isOpen)
  }
  return (
    <View>
      <View style={styles.head}>
        {/* Lies under the head: a button must hold no other one. */}
        <Pressable
          aria-label={title}
          aria-expanded={isOpen}
          underlayColor={colors.Gray08}
          onPress={toggle}
          style={styles.button}
        />
        <View aria-hidden style={styles.title}>
          <Text font="bodyMedium2_Bold">{title}</Text>
        </View>
        {beside}
        <View style={styles.arrow}>
          <Icon name={isOpen ? 'caret-up' : 'caret-down'} size={16} color={colors.Gray02} />
        </View>
      </View>
      <Collapsible isOpen={isOpen}>
        <Card style={styles.body}>{children}</Card>
        {note ? (
          <Text font="caption2" color="Gray03" style={styles.note}>
            {note}
          </Text>
        ) : null}
      </Collapsible>
    </View>
  )
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_05,
    minHeight: 44,
  },
  // As far beyond the head as the press is shown.
  button: {
    position: 'absolute',
    top: 0,
    right: -spacing.spacing_07,
    bottom: 0,
    left: -spacing.spacing_07,
    borderRadius: rounded.radius_05,
  },
  title: { flexShrink: 1, pointerEvents: 'none' },
  arrow: { marginLeft: 'auto', pointerEvents: 'none' },
  body: {
    paddingHorizontal: spacing.spacing_20,
    paddingVertical: spacing.spacing_10,
  },
  note: { paddingTop: spacing.spacing_05 },
})
