import { QueryClientProvider } from '@tanstack/react-query'
import { useState, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { windowMetrics } from '@/core/device/windowMetrics'
import { timeZone } from '@/core/display/timeZone'
import { queryClient } from '@/core/query/queryClient'
import { useStoredString } from '@/core/storage/bindings'
import { StorageKeys } from '@/core/storage/storageKeys'
import { ThemeProvider } from '@/core/theme/useAppTheme'
import { currentLanguageCode, getSystemLanguage, knownLanguage } from '@/i18n/currentLanguage'
import { reloadGlobalLanguage } from '@/i18n/language'
import { DrawnLocale } from '@/i18n/memoCache'
import { useOverTime } from '@/ui/shared/useOverTime'

/** What everything on the screen stands in. `beside` is drawn first, and shows nothing. */
export function Providers({ beside, children }: { beside?: ReactNode; children: ReactNode }) {
  // The first texts need it, so it is there before any child is drawn.
  useState(() => reloadGlobalLanguage(currentLanguageCode()))
  const [stored] = useStoredString(StorageKeys.Language)
  const language = knownLanguage(stored) ?? getSystemLanguage().code
  const zone = useOverTime(timeZone)
  return (
    <QueryClientProvider client={queryClient}>
      <GestureHandlerRootView style={styles.fill}>
        {beside}
        <SafeAreaProvider initialMetrics={windowMetrics}>
          <DrawnLocale value={`${language} ${zone}`}>
            <ThemeProvider>{children}</ThemeProvider>
          </DrawnLocale>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </QueryClientProvider>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
