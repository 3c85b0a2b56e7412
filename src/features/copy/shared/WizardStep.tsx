import { useFocusEffect, useNavigation } from '@react-navigation/native'
import type { ReactNode, Ref } from 'react'
import { StyleSheet, View, type ScrollView } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { ActionButtons } from '@/ui/ActionButtons/ActionButtons'
import { FormPage } from '@/ui/FormPage/FormPage'
import { breakTouches } from '@/ui/platform/TouchBreak'
import { useGuardedScreen } from '@/ui/shared/usePrivateScreen'

type PageProps = {
  ref?: Ref<ScrollView>
  children: ReactNode
  isSent?: boolean
  /** The ways on, at the lower end. */
  foot: ReactNode
}

/** A page on the way to a new leader or a new copy. */
export function WizardPage({ children, foot, ...page }: PageProps) {
  // Its buttons have come under the finger that has just pressed those of another step.
  useFocusEffect(breakTouches)
  useGuardedScreen()
  return (
    <FormPage {...page} contentStyle={styles.content}>
      {children}
      <View style={styles.foot}>{foot}</View>
    </FormPage>
  )
}

type Props = Omit<PageProps, 'foot' | 'isSent'> & {
  next?: string
  /** Only greys the way on: a press may have something to say. */
  isNextGrey?: boolean
  /** What the steps have gathered is on its way. */
  isBusy?: boolean
  onNext: () => void
  /** Runs before the way back is taken. */
  onBack?: () => void
}

/** A page with the ways back and on below it. */
export function WizardStep({
  next = getMessage('LeaderCreate.LeaderInformation.nextBtn.title'),
  isNextGrey = false,
  isBusy = false,
  onNext,
  onBack,
  ...page
}: Props) {
  const navigation = useNavigation()
  const goBack = () => {
    onBack?.()
    navigation.goBack()
  }
  return (
    <WizardPage
      {...page}
      isSent={isBusy}
      foot={
        <ActionButtons
          isWide
          cancelText={getMessage('LeaderCreate.LeaderInformation.backBtn.title')}
          onCancel={goBack}
          text={next}
          isGrey={isNextGrey}
          isBusy={isBusy}
          onPress={onNext}
        />
      }
    />
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 2 * spacing.spacing_20 },
  foot: { gap: spacing.spacing_10, marginTop: 'auto' },
})
