import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { SCREEN } from '@/app/routes'
import type { ApiKeyInput } from '@/core/exchanges/apiKeys'
import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import { sendEvent } from '@/core/telemetry/events'
import { usePrivateScreen } from '@/ui/shared/usePrivateScreen'
import { ApiCreateGuide } from '../guides/ApiCreateGuide'
import { useMyKeys } from '../queries/myKeys'
import { useApiCreate, type ApiCreateContextValue } from './ApiCreateContext'
import { ApiCreateInput, type TypedKey } from './ApiCreateInput'
import { ApiCreateIpAddress } from './ApiCreateIpAddress'
import { ApiCreateRegister } from './ApiCreateRegister'

const emptyKeys = { accessKey: '', privateKey: '', passPhrase: '' }

/** The form for a key that the user has made at the exchange. */
export function ApiCreateManual() {
  const context = useApiCreate()
  return context && <KeyForm {...context} />
}

function KeyForm({ route: { params }, exchange, isExistExchangeIp }: ApiCreateContextValue) {
  const [typed, setTyped] = useState<TypedKey>({ name: '', ...emptyKeys })
  const [isCheckedIp, setIsCheckedIp] = useState(false)
  const [isFailedCheck, setIsFailedCheck] = useState(false)
  usePrivateScreen()

  // The check of the keys comes back with new parameters, which may say the same as the last ones.
  const [seenParams, setSeenParams] = useState<typeof params>()
  if (params !== seenParams) {
    setSeenParams(params)
    if (params?.isReset) setTyped({ ...typed, ...emptyKeys })
    else if (params?.isFailed) setIsFailedCheck(true)
  }

  // Whoever went back while a key was being connected finds its secret gone once it is.
  const { keys } = useMyKeys()
  const [seenKeys, setSeenKeys] = useState(keys)
  if (keys !== seenKeys) {
    setSeenKeys(keys)
    if (keys?.some(key => key.exchange === exchange.name && key.api_key === typed.accessKey))
      setTyped({ ...typed, ...emptyKeys })
  }

  const keyInfo = { exchange: exchange.name, ...typed }
  const { isActiveRegisterButton, handleRegister } = useApiCreateManual(
    exchange,
    keyInfo,
    isCheckedIp,
    isFailedCheck,
  )
  return (
    <>
      <ApiCreateInput
        exchange={exchange}
        typed={typed}
        isFailedCheck={isFailedCheck}
        onChange={change => {
          if (!('name' in change)) setIsFailedCheck(false)
          setTyped(known => ({ ...known, ...change }))
        }}
      />
      {isExistExchangeIp && (
        <ApiCreateIpAddress
          exchange={exchange}
          isCheckedIp={isCheckedIp}
          setIsCheckedIp={setIsCheckedIp}
        />
      )}
      <ApiCreateRegister
        exchange={exchange}
        handleRegister={handleRegister}
        isActiveRegisterButton={isActiveRegisterButton}
      />
      <ApiCreateGuide exchange={exchange} />
    </>
  )
}

function useApiCreateManual(
  { name, ip, pass_phrase }: ExchangeRecord,
  keyInfo: ApiKeyInput,
  isCheckedIp: boolean,
  isFailedCheck: boolean,
) {
  const navigation = useNavigation()
  const { accessKey, privateKey, passPhrase } = keyInfo
  const isWhole = Boolean(accessKey && privateKey && (passPhrase || !pass_phrase))
  const isActiveRegisterButton = isWhole && (isCheckedIp || !ip) && !isFailedCheck

  const handleRegister = () => {
    if (!isActiveRegisterButton) return
    sendEvent('api_create__confirm', { exchange: name })
    navigation.navigate(SCREEN.ApiCheckKey, { keyInfo })
  }
  return { isActiveRegisterButton, handleRegister }
}
