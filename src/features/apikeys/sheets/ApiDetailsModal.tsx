import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { breakTouches } from '@/ui/platform/TouchBreak'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { useMyKey } from '../queries/myKeys'
import { ApiDetails } from './ApiDetails'
import { ApiDisconnect } from './ApiDisconnect'
import { ApiEditKey } from './ApiEditKey'
import { ApiEditName } from './ApiEditName'

type Props = {
  /** Opened with the id of a key. */
  sheet: Sheet<string>
}

/** A key in detail, and from there its new name, its replacement and its end. */
export const ApiDetailsModal = ({ sheet }: Props) => (
  <ZelBottomSheetModal sheet={sheet} contentStyle={styles.content}>
    {keyId => <Pages keyId={keyId} close={sheet.close} />}
  </ZelBottomSheetModal>
)

/** Puts a new key in the place of one that is ending or has failed. */
export const ApiKeyUpdateModal = ({ sheet }: Props) => (
  <ZelBottomSheetModal sheet={sheet} contentStyle={styles.content}>
    {keyId => <UpdatePage keyId={keyId} close={sheet.close} />}
  </ZelBottomSheetModal>
)

type PageProps = { keyId: string; close: () => void }

/** The key of a sheet, which closes once the key is gone: disconnected here, or elsewhere. */
function useKeyInSheet({ keyId, close }: PageProps) {
  const api = useMyKey(keyId)
  const isGone = !api
  useEffect(() => {
    if (isGone) close()
  }, [isGone, close])
  return api
}

function UpdatePage({ keyId, close }: PageProps) {
  const api = useKeyInSheet({ keyId, close })
  return api && <ApiEditKey api={api} close={close} />
}

const pages = { edit_name: ApiEditName, edit_key: ApiEditKey, delete: ApiDisconnect }

function Pages({ keyId, close }: PageProps) {
  const api = useKeyInSheet({ keyId, close })
  const [page, setPage] = useState<keyof typeof pages>()
  if (!api) return null
  if (page) {
    const Page = pages[page]
    return <Page api={api} close={close} />
  }
  const open = (next: keyof typeof pages) => {
    sendEvent(`api_detail__${next}_page_opened`)
    // The button that ends a key comes up under the finger.
    breakTouches()
    setPage(next)
  }
  return <ApiDetails api={api} close={close} open={open} />
}

const styles = StyleSheet.create({
  content: { padding: spacing.spacing_20, gap: spacing.spacing_15 },
})
