import { StyleSheet, View } from 'react-native'
import type { LoginAccount } from '@/core/session/accounts'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { NetworkLogo } from '@/ui/NetworkLogo/NetworkLogo'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'

type Props = Omit<LoginAccount, 'accessToken'> & { isSelected: boolean; onSelect: () => void }

/** One account of the switcher. Its details are missing until its user has been loaded once. */
export function AccountItem({ name, email, network, thumbnail, isSelected, onSelect }: Props) {
  const { colors } = useAppTheme()
  return (
    <Pressable
      onPress={onSelect}
      underlayColor={colors.Gray07}
      focusInside
      role="radio"
      aria-checked={isSelected}
      style={[styles.row, isSelected && { backgroundColor: colors.Container }]}
    >
      <View>
        <ZelThumbnail uri={thumbnail} style={styles.picture} />
        <View style={[styles.network, { backgroundColor: colors.Background }]}>
          <NetworkLogo network={network} />
        </View>
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} font="bodyLarge">
          {name || getMessage('navigation.Main.account')}
        </Text>
        <Text numberOfLines={1} font="caption1" color="Gray02">
          {email}
        </Text>
      </View>
      {isSelected && <Icon name="check-circle" filled color={colors.Primary} />}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_15,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  picture: { width: 50, height: 50, borderRadius: 25 },
  network: { position: 'absolute', right: -2, bottom: -2, borderRadius: rounded.radius_full },
  texts: { flex: 1 },
})
