import { atom } from 'jotai'
import { useLayoutEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import appLogo from '@/assets/image/app_logo.png'
import { updates, useUpdateState } from '@/core/device/updates'
import { showToast } from '@/core/feedback/showToast'
import { tellOfFailure } from '@/core/http/results'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { sendEvent, sendEventProcess, sendModalOpenLog } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { UpdateModal } from '@/core/versions/UpdateModal'
import { getMessage } from '@/i18n/getMessage'
import { CloseButton } from '@/ui/platform/CloseButton'
import { DialogCard } from '@/ui/platform/DialogCard'
import { ModalWindow } from '@/ui/platform/ModalWindow'
import { Picture } from '@/ui/platform/Picture'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

const shown = atom<Record<string, unknown> | undefined>(undefined)

function show(options: Record<string, unknown>) {
  sendModalOpenLog('Update')
  cellStore.set(shown, options)
}

function hide() {
  sendEvent('update_modal__close')
  cellStore.set(shown, undefined)
}

const isOpen = (options: Record<string, unknown>) => cellStore.get(shown) === options

function tellThatNothingIsNew(options: Record<string, unknown>) {
  if (!isOpen(options)) return
  hide()
  showToast({ text: getMessage('Settings.AppManagement.latestUser.title') })
}

/** Offers the newest update over the air. Everyone else calls `UpdateModal`. */
export function ZelUpdateModal() {
  const options = useCell(shown)

  useLayoutEffect(() => UpdateModal.setRef({ show, hide }), [])

  return (
    <ModalWindow content={options} label={getMessage('UpdateModal.title')} style={styles.window}>
      {current => <UpdateCard options={current} />}
    </ModalWindow>
  )
}

function UpdateCard({ options }: { options: Record<string, unknown> }) {
  const { isAvailable, isPending, isChecking, isDownloading } = useUpdateState()
  const { isRunning, run } = useOneAtATime()
  // Another card may have begun it, and was closed.
  const isBusy = isRunning || isChecking || isDownloading

  async function update() {
    if (!isAvailable) sendEventProcess('Update_modal__no_update')
    if (!isPending && !(await updates.download())) return tellThatNothingIsNew(options)
    sendEventProcess('Update_modal__success_update')
    // Whoever has closed the card goes on meanwhile: the update comes with the next start.
    if (isOpen(options)) await updates.reload()
  }
  const press = () => {
    if (isBusy) return
    sendEvent('Update_modal__press_update')
    void run(() =>
      update().catch(failure => {
        if (isOpen(options)) tellOfFailure(failure)
      }),
    )
  }

  return (
    <DialogCard style={styles.card}>
      <Picture source={appLogo} style={styles.logo} />
      <View style={styles.texts}>
        <Text font="bodyTitle" style={styles.centred}>
          {getMessage('UpdateModal.title')}
        </Text>
        <Text color="Gray02" style={styles.centred}>
          {getMessage('UpdateModal.dsc')}
        </Text>
      </View>
      <ZelButton
        type="primary"
        text={getMessage('UpdateModal.button')}
        isLoading={isBusy}
        onPress={press}
      />
      <CloseButton size={15} onPress={hide} style={styles.close} />
    </DialogCard>
  )
}

const styles = StyleSheet.create({
  window: { justifyContent: 'center', paddingHorizontal: spacing.spacing_30 },
  card: { gap: spacing.spacing_20, padding: spacing.spacing_20 },
  logo: { width: 60, height: 60, marginTop: spacing.spacing_20, alignSelf: 'center' },
  texts: { gap: spacing.spacing_05 },
  centred: { textAlign: 'center' },
  close: { position: 'absolute', top: spacing.spacing_20, right: spacing.spacing_20 },
})
