/*
 * Renders a warning sign, the error text in a box and, only where a refresh callback is given, a
 * button to try again. A press goes through `run`, and `isRunning` drives the look of the button:
 * the label turns transparent, a small spinner lies over it and `aria-busy` is set. The error
 * itself belongs to the parent, so the view goes away once that passes none.
 */
import { StyleSheet, View } from 'react-native'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Loading } from '../Loading/Loading'
import { Pressable } from '../platform/Pressable'
import { useOneAtATime } from '../shared/useOneAtATime'
import { Text } from '../Text/Text'
import { WarningInfo } from '../WarningInfo/WarningInfo'

type Props = {
  error?: string
  /** Loads the content again, where that can help. Until it has ended, there is no other try. */
  onRefresh?: () => unknown
}

/** What stands in place of a content that couldn't be loaded. */
export function ApiErrorView({ error, onRefresh }: Props) {
  const styles = useThemeStyleSheet(createStyles)
  // `onRefresh` has to return its promise for the wait to cover the loading; a callback that
  // returns nothing counts as ended at once.
  const { isRunning, run } = useOneAtATime()
  // Stands after the hooks, since React needs the same hooks in the same order on each render,
  // with or without an error. An empty text counts as no error.
  if (!error) return null
  return (
    <View style={styles.container}>
      <WarningInfo size={120} />
      <View style={styles.box}>
        <Text font="bodyMedium1" color="Gray02" style={styles.error}>
          {error}
        </Text>
      </View>
      {onRefresh && (
        <Pressable
          hitSlop={12}
          activeOpacity={0.5}
          aria-busy={isRunning}
          onPress={() => void run(async () => void (await onRefresh()))}
        >
          <Text font="bodyMedium2_Bold" color="Primary_Shade" style={isRunning && styles.unseen}>
            {getMessage('components.ApiErrorView.tryAgain')}
          </Text>
          {isRunning && (
            <View style={styles.running}>
              <Loading isLoading size={16} />
            </View>
          )}
        </Pressable>
      )}
    </View>
  )
}

/**
 * `unseen` hides the label by opacity instead of removing it, so the button keeps its size under
 * the absolutely placed spinner.
 */
const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    container: {
      alignItems: 'center',
      padding: spacing.spacing_15,
      borderRadius: rounded.radius_05,
    },
    box: {
      marginBottom: spacing.spacing_10,
      padding: spacing.spacing_15,
      borderRadius: rounded.radius_10,
      backgroundColor: colors.Gray09,
    },
    error: { textAlign: 'center' },
    unseen: { opacity: 0 },
    running: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  })
