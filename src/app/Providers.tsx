import { QueryClientProvider } from '@tanstack/react-query'
import { useState, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { deviceInfo } from '@/core/device/deviceInfo'
import { httpClient } from '@/core/http/client'
import { queryClient } from '@/core/query/queryClient'
import { useStoredString } from '@/core/storage/bindings'
import { StorageKeys } from '@/core/storage/storageKeys'
import { ThemeProvider } from '@/core/theme/useAppTheme'
import { currentLanguageCode, getSystemLanguage } from '@/i18n/currentLanguage'
import { reloadGlobalLanguage } from '@/i18n/language'

/** The first screen's texts and the first requests need these, so they are there before any child is drawn. */
function applyLanguageAndHeaders() {
  reloadGlobalLanguage(currentLanguageCode())
  httpClient.setHeader('source', 'android')
  httpClient.setHeader('mobile-os', 'android')
  httpClient.setHeader('app-version', deviceInfo.versionName)
}

/** What everything on the screen stands in. `beside` is drawn first, and shows nothing. */
export function Providers({ beside, children }: { beside?: ReactNode; children: ReactNode }) {
  useState(applyLanguageAndHeaders)
  const [language] = useStoredString(StorageKeys.Language)
  return (
    <QueryClientProvider client={queryClient}>
      <GestureHandlerRootView style={styles.fill}>
        {beside}
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          {/* Texts are looked up while drawing and kept: another language draws everything anew. */}
          <ThemeProvider key={language || getSystemLanguage().code}>{children}</ThemeProvider>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </QueryClientProvider>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
