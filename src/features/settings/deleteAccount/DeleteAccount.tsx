/*
 * Draws the warning that opens the deletion: a badge, a heading with its explanation, and two
 * buttons. It keeps no state and sends nothing, so what a press does is up to the callbacks of its
 * parent.
 */
import { StyleSheet, View } from 'react-native'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { ActionButtons } from '@/ui/ActionButtons/ActionButtons'
import { Icon } from '@/ui/Icon/Icon'
import { Text } from '@/ui/Text/Text'

/**
 * The button styled as dangerous calls onNextStep, which by itself deletes nothing.
 */
type Props = { onCancel: () => void; onNextStep: () => void }

/** What it means to delete an account. */
export function DeleteAccount({ onCancel, onNextStep }: Props) {
  const theme = useAppTheme()
  // The styles are built from the theme because the badge takes its background from the theme's
  // colours.
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  return (
    <>
      <View style={styles.badge}>
        <Icon name="warning" filled size={40} color={theme.colors.Red} />
      </View>
      <View style={styles.texts}>
        <Text role="heading" aria-level={2} font="headline" style={styles.centred}>
          {getMessage('SettingsAccount.DeleteAccountModal.step1.title')}
        </Text>
        <Text color="Gray02" style={styles.centred}>
          {getMessage('SettingsAccount.DeleteAccountModal.step1.desc')}
        </Text>
      </View>
      <ActionButtons
        isWide
        cancelText={getMessage('SettingsAccount.DeleteAccountModal.step1.cancel.button')}
        onCancel={onCancel}
        type="danger"
        text={getMessage('SettingsAccount.DeleteAccountModal.step1.delete.button')}
        onPress={onNextStep}
      />
    </>
  )
}

/**
 * The badge is a square of 80 that its radius turns into a circle, and the icon of 40 in its
 * middle leaves 20 on each side. A change to one size should keep the other in proportion.
 */
const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    badge: {
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      width: 80,
      height: 80,
      borderRadius: rounded.radius_full,
      backgroundColor: colors.Red_Tint01,
    },
    texts: { gap: spacing.spacing_10 },
    centred: { textAlign: 'center' },
  })
