/*
 * Lets the signed-in user prove a phone number by a code and then saves it. The typed text and the
 * region together give `phone`, the full number that is sent, saved and used as the key of
 * `useCodeStep`. The region is picked in a sheet, which opens from the button inside the field, or
 * from the send button if a number is typed while no region is known. `ContactForm` draws the
 * page, with the sheet as its child.
 */
import { useState } from 'react'
import { Keyboard } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { screenAlert } from '@/core/feedback/screenAlert'
import { useMe } from '@/core/session/useMe'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import type { Country } from '@/features/people/api/countries'
import { useCurrentCountry } from '@/features/people/queries/countries'
import { Mode } from '@/features/people/shared/CountryItem'
import { RegionPicker } from '@/features/people/shared/RegionPicker'
import { textsOf, type MessageKeyIn } from '@/i18n/getMessage'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { useScreenTitle } from '@/ui/shared/useScreenTitle'
import { useSettingsGround } from '@/ui/shared/useSettingsGround'
import { apiConfirmPhone } from '../api/contact'
import { savePhone } from '../queries/contact'
import { ContactForm } from './ContactForm'
import { nationalNumber, typedNumber } from './phoneNumber'
import { RegionButton } from './RegionButton'
import { useCodeStep } from './useCodeStep'

const text = textsOf('SettingsAccount.SettingsChangePhone')

/**
 * The page name is put together: '_invalid' gives `settings_change_phone__invalid`.
 */
const tell = (
  pageName: string,
  key: MessageKeyIn<'SettingsAccount.SettingsChangePhone'>,
  title?: 'error.title',
) => screenAlert(`settings_change_phone_${pageName}`, text(key), title)

/** The signed-in user adds or changes their phone number. */
export function SettingsChangePhone({
  navigation,
}: ScreenProps<'SettingsChangePhone' | 'AddPhone'>) {
  const { me } = useMe()
  const { currentCountry } = useCurrentCountry()
  const [chosenRegion, setRegion] = useState<Country>()
  // The user's choice wins over the current country, and both may be missing, so the region can be
  // undefined.
  const region = chosenRegion ?? currentCountry
  const [number, setNumber] = useState('')
  // Empty when the text has no digits or begins with + and the code of another region.
  const national = nationalNumber(number, region?.calling_code)
  // With '010-1234-5678' and '+82', `national` is '1012345678' and `phone` is '+821012345678'. An
  // empty `national` makes `phone` empty too, so the calling code never stands alone.
  const phone = national && `${region?.calling_code}${national}`
  // Since the key holds the calling code, picking another region also makes a pending answer one
  // about something else, and it isn't acted on.
  const step = useCodeStep(phone, navigation)
  const ground = useSettingsGround(navigation)
  const picker = useBottomSheetModal()
  useLogEnterPage('Settings change phone')
  useScreenTitle(navigation, text(me?.phone ? 'title' : 'verifyPhone.title'))

  const openRegions = () => {
    sendEvent('settings_change_phone__open_region')
    // The keyboard is put away before the sheet opens, so that the two don't compete for the lower
    // part of the screen.
    Keyboard.dismiss()
    picker.open()
  }

  const sendConfirmationCode = () => {
    // The return key can get here during the wait, as it isn't disabled with the button.
    if (step.secondsLeft > 0) return tell('threshold', 'threshold')
    sendEvent(`settings_change_phone__${step.isSent ? 'resend' : 'send'}`)
    // The device may be set to a country that the service doesn't know.
    if (number && !region) return openRegions()
    if (!phone) return tell('_invalid', 'error.invalidPhone')
    // Compared as whole text with the calling code included, before any code is requested.
    if (phone === me?.phone) return tell('_duplicate', 'error.duplicateEmail')
    void step.send(
      () => apiConfirmPhone(phone),
      answer => {
        if (answer.success) step.openCodeField(text('success.content'))
        else tell('_unknown', 'error.unknown')
      },
    )
  }

  const onSubmitPhone = () => {
    sendEvent('settings_change_phone__confirm')
    if (!step.code) {
      return tell('_confirmation_code_missing', 'confirmationCode.desc', 'error.title')
    }
    // The region may have changed since the code was sent.
    if (!phone) return tell('_invalid', 'error.invalidPhone')
    // `savePhone` gets the callback that reports a failure and may mark the code as wrong. Going
    // back happens only if the page is still in front with the same number.
    void step.confirm(
      onFailure => savePhone(phone, step.code, onFailure),
      () => navigation.goBack(),
    )
  }

  return (
    <ContactForm
      ground={ground}
      step={step}
      text={text}
      current={
        me?.phone
          ? { title: text('current'), value: me.phone, newTitle: text('newPhone.title') }
          : undefined
      }
      newDescription={text('newPhone.desc')}
      field={{
        placeholder: text('newPhone.placeHolder'),
        value: number,
        // A code belongs to one number, so an edit drops it and ends the wait. The text is then
        // tidied: a pasted '+82 10 1234 5678' in the region '+82' is shown as '1012345678'.
        onChangeText: value => {
          step.clear()
          setNumber(typedNumber(value, region?.calling_code))
        },
        keyboardType: 'phone-pad',
        autoComplete: 'tel-national',
        icon: <RegionButton region={region} isCodeVisible={number !== ''} onPress={openRegions} />,
      }}
      canSend={number !== ''}
      onSend={sendConfirmationCode}
      codeField={{ keyboardType: 'phone-pad' }}
      onConfirm={onSubmitPhone}
    >
      <RegionPicker
        sheet={picker}
        selectMode={Mode.SelectDialCode}
        current={region}
        onSelect={setRegion}
      />
    </ContactForm>
  )
}
