/*
 * Offers four trials, each a line of text with a button: adding a widget to the home screen,
 * resetting a stored flag, and opening two links of the app through openWeb. The flag comes from
 * storage and its text follows each change, while the widget count is read when the page opens.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { openWeb } from '@/core/links/openWeb'
import { useStoredBoolean } from '@/core/storage/bindings'
import { StorageKeys } from '@/core/storage/storageKeys'
import { spacing } from '@/core/theme/theme'
import { addWidgetToHomeScreen, getCountWidgetsAndroid } from '@/core/widget/widget'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { SettingsPage } from '../shared/SettingsPage'

/** A few features of the device, to be tried by whoever works on the app. */
export function TestContainer({ navigation }: ScreenProps<'TestContainer'>) {
  // Nothing stored reads as false, and the button below writes false, so the two cases look the
  // same on this page.
  const [hasSeenWidget = false, setHasSeenWidget] = useStoredBoolean(StorageKeys.ShowAddWidget)
  // The function itself is passed, not its result, so React calls it for the first render only. A
  // widget added while the page is open does not change the number shown.
  const [widgetCount] = useState(getCountWidgetsAndroid)
  return (
    <SettingsPage navigation={navigation}>
      <Trial
        text={`Widget 개수 ${widgetCount}`}
        button="위젯 추가하기"
        onPress={() => void addWidgetToHomeScreen()}
      />
      <Trial
        text={`봄 여부  ${hasSeenWidget}`}
        button="저장소 삭제하기"
        onPress={() => setHasSeenWidget(false)}
      />
      <Trial
        text="Update To Store"
        button="Store"
        onPress={() => void openWeb('qor://?link=update_store')}
      />
      <Trial
        text="Go To intercom"
        button="Store"
        onPress={() => void openWeb('qor://?link=open_intercom')}
      />
    </SettingsPage>
  )
}

/**
 * Both texts are shown as given; they are not message keys.
 */
type TrialProps = { text: string; button: string; onPress: () => void }

/**
 * The text takes the width that the button leaves, so buttons of different widths still end at the
 * same edge.
 */
const Trial = ({ text, button, onPress }: TrialProps) => (
  <View style={styles.row}>
    <Text style={styles.text}>{text}</Text>
    <ZelButton
      type="primary"
      heightSize="small"
      widthSize="content"
      text={button}
      onPress={onPress}
    />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  text: { flex: 1 },
})
