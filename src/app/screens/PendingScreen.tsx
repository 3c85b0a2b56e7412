import { StyleSheet, Text, View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { currentLanguageCode } from '@/i18n/currentLanguage'

const line = { en: 'This screen is not available yet.', ko: '아직 준비 중인 화면입니다.' }

/** In place of a screen that isn't built yet. */
export function PendingScreen({ name }: { name: string }) {
  const { colors, typography } = useAppTheme()
  return (
    <View style={styles.screen} testID={`pending-${name}`}>
      <Text allowFontScaling={false} style={[typography.bodyMedium1, { color: colors.Gray02 }]}>
        {line[currentLanguageCode()]}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 30 },
})
