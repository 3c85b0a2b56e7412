import { useFocusEffect } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { breakTouches } from '@/ui/platform/TouchBreak'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { ZelBottomGradientBackground } from '@/ui/ZelBottomGradientBackground/ZelBottomGradientBackground'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

type Props = {
  children: ReactNode
  onRefresh: () => unknown
  /** Only greys the way on: a press has something to say. */
  isNextGrey: boolean
  isBusy?: boolean
  onNext: () => void
}

/** The first step to a new leader or a new copy: long, with the way on always in sight. */
export function KeyChoice({ children, onRefresh, isNextGrey, isBusy = false, onNext }: Props) {
  const refreshing = useOneAtATime()
  // It has come under the finger that has just pressed "Back" on the next step.
  useFocusEffect(breakTouches)
  return (
    <View style={styles.screen}>
      <ScrollView
        refreshControl={
          <RefreshControl
            refreshing={refreshing.isRunning}
            onRefresh={() => void refreshing.run(async () => void (await onRefresh()))}
          />
        }
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      <ZelBottomGradientBackground containerStyle={styles.bottom}>
        <ZelButton
          type="primary"
          text={getMessage('LeaderCreate.SelectKey.nextBtn.title')}
          disabled={isNextGrey}
          isLoading={isBusy}
          onPress={isBusy ? undefined : onNext}
        />
      </ZelBottomGradientBackground>
    </View>
  )
}

// The button with the room around it.
const BOTTOM = 130

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: {
    ...phoneWide,
    gap: spacing.spacing_15,
    padding: spacing.spacing_20,
    paddingBottom: BOTTOM,
  },
  bottom: { ...phoneWide, position: 'absolute', bottom: 0 },
})
