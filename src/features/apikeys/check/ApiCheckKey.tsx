import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import type { ApiKeyInput } from '@/core/exchanges/apiKeys'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useScreenTitle } from '@/ui/shared/useScreenTitle'
import { ZelImageViewer } from '@/ui/ZelImageViewer/ZelImageViewer'
import { guidePicturesOf } from '../shared/guidePictures'
import { ApiCheckProvider } from './ApiCheckContext'
import { ApiCheckError } from './ApiCheckError'
import { ApiCheckFailed } from './ApiCheckFailed'
import { ApiCheckLoading } from './ApiCheckLoading'
import { ApiCheckSuccess } from './ApiCheckSuccess'
import { useApiKeyCheck } from './useApiKeyCheck'

type Props = ScreenProps<'ApiCheckKey'>

/** Checks a key that was typed in and registers it. */
export function ApiCheckKey({ route, navigation }: Props) {
  // A second press on "Register" brings the same key once more.
  const [keyInfo] = useState(route.params?.keyInfo)
  useLogEnterPage('ApiCheckKey')
  return keyInfo ? <KeyCheck keyInfo={keyInfo} navigation={navigation} /> : null
}

function KeyCheck({ keyInfo, navigation }: { keyInfo: ApiKeyInput } & Pick<Props, 'navigation'>) {
  const check = useApiKeyCheck(navigation, keyInfo)
  const [isImageVisible, setIsImageVisible] = useState(false)
  useScreenTitle(navigation, getMessage(`ApiList.ApiCheck.title.${check.screen}`))

  const openGuideImage = () => {
    sendEvent('api_create__guide_permission_button_pressed')
    setIsImageVisible(!isImageVisible)
  }
  const images = guidePicturesOf(check.exchange)

  return (
    <ApiCheckProvider
      value={{ ...check, openGuideImage: images.length > 0 ? openGuideImage : undefined }}
    >
      <ScrollView contentContainerStyle={styles.content}>
        {check.screen === 'loading' && <ApiCheckLoading />}
        {check.screen === 'success' && (
          <ApiCheckSuccessContainer canAdd={check.keyCheckedRes.can_add} />
        )}
        {check.screen === 'error' && <ApiCheckError />}
      </ScrollView>
      <ZelImageViewer
        images={images}
        visible={isImageVisible}
        animationType="slide"
        onRequestClose={openGuideImage}
      />
    </ApiCheckProvider>
  )
}

const ApiCheckSuccessContainer = ({ canAdd }: { canAdd: boolean }) =>
  canAdd ? <ApiCheckSuccess /> : <ApiCheckFailed />

const styles = StyleSheet.create({
  content: {
    ...phoneWide,
    flexGrow: 1,
    alignItems: 'center',
    gap: spacing.spacing_20,
    padding: spacing.spacing_20,
    paddingTop: spacing.spacing_50,
  },
})
