import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebView } from 'react-native-webview'
import { NoAnswerError } from '@/core/http/client'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { LoadFailed } from '../ApiErrorView/LoadFailed'
import { Loading } from '../Loading/Loading'

/** A web page inside the app. It gets no files of the device, and hands other apps' links to the system. */
export function WebPage({ url }: { url: string }) {
  const { colors } = useAppTheme()
  const page = useRef<WebView>(null)
  const cover = [StyleSheet.absoluteFill, styles.cover, { backgroundColor: colors.Background }]
  return (
    <WebView
      ref={page}
      source={{ uri: url }}
      originWhitelist={['http://*', 'https://*']}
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
