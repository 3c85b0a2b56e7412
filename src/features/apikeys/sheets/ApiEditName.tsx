import { useState } from 'react'
import { MAX_API_NAME_LENGTH } from '@/core/config/constants'
import type { ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { sendEvent, useLogEnterPageInModal } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { ActionButtons } from '@/ui/ActionButtons/ActionButtons'
import { ModalTitle } from '@/ui/ModalTitle/ModalTitle'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'
import { ZelTitle } from '@/ui/ZelTitle/ZelTitle'
import { useIsKeyChanging } from '../queries/changes'
import { useKeyChange } from './useKeyChange'

/** By so much a name may be too long, so that its counter can say so. */
const ROOM = 2

export function ApiEditName({ api, close }: { api: ApiKeyRecord; close: () => void }) {
  const [name, setName] = useState(api.name ?? '')
  const isBusy = useIsKeyChanging(api.key_id)
  const change = useKeyChange(api, close)
  const title = getMessage('ApiList.ApiBottom.ApiEdit.name.title')
  useLogEnterPageInModal('Edit API Name', 'API detail')

  const save = () => {
    sendEvent('edit_api_in_api_detail__confirm_save')
    void change({ name })
  }
  return (
    <>
      <ModalTitle title={getMessage('ApiList.ApiBottomViewer.fail.updateApiName.title')} />
      <ZelTitle title={title} isCountingLetters countValue={name} minLength={0} />
      <ZelTextInput
        aria-label={title}
        placeholder={getMessage('ApiList.ApiBottom.ApiEdit.name.placeholder')}
        value={name}
        onChangeText={setName}
        editable={!isBusy}
        maxLength={MAX_API_NAME_LENGTH + ROOM}
        autoCapitalize="none"
        returnKeyType="done"
      />
      <ActionButtons
        cancelText={getMessage('ApiList.ApiBottom.ApiEdit.cancel.title')}
        onCancel={close}
        text={getMessage('ApiList.ApiBottom.ApiEdit.name.save.title')}
        isBusy={isBusy}
        onPress={name.length > MAX_API_NAME_LENGTH ? undefined : save}
      />
    </>
  )
}
