import { QueryClientProvider } from '@tanstack/react-query'
import { useState, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { deviceInfo } from '@/core/device/deviceInfo'
import { httpClient } from '@/core/http/client'
import { queryClient } from '@/core/query/queryClient'
import { currentLanguageCode } from '@/i18n/currentLanguage'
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
  return (
    <QueryClientProvider client={queryClient}>
      <GestureHandlerRootView style={styles.fill}>
        {beside}
        <SafeAreaProvider>{children}</SafeAreaProvider>
      </GestureHandlerRootView>
    </QueryClientProvider>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
