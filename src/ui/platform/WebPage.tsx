import { useReducer, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebView } from 'react-native-webview'
import { inFront } from '@/core/device/nextInFront'
import { NoAnswerError } from '@/core/http/client'
import { openPage } from '@/core/links/openPage'
import { isServicePage } from '@/core/links/servicePages'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { LoadFailed } from '../ApiErrorView/LoadFailed'
import { Loading } from '../Loading/Loading'

// Here no address bar tells whose page it is: any other opens where one does.
function staysHere(address: string) {
  if (isServicePage(address)) return true
  void openPage(address)
  return false
}

/** A page of the service inside the app. It gets no files of the device. */
export function WebPage({ url }: { url: string }) {
  const { colors } = useAppTheme()
  const page = useRef<WebView>(null)
  const [drawing, drawAnew] = useReducer((count: number) => count + 1, 0)
  const cover = [StyleSheet.absoluteFill, styles.cover, { backgroundColor: colors.Background }]
  return (
    <WebView
      key={drawing}
      ref={page}
      source={{ uri: url }}
      // What isn't listed would go to the system unasked.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url: next }) => staysHere(next)}
      // Android doesn't wait long for that answer, and then opens whatever it is.
      onLoadStart={({ nativeEvent }) => {
        if (!isServicePage(nativeEvent.url)) drawAnew()
      }}
      // Android ends the page when it lacks memory, mostly while another app is in front.
      onRenderProcessGone={() => void inFront().then(drawAnew)}
      onOpenWindow={({ nativeEvent }) => void openPage(nativeEvent.targetUrl)}
      allowFileAccess={false}
      javaScriptEnabled
      cacheEnabled
      mediaPlaybackRequiresUserAction
      sharedCookiesEnabled
      allowsInlineMediaPlayback
      allowsBackForwardNavigationGestures
      startInLoadingState
      renderLoading={() => (
        <View style={cover}>
          <Loading isLoading />
        </View>
      )}
      // The library would show its own words, in English, to whoever reads the log as well.
      onError={() => {}}
      renderError={(_domain, _code, description) => (
        <View style={cover}>
          <LoadFailed
            failure={new NoAnswerError(description)}
            onTryAgain={() => page.current?.reload()}
          />
        </View>
      )}
      style={{ backgroundColor: colors.Background }}
    />
  )
}

const styles = StyleSheet.create({ cover: { justifyContent: 'center' } })
