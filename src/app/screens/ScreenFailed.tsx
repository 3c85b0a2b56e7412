import { Pressable, StyleSheet, Text, View } from 'react-native'
import { NoAnswerError } from '@/core/http/client'
import { failureText } from '@/core/http/results'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'

type Props = { error: Error; onTryAgain: () => void }

/** In the browser, a screen's code comes over the network when it is first opened. */
const textOf = ({ name }: Error) =>
  failureText(name === 'AsyncRequireError' ? new NoAnswerError() : undefined)

/** Stands on the plainest parts, so that it shows whatever else has failed. */
export function ScreenFailed({ error, onTryAgain }: Props) {
  const { colors, typography } = useAppTheme()
  return (
    <View style={[styles.screen, { backgroundColor: colors.Background }]}>
      <Text
        allowFontScaling={false}
        style={[typography.bodyMedium1, styles.text, { color: colors.Gray02 }]}
      >
        {textOf(error)}
      </Text>
      <Pressable
        role="button"
        onPress={onTryAgain}
        style={[styles.button, { backgroundColor: colors.Primary_Tint01 }]}
      >
        <Text
          allowFontScaling={false}
          style={[typography.bodyMedium1_Bold, { color: colors.Primary_Shade }]}
        >
          {getMessage('components.ApiErrorView.tryAgain')}
        </Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 30, gap: 20 },
  text: { textAlign: 'center' },
  button: { borderRadius: 10, paddingVertical: 12, paddingHorizontal: 20 },
})
