import { useNavigation } from '@react-navigation/native'
import type { ReactNode, Ref } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { phoneWide } from '@/ui/shared/phoneWide'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ZelKeyboardAvoidingView } from '@/ui/ZelKeyboardAvoidingView/ZelKeyboardAvoidingView'

type Props = {
  ref?: Ref<ScrollView>
  children: ReactNode
  next?: string
  /** Only greys the way on: a press may have something to say. */
  isNextGrey?: boolean
  isBusy?: boolean
  onNext: () => void
}

/** A step on the way to a new leader, with the ways back and on below it. */
export function WizardStep({
  ref,
  children,
  next = getMessage('LeaderCreate.LeaderInformation.nextBtn.title'),
  isNextGrey = false,
  isBusy = false,
  onNext,
}: Props) {
  const navigation = useNavigation()
  return (
    <ZelKeyboardAvoidingView>
      <ScrollView
        ref={ref}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {children}
        <View style={styles.buttons}>
          <ZelButton
            type="border"
            text={getMessage('LeaderCreate.LeaderInformation.backBtn.title')}
            onPress={() => navigation.goBack()}
            containerStyle={styles.back}
          />
          <ZelButton
            type="primary"
            text={next}
            disabled={isNextGrey}
            isLoading={isBusy}
            onPress={isBusy ? undefined : onNext}
            containerStyle={styles.next}
          />
        </View>
      </ScrollView>
    </ZelKeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  content: { ...phoneWide, flexGrow: 1, gap: spacing.spacing_20, padding: spacing.spacing_20 },
  buttons: { flexDirection: 'row', gap: spacing.spacing_10, marginTop: 'auto' },
  back: { flex: 3 },
  next: { flex: 7 },
})
