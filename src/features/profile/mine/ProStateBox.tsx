import { StyleSheet, View } from 'react-native'
import type { ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { usePreferences } from '@/core/storage/usePreferences'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { ZelCheckBox } from '@/ui/ZelCheckBox/ZelCheckBox'

/** Above the keys: hides what is hardly worth anything, here and in the portfolios of others. */
export function ProStateBox({ keys = [] }: { keys?: readonly ApiKeyRecord[] }) {
  const { colors } = useAppTheme()
  const { hideSmallBalances, setHideSmallBalances } = usePreferences().HideSmallBalances
  if (keys.length === 0) return null
  const toggle = () => {
    sendEvent('profile__hide_small_balance')
    setHideSmallBalances(!hideSmallBalances)
  }
  return (
    <View style={styles.strip}>
      <Pressable
        role="checkbox"
        aria-checked={hideSmallBalances ?? false}
        hitSlop={{ top: 10, bottom: 10, left: 5, right: 5 }}
        activeOpacity={0.6}
        onPress={toggle}
        style={styles.toggle}
      >
        {/* Only shows the state: a press on it is one on the whole. */}
        <ZelCheckBox isChecked={hideSmallBalances} size={16} checkColor={colors.Gray01} />
        <Text font="caption1" color="Gray02">
          {getMessage('Profile.KeysList.SortModal.type.key.hideSmallBalance')}
        </Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingTop: spacing.spacing_15,
    paddingHorizontal: spacing.spacing_20,
  },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_07 },
})
