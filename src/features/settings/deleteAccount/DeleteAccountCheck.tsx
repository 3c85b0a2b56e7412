/*
 * Asks for a typed word before the deletion can be started. The text is kept here and compared at
 * each render, and the delete button gets its handler only while the two match. Sending the
 * request and reporting it as busy are left to the parent.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { ActionButtons } from '@/ui/ActionButtons/ActionButtons'
import { ModalTitle } from '@/ui/ModalTitle/ModalTitle'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'

/**
 * Not taken from the translations, so the word to type is the same in every language.
 */
const CONFIRMATION = 'DELETE'

type Props = { onCancel: () => void; onDelete: () => void; isDeleting: boolean }

/** Only who types the word deletes the account. */
export function DeleteAccountCheck({ onCancel, onDelete, isDeleting }: Props) {
  // Lives as long as this step is mounted, so coming back to it starts with an empty field.
  const [typed, setTyped] = useState('')
  // The match is exact: neither "delete" nor "DELETE" with a space after it will do.
  const isConfirmed = typed === CONFIRMATION
  return (
    <>
      <View>
        <ModalTitle title={getMessage('SettingsAccount.DeleteAccountModal.step2.title')} />
        <TagStyleText font="bodyMedium2" color="Gray01" style={styles.description}>
          {getMessage('SettingsAccount.DeleteAccountModal.step2.desc')}
        </TagStyleText>
      </View>
      <ZelTextInput
        placeholder={getMessage('SettingsAccount.DeleteAccountModal.step2.textinput.placeholder')}
        value={typed}
        onChangeText={setTyped}
        autoCapitalize="characters"
        autoComplete="off"
        autoCorrect={false}
        returnKeyType="done"
      />
      <ActionButtons
        isWide
        cancelText={getMessage('SettingsAccount.DeleteAccountModal.step2.cancel.button')}
        onCancel={onCancel}
        type="danger"
        text={getMessage('SettingsAccount.DeleteAccountModal.step2.delete.button')}
        isBusy={isDeleting}
        isSent={false}
        onPress={isConfirmed ? onDelete : undefined}
      />
    </>
  )
}

const styles = StyleSheet.create({
  description: { textAlign: 'center', paddingTop: spacing.spacing_05 },
})
