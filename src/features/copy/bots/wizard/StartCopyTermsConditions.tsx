/*
 * Shows the copy terms, takes the agreement to them and starts the copy. A press on next either
 * opens a warning sheet, when the key has no address restriction set, or goes directly to
 * `startIfAgreed`; the sheet's own button ends there too. That function starts the copy with the
 * agreed version, or leads the user to the checkbox. The agreement is tied to the version of the
 * terms, so newly loaded terms ask for a new one.
 */
import { useEffect, useRef, useState } from 'react'
import { AccessibilityInfo, StyleSheet, View, type ScrollView } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { IPStatus } from '@/core/exchanges/apiKeys'
import {
  alertIfNotificationPermissionBlocked,
  checkNotificationPermission,
} from '@/core/push/permission'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { KeyLine } from '@/features/apikeys/shared/KeyLine'
import { WizardStep } from '@/features/copy/shared/WizardStep'
import { getMessage } from '@/i18n/getMessage'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Pressable } from '@/ui/platform/Pressable'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { SimplePlaceholder } from '@/ui/SimplePlaceholder/SimplePlaceholder'
import { Text } from '@/ui/Text/Text'
import { ZelCheckBox } from '@/ui/ZelCheckBox/ZelCheckBox'
import { ZelMarkdown } from '@/ui/ZelMarkdown/ZelMarkdown'
import { useCopyTerms } from '../queries/startCopy'
import type { CopyWizardState } from '../shared/copyWizardState'
import { StartCopyReviewIPStatusModal } from './StartCopyReviewIPStatusModal'
import { useCopyStart } from './useCopyStart'

type Props = ScreenProps<'StartCopyTermsConditions'>

/** Takes the user's agreement, and starts the copy. */
export function StartCopyTermsConditions({ navigation, route }: Props) {
  const state = route.params?.state
  return state && <Agreement navigation={navigation} state={state} />
}

function Agreement({ navigation, state }: Pick<Props, 'navigation'> & { state: CopyWizardState }) {
  const { colors } = useAppTheme()
  const { copy } = state
  const load = useCopyTerms()
  const version = load.data?.version ?? ''
  // Given to what was read: other terms need another one.
  const [agreedVersion, setAgreedVersion] = useState<string>()
  // Compared on each render, not stored as a flag. If version A was agreed to and a refetch brings
  // version B, this turns false by itself and the box is empty again.
  const isAgreed = load.data !== undefined && agreedVersion === version
  // Whoever goes on without an agreement is shown what is missing.
  const [isMissed, setIsMissed] = useState(false)
  // Points to the scroll view of the wizard step, so that a press without agreement can bring the
  // checkbox into view.
  const page = useRef<ScrollView>(null)
  const addressSheet = useBottomSheetModal()
  // The refusal may have been of terms that are no longer in force.
  const { isStarting, start } = useCopyStart(navigation, state, load.refetch)

  // The function sits at module level and depends on nothing from the component, so the empty list
  // is right: it runs when the screen mounts and not on later renders.
  useEffect(remindOfNotifications, [])

  const startIfAgreed = () => {
    // The version passed on is the one agreed to, as `isAgreed` has just compared the two. The
    // result isn't awaited here; `isStarting` reports the progress to the button and the sheet.
    if (isAgreed) return void start(version)
    // This may have been called from the sheet, which would hide the checkbox that the user is
    // about to be shown.
    addressSheet.close()
    page.current?.scrollToEnd()
    // Without terms the checkbox is disabled, so marking it would demand something the user can't
    // do. An earlier mark is cleared for the same reason.
    if (!load.data) return setIsMissed(false)
    setIsMissed(true)
    // A red frame is all that is to be seen.
    const what = getMessage('StartCopy.StartCopyTermsAndConditions.confirm.desc')
    AccessibilityInfo.announceForAccessibility(getMessage('Spoken.required', { what }))
  }
  // The warning about the address comes before the question of agreement. With `NOT_SET` and an
  // empty checkbox, the sheet opens first, and only its start button finds that the agreement is
  // missing.
  const press = () => {
    sendEvent('start_copy_terms_and_conditions_confirm_pressed')
    if (copy.ipStatus === IPStatus.NOT_SET) addressSheet.open()
    else startIfAgreed()
  }
  const agree = () => {
    sendEvent('copy_trading_terms_agreement__check_box_pressed')
    // Toggles. Ticking stores the version on screen, and unticking forgets it. Either way the mark
    // for a missed agreement goes, since the user has found the box.
    setAgreedVersion(isAgreed ? undefined : version)
    setIsMissed(false)
  }

  return (
    <WizardStep
      ref={page}
      next={getMessage('StartCopy.StartCopyTermsAndConditions.startCopy.button.title')}
      isNextGrey={!isAgreed}
      isBusy={isStarting}
      onBack={() => sendEvent('start_copy_terms_and_conditions__cancel_pressed')}
      onNext={press}
    >
      <Text color="Gray02">
        {getMessage('StartCopy.StartCopyTermsAndConditions.carefully.read.desc')}
      </Text>
      <View style={[styles.terms, { borderColor: colors.Gray06 }]}>
        <Loaded load={load} placeholder={<SimplePlaceholder width={260} height={300} />}>
          {({ terms }) => <Terms text={terms} />}
        </Loaded>
      </View>
      <KeyLine
        keyId={copy.keyId}
        title={copy.leaderName}
        name={copy.keyName}
        exchange={copy.exchange}
      />
      <AgreementBox
        isAgreed={isAgreed}
        isMissed={isMissed}
        onPress={load.data ? agree : undefined}
      />
      <StartCopyReviewIPStatusModal
        sheet={addressSheet}
        isBusy={isStarting}
        onPress={startIfAgreed}
      />
    </WizardStep>
  )
}

type BoxProps = {
  isAgreed: boolean
  isMissed: boolean
  /** Absent while there is nothing to agree to. */
  onPress?: () => void
}

/**
 * Without `onPress` the box is disabled and greyed. The border is there all the time and merely
 * takes the background's colour when nothing is missed, so the layout doesn't shift when it turns
 * red.
 */
function AgreementBox({ isAgreed, isMissed, onPress }: BoxProps) {
  const { colors } = useAppTheme()
  return (
    <Pressable
      role="checkbox"
      aria-checked={isAgreed}
      disabled={!onPress}
      onPress={onPress}
      underlayColor={colors.Gray08}
      style={[styles.agreement, { borderColor: isMissed ? colors.Red : colors.Background }]}
    >
      <ZelCheckBox isChecked={isAgreed} disabled={!onPress} />
      <Text color={onPress ? 'Gray01' : 'Gray04'} style={styles.text}>
        {getMessage('StartCopy.StartCopyTermsAndConditions.confirm.desc')}
      </Text>
    </Pressable>
  )
}

/**
 * Returns nothing, because React would take a returned value for a cleanup function; the promise
 * is therefore voided inside.
 */
function remindOfNotifications() {
  void checkNotificationPermission().then(permission => {
    // Any other answer passes silently, so the alert is only for users whose notifications are
    // blocked or denied. It doesn't hold up the screen or the start of the copy.
    if (permission !== 'blocked' && permission !== 'denied') return
    alertIfNotificationPermissionBlocked(
      'startCopy_permission_denied',
      'start copy',
      undefined,
      getMessage('Permission.Check.NotificationState.Alert.copytrading.desc'),
    )
  })
}

/**
 * Calls a hook while building its props, so it must be rendered as `<Terms>` and not called as a
 * function: `Loaded` renders it only once there is data, and the hook then belongs to this
 * component.
 */
const Terms = ({ text }: { text: string }) => (
  <ZelMarkdown customStyles={useThemeStyleSheet(createTermsStyles)}>{text}</ZelMarkdown>
)

/**
 * The keys are the names of the markdown elements to style. Body and both kinds of list share one
 * style, and third-level headings stand out in bold and a different grey.
 */
const createTermsStyles = ({ colors, typography }: AppTheme) => {
  const text = { ...typography.bodyMedium2, color: colors.Gray02 }
  return StyleSheet.create({
    body: text,
    heading3: { ...typography.bodyMedium1_Bold, color: colors.Gray01 },
    ordered_list: text,
    bullet_list: text,
  })
}

const styles = StyleSheet.create({
  terms: { padding: spacing.spacing_15, borderWidth: 1, borderRadius: rounded.radius_05 },
  agreement: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    padding: spacing.spacing_10,
    borderWidth: 1,
    borderRadius: rounded.radius_05,
  },
  text: { flex: 1 },
})
