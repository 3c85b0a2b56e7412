import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { serviceLinks } from '@/core/config/serviceLinks'
import type { ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { useExchange } from '@/core/exchanges/exchanges'
import { openIntercom } from '@/core/links/openWeb'
import { sendEvent, useLogEnterPageInModal } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { ActionButtons } from '@/ui/ActionButtons/ActionButtons'
import { ModalTitle } from '@/ui/ModalTitle/ModalTitle'
import { usePrivateScreen } from '@/ui/shared/usePrivateScreen'
import { Text } from '@/ui/Text/Text'
import { ZelTitle } from '@/ui/ZelTitle/ZelTitle'
import { useIsKeyChanging } from '../queries/changes'
import { KeyField } from '../shared/KeyField'
import { keyLabelsOf } from '../shared/keyLabels'
import { KeyLine } from '../shared/KeyLine'
import { useKeyChange } from './useKeyChange'

/** Puts a new key of the same exchange account in the place of an old one, whose data stays. */
export function ApiEditKey({ api, close }: { api: ApiKeyRecord; close: () => void }) {
  const [accessKey, setAccessKey] = useState('')
  const [secretKey, setSecretKey] = useState('')
  const [passPhrase, setPassPhrase] = useState('')
  const isBusy = useIsKeyChanging(api.key_id)
  const change = useKeyChange(api, close)
  const field = { editable: !isBusy }
  const labels = keyLabelsOf(api.exchange)
  const needsPassPhrase = useExchange(api.exchange)?.pass_phrase
  useLogEnterPageInModal('Edit API Key', 'API detail')
  usePrivateScreen()

  const seeGuides = () => {
    sendEvent('edit_api_in_api_detail__guide')
    openIntercom(serviceLinks.apiKeyGuides)
  }
  const save = () => {
    sendEvent('edit_api_in_api_detail__confirm_save')
    void change({
      ...(accessKey !== api.api_key && { access_key: accessKey }),
      secret_key: secretKey,
      ...(passPhrase && { pass_phrase: passPhrase }),
    })
  }
  return (
    <>
      <ModalTitle title={getMessage('ApiList.ApiBottom.ApiEdit.update.key.title')} />
      <KeyLine keyId={api.key_id} />
      <Text font="bodySmall" color="Gray02">
        {getMessage('ApiList.ApiBottom.ApiEdit.update.key.dsc')}
        <Text font="bodySmall" style={styles.link} onPress={seeGuides} suppressHighlighting>
          {getMessage('ApiList.ApiBottom.ApiEdit.update.key.guide')}
        </Text>
      </Text>
      <Labelled {...field} title={labels.publicKey} value={accessKey} onChangeText={setAccessKey} />
      <Labelled
        {...field}
        title={labels.secretKey}
        value={secretKey}
        onChangeText={setSecretKey}
        isSecret
      />
      {needsPassPhrase && (
        <Labelled
          {...field}
          title={getMessage('ApiList.ApiBottom.ApiEdit.passPhrase.title')}
          value={passPhrase}
          onChangeText={setPassPhrase}
          isSecret
          isPassPhrase
        />
      )}
      <ActionButtons
        cancelType="fill"
        cancelText={getMessage('ApiList.ApiBottom.ApiEdit.cancel.title')}
        onCancel={close}
        text={getMessage('ApiList.ApiBottom.ApiEdit.save.title')}
        isBusy={isBusy}
        onPress={accessKey && secretKey ? save : undefined}
      />
    </>
  )
}

type FieldProps = {
  title: string
  value: string
  editable: boolean
  onChangeText: (text: string) => void
  isSecret?: boolean
  isPassPhrase?: boolean
}

const Labelled = ({ title, ...field }: FieldProps) => (
  <View style={styles.field}>
    <ZelTitle title={title} />
    <KeyField placeholder={title} {...field} />
  </View>
)

const styles = StyleSheet.create({
  link: { textDecorationLine: 'underline' },
  field: { gap: spacing.spacing_05 },
})
