/*
 * Lets the user pick the app's language in a bottom sheet and restarts the app's state in it.
 * `LanguageSteps` shows either the list or an explanation. The list keeps the pressed choice in
 * `pending`, and only the confirm button puts it in force through `startOverInLanguage`. That
 * function changes the language first, then tells the messenger and the push service, resets the
 * navigation and has the cached queries loaded again.
 */
import { Fragment, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { supportMessenger } from '@/core/device/supportMessenger'
import { navigationReset } from '@/core/navigation/navigation'
import { initializePushNotification } from '@/core/push/initializePushNotification'
import { queryClient } from '@/core/query/queryClient'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { getMessage } from '@/i18n/getMessage'
import { updateLanguage, useLanguage } from '@/i18n/language'
import { LANGUAGES, type LanguageCode, type LanguageOption } from '@/i18n/languages'
import { ActionButtons } from '@/ui/ActionButtons/ActionButtons'
import { Divider } from '@/ui/Divider/Divider'
import { Icon } from '@/ui/Icon/Icon'
import { ModalListButtonItem } from '@/ui/ModalListButtonItem/ModalListButtonItem'
import { ModalTitle } from '@/ui/ModalTitle/ModalTitle'
import { Pressable } from '@/ui/platform/Pressable'
import { breakTouches } from '@/ui/platform/TouchBreak'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

/** The sheet in which the user picks the app's language. */
export const LanguageModal = ({ sheet }: { sheet: Sheet }) => (
  <ZelBottomSheetModal
    sheet={sheet}
    name="Language setting"
    isBarVisible
    contentStyle={styles.content}
  >
    <LanguageSteps onClose={sheet.close} />
  </ZelBottomSheetModal>
)

/** The list, and in its place what the choice does. */
function LanguageSteps({ onClose }: { onClose: () => void }) {
  // Only one of the two steps is mounted at a time. Turning to the explanation drops the list's
  // `pending`, so on return the mark is back on the language in force.
  const [isExplaining, setIsExplaining] = useState(false)
  // Serves both ways, as it flips whichever step is shown.
  const turn = () => {
    // Both have a button to confirm, in the same place.
    breakTouches()
    setIsExplaining(!isExplaining)
  }
  return isExplaining ? (
    <LanguageDsc onPrevStep={turn} />
  ) : (
    <LanguageSelect onClose={onClose} onNextStep={turn} />
  )
}

/** All that was loaded holds names and texts in the old language. */
async function startOverInLanguage(setLanguage: (code: LanguageCode) => void, code?: LanguageCode) {
  // Has to come first, as `currentLanguageCode()` is read right after it. The messenger gets that
  // result and not `code`, which is undefined when the user leaves the language to the system.
  updateLanguage(setLanguage, code)
  // The messenger would keep its former language if it were told none.
  supportMessenger.updateUser({ languageOverride: currentLanguageCode() })
  // Tells the service the language of the push messages, for every account on the device.
  void initializePushNotification()
  // When the language changes, `confirm` doesn't call `onClose`, so the way out of the sheet is
  // this reset.
  navigationReset()
  // What is under way would count as new when it comes.
  await queryClient.cancelQueries()
  // Without a filter this marks every cached query as stale and fetches again those in use. The
  // others are fetched when they are next needed.
  await queryClient.invalidateQueries()
}

function LanguageSelect({ onClose, onNextStep }: { onClose: () => void; onNextStep: () => void }) {
  const { colors } = useAppTheme()
  // Undefined means that the app follows the system's language.
  const { language, setLanguage } = useLanguage()
  // Starts at the language in force. Undefined is a real choice here, the system default, and not
  // a missing one, so the list has a mark in either case.
  const [pending, setPending] = useState<LanguageCode | undefined>(language)

  // `Partial` is for the system default, whose row passes an empty object: the event then has
  // neither name nor code, and `pending` becomes undefined. Nothing is applied yet.
  const choose = ({ name, code }: Partial<LanguageOption>) => {
    sendEvent('language_setting__app_language_item', { item: name, code })
    setPending(code)
  }
  // `pending` is simply left behind, as nothing outside this component knows of it.
  const cancel = () => {
    onClose()
    sendEvent('language_setting__close')
  }
  const confirm = () => {
    sendEvent('language_setting__confirm')
    // Confirming the language in force only closes the sheet, which spares the user the reset and
    // the reloading. This also holds for the system default, where both sides are undefined.
    if (pending === language) onClose()
    else void startOverInLanguage(setLanguage, pending)
  }

  // Serves as the visible heading and as the spoken label of the radio group.
  const heading = getMessage('SettingsAccount.LanguageModal.AppLanguage.title')
  // The info icon of 16 has a `hitSlop` of 14 on each side, so the area to touch is 44 wide and
  // high.
  return (
    <>
      <ModalTitle title={getMessage('SettingsAccount.LanguageModal.title')} />
      <View style={styles.heading}>
        <Text font="bodyMedium2_Bold">{heading}</Text>
        <Pressable
          aria-label={getMessage('Spoken.explanation')}
          hitSlop={14}
          activeOpacity={0.6}
          onPress={onNextStep}
        >
          <Icon name="info" size={16} color={colors.Gray02} />
        </Pressable>
      </View>
      <View
        role="radiogroup"
        aria-label={heading}
        style={[styles.card, { backgroundColor: colors.Gray08 }]}
      >
        <ModalListButtonItem
          label={getMessage('SettingsAccount.LanguageModal.AppLanguage.systemDefault')}
          isSelected={pending === undefined}
          onPress={() => choose({})}
        />
        {LANGUAGES.map(option => (
          <Fragment key={option.code}>
            <Divider />
            <ModalListButtonItem
              label={option.name}
              isSelected={pending === option.code}
              onPress={() => choose(option)}
            />
          </Fragment>
        ))}
      </View>
      <ActionButtons
        cancelText={getMessage('SettingsAccount.LanguageModal.appbar.close')}
        onCancel={cancel}
        text={getMessage('SettingsAccount.LanguageModal.appbar.confirm')}
        onPress={confirm}
        style={styles.buttons}
      />
    </>
  )
}

/**
 * The button has the same text as the list's confirm button, but only leads back to the list and
 * changes no language.
 */
const LanguageDsc = ({ onPrevStep }: { onPrevStep: () => void }) => (
  <>
    <ModalTitle title={getMessage('components.ExplanationModal.guides.LanguageContainer.title')} />
    <Text font="bodyMedium2" style={styles.description}>
      {getMessage('components.ExplanationModal.guides.LanguageContainer.desc')}
    </Text>
    <ZelButton
      type="border"
      text={getMessage('SettingsAccount.LanguageModal.appbar.confirm')}
      onPress={onPrevStep}
      containerStyle={styles.buttons}
    />
  </>
)

/**
 * `overflow: 'hidden'` clips the rows to the card's rounded corners.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.spacing_20, paddingBottom: spacing.spacing_20 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_05,
    paddingVertical: spacing.spacing_10,
  },
  card: { borderRadius: rounded.radius_10, overflow: 'hidden' },
  description: { paddingVertical: spacing.spacing_20 },
  buttons: { marginTop: spacing.spacing_20 },
})
