import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Divider } from '@/ui/Divider/Divider'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'

type Props = {
  sheet: Sheet
  /** Each opening is logged under it. */
  name: string
  title: string
  settings: readonly { text: string; onPress: () => void }[]
}

/** Asks which setting of a copy is to change, and closes. */
export function SettingsSheet({ sheet, name, title, settings }: Props) {
  const { colors } = useAppTheme()
  return (
    <ZelBottomSheetModal sheet={sheet} name={name} title={title} contentStyle={styles.content}>
      <Divider />
      {settings.map(({ text, onPress }) => (
        <View key={text}>
          <Pressable
            focusInside
            underlayColor={colors.Gray06}
            onPress={() => {
              sheet.close()
              onPress()
            }}
            style={styles.row}
          >
            <Text font="bodyLarge" style={styles.text}>
              {text}
            </Text>
            <Icon name="caret-right" size={16} color={colors.Gray02} />
          </Pressable>
          <Divider />
        </View>
      ))}
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { paddingTop: spacing.spacing_10, paddingBottom: spacing.spacing_20 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_15,
    paddingHorizontal: spacing.spacing_20,
  },
  text: { flex: 1 },
})
