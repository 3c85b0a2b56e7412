/*
 * Draws the preferences listed under one name in preferenceControls, each as a
 * NotificationControlItem with its texts looked up, followed by whatever the caller adds. The
 * user's record comes from useFreshMe and decides, through Loaded, between waiting, failure and
 * content. The items read their values themselves, so the record is not handed down to them.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { reloadMe } from '@/core/session/useMe'
import { useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessageOr } from '@/i18n/getMessage'
import { Loaded } from '@/ui/Loaded/Loaded'
import type { HeaderNavigation } from '@/ui/shared/useScreenTitle'
import { SettingsPage } from '../shared/SettingsPage'
import { useFreshMe } from '../shared/useFreshMe'
import { NotificationControlItem } from './NotificationControlItem'
import { preferenceControls, type Control } from './preferenceControls'

type Props = {
  navigation: HeaderNavigation
  /**
   * Picks the list of controls and also becomes part of the logged page name.
   */
  name: keyof typeof preferenceControls
  /** What comes after them. */
  children?: ReactNode
}

/** The notifications of one kind, each with its choice. */
export function PreferencePage({ navigation, name, children }: Props) {
  const { me, failure } = useFreshMe()
  useLogEnterPage(`Settings notification(${name})`)

  // The same elements serve as placeholder and as content, so the layout stays the same when the
  // record arrives.
  const controls = (
    <>
      {preferenceControls[name].map(({ texts, ...control }: Control) => {
        // The heading of a control is stored under label or under title. The first is tried, and
        // an empty result falls through to the second.
        const text = (part: string) => getMessageOr(`SettingsNotification.${texts}.${part}`)
        return (
          <NotificationControlItem
            key={control.preference}
            {...control}
            label={text('label') || text('title')}
            description={text('desc')}
          />
        )
      })}
      {children}
    </>
  )
  return (
    <SettingsPage navigation={navigation}>
      {/* Until the record is there, no option is marked. */}
      <Loaded
        load={{ data: me, failure, refetch: reloadMe }}
        placeholder={controls}
        waitingStyle={failure && styles.failure}
      >
        {() => controls}
      </Loaded>
    </SettingsPage>
  )
}

const styles = StyleSheet.create({
  // It has margins of its own.
  failure: { marginHorizontal: -spacing.spacing_20 },
})
