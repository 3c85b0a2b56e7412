import { useNavigation } from '@react-navigation/native'
import { StyleSheet, Text, View } from 'react-native'
import { navigationReset } from '@/core/navigation/navigation'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { getMessage } from '@/i18n/getMessage'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

const line = { en: 'This screen is not available yet.', ko: '아직 준비 중인 화면입니다.' }

/** In place of a screen that isn't built yet. */
export function PendingScreen({ name }: { name: string }) {
  const { colors, typography } = useAppTheme()
  const navigation = useNavigation()
  // The very first start opens one of these, with neither tabs nor a way back.
  const isDeadEnd = !navigation.getParent() && !navigation.canGoBack()
  return (
    <View style={styles.screen} testID={`pending-${name}`}>
      <Text allowFontScaling={false} style={[typography.bodyMedium1, { color: colors.Gray02 }]}>
        {line[currentLanguageCode()]}
      </Text>
      {isDeadEnd && (
        <ZelButton
          type="primary"
          text={getMessage('Guide.Guide.start.btn')}
          onPress={navigationReset}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 30, gap: 20 },
})
