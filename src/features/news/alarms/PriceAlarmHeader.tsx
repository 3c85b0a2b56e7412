/*
 * Draws the title row above each part of the alarm list, with one link at its right. Over the
 * active alarms the link calls the owner's addAlert; over the triggered ones it asks for
 * confirmation and then clears through the alarm queries.
 */
import { StyleSheet, View } from 'react-native'
import { Alert } from '@/core/feedback/Alert'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { clearAlarms, sortSwitched, useCanClear } from '../queries/priceAlarms'

export type AlarmSection = 'active' | 'triggered'

function clear() {
  // A falsy result ends it here, before the alert. Past this point nothing is deleted yet either:
  // clearAlarms runs only from the alert's button.
  if (!sortSwitched()) return
  Alert.show({
    pageName: 'priceAlarmList_delete_all',
    type: 'optional',
    title: getMessage('info.title'),
    message: getMessage('PriceAlarm.PriceAlarmList.alert.desc'),
    optionalButton: { onPress: () => void clearAlarms() },
  })
}

type Props = {
  section: AlarmSection
  addAlert: () => void
}

/** The title of a part of the list, and what can be done there. */
export function PriceAlarmHeader({ section, addAlert }: Props) {
  // Read for both sections, as a hook can't be called conditionally, though only the triggered
  // header uses it. While it is false, that link has no handler.
  const canClear = useCanClear()
  const isActive = section === 'active'
  return (
    <View style={[styles.header, { paddingTop: isActive ? 15 : 25 }]}>
      <Text role="heading" aria-level={2} font="bodyTitle">
        {getMessage(`PriceAlarm.PriceAlarmList.list.${isActive ? 'active' : 'previous'}.title`)}
      </Text>
      {isActive ? (
        <TextLink
          text={getMessage('PriceAlarm.PriceAlarmList.list.active.add')}
          onPress={addAlert}
        />
      ) : (
        <TextLink
          text={getMessage('PriceAlarm.PriceAlarmList.PriceAlarmHeader.deleteAll.title')}
          color="Gray02"
          onPress={canClear ? clear : undefined}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingBottom: 5,
  },
})
