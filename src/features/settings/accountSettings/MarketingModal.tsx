/*
 * Two exported sheets each ask for one consent, and both hand the name of their preference, its
 * present value and their texts to one shared inner sheet. A press is logged as an event there. A
 * choice goes out through the mutateMePreference that the parent passes in, and once that has
 * succeeded it is copied to the support messenger, provided that the user is still the same.
 */
import { supportMessenger } from '@/core/device/supportMessenger'
import type { About } from '@/core/http/results'
import { rememberUser } from '@/core/session/currentUser'
import type { MePreferenceChange, MePreferences } from '@/core/session/me'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { ChoiceSheet } from '../shared/ChoiceSheet'

type Consent = 'ads_msg_enabled' | 'ads_msg_night_enabled'
/**
 * The result is only tested for being truthy: anything falsy counts as not saved.
 */
type Save = (change: MePreferenceChange, about: About) => Promise<unknown>

export type ConsentProps<Name extends Consent> = Pick<MePreferences, Name> & {
  mutateMePreference: Save
}

type Props = {
  sheet: Sheet
  consent: Consent
  /**
   * Undefined becomes NaN on its way to the sheet, which equals neither 1 nor 0.
   */
  current?: MePreferences[Consent]
  mutateMePreference: Save
  /** The sheet's names in analytics. */
  pageName: string
  event: string
  texts: Record<'title' | 'agree' | 'description' | 'disagree', string>
}

/**
 * The preference is saved as one of these numbers, while the messenger is given a boolean.
 */
const AGREED = 1
const DECLINED = 0

function ConsentSheet({ consent, current, mutateMePreference, event, texts, ...props }: Props) {
  const save = async (item: number, about: About) => {
    // This has to come before the await, since the check made afterwards compares with whoever was
    // signed in at this moment.
    const isSameUser = rememberUser()
    // A key taken from a union type loses its exact name in TypeScript, hence the cast. Agreeing
    // to offers gives { ads_msg_enabled: 1 }.
    const change = { [consent]: item } as MePreferenceChange
    const isSaved = await mutateMePreference(change, about)
    // After a failed save the messenger keeps what it had, and after a change of account the
    // answer of one user isn't written to another.
    if (isSaved && isSameUser()) {
      supportMessenger.updateUser({ customAttributes: { [consent]: item === AGREED } })
    }
  }
  return (
    <ChoiceSheet
      {...props}
      title={texts.title}
      place={getMessage('AccountSettings.title')}
      choices={[
        { value: AGREED, label: texts.agree, description: texts.description },
        { value: DECLINED, label: texts.disagree },
      ]}
      // Somebody who was never asked has neither agreed nor declined.
      current={Number(current)}
      onPress={item => sendEvent(event, { item })}
      onChange={save}
    />
  )
}

/** Whether the service may send the user its offers. */
export const MarketingModal = ({
  ads_msg_enabled,
  ...props
}: ConsentProps<'ads_msg_enabled'> & { sheet: Sheet }) => (
  <ConsentSheet
    {...props}
    consent="ads_msg_enabled"
    current={ads_msg_enabled}
    pageName="Marketing setting"
    event="marketing_setting__item"
    texts={{
      title: getMessage('SettingsAccount.MarketingModal.title'),
      agree: getMessage('SettingsAccount.MarketingModal.type.agree.title'),
      description: getMessage('SettingsAccount.MarketingModal.type.agree.desc'),
      disagree: getMessage('SettingsAccount.MarketingModal.type.disagree'),
    }}
  />
)

/** Whether the service may send the user its offers at night. */
export const EveningMarketingModal = ({
  ads_msg_night_enabled,
  ...props
}: ConsentProps<'ads_msg_night_enabled'> & { sheet: Sheet }) => (
  <ConsentSheet
    {...props}
    consent="ads_msg_night_enabled"
    current={ads_msg_night_enabled}
    pageName="Marketing evening setting"
    event="marketing_evening_setting__item"
    texts={{
      title: getMessage('SettingsAccount.EveningMarketingModal.title'),
      agree: getMessage('SettingsAccount.EveningMarketingModal.type.agree.title'),
      description: getMessage('SettingsAccount.EveningMarketingModal.type.agree.desc'),
      disagree: getMessage('SettingsAccount.EveningMarketingModal.type.disagree.title'),
    }}
  />
)
