import { atom } from 'jotai'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { Popup, type PopupOptions } from '@/core/feedback/Popup'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { rounded, spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { CloseButton } from '../platform/CloseButton'
import { DialogCard } from '../platform/DialogCard'
import { DialogScroll } from '../platform/DialogScroll'
import { ModalWindow } from '../platform/ModalWindow'
import { Text } from '../Text/Text'
import { ZelButton } from '../ZelButton/ZelButton'

const shown = atom<PopupOptions | undefined>(undefined)

function close() {
  const popup = cellStore.get(shown)
  cellStore.set(shown, undefined)
  popup?.onDismiss?.()
}

const drop = () => cellStore.set(shown, undefined)

const runAndClose = (action?: () => void) => () => {
  // Keys still reach the buttons while the window fades out, and an action must not run twice.
  if (!cellStore.get(shown)) return
  action?.()
  close()
}

/** The app's one popup. Everyone else calls `Popup`. */
export function ZelPopup() {
  const current = useCell(shown)

  useEffect(
    () => Popup.setRef({ show: options => cellStore.set(shown, options), hide: close, drop }),
    [],
  )

  return (
    <ModalWindow
      content={current}
      onTouchOutside={current?.touchable === false ? undefined : close}
      label={current?.title || current?.message}
      style={styles.window}
    >
      {popup => (
        <DialogCard>
          <DialogScroll contentStyle={styles.texts}>
            <View style={styles.head}>
              <Text font="bodyTitle" style={styles.title}>
                {popup.title}
              </Text>
              <CloseButton size={15} onPress={close} />
            </View>
            {popup.message ? <Text color="Gray02">{popup.message}</Text> : null}
          </DialogScroll>
          {popup.type === 'column' ? <ColumnButtons {...popup} /> : <RowButtons {...popup} />}
        </DialogCard>
      )}
    </ModalWindow>
  )
}

function RowButtons({ rowButton = {} }: PopupOptions) {
  const { confirmText, cancelText, confirmStyle, onPress, onCancel } = rowButton
  return (
    <View style={styles.row}>
      <ZelButton
        type="fill"
        widthSize="full"
        text={cancelText ?? getMessage('Popup.cancel.button.title')}
        onPress={runAndClose(onCancel)}
        containerStyle={styles.rowButton}
      />
      <ZelButton
        type="primary"
        widthSize="full"
        text={confirmText ?? getMessage('Popup.confirm.button.title')}
        onPress={runAndClose(onPress)}
        containerStyle={[styles.rowButton, confirmStyle]}
      />
    </View>
  )
}

function ColumnButtons({ columnButtons }: PopupOptions) {
  if (!columnButtons) return null
  return (
    <View style={styles.column}>
      {columnButtons.map(({ text, style, underlayStyle, onPress }, at) => (
        <ZelButton
          key={at}
          type={at === columnButtons.length - 1 ? 'primary' : 'fill'}
          text={text}
          underlayStyle={underlayStyle}
          onPress={runAndClose(onPress)}
          containerStyle={style}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  window: { justifyContent: 'center', padding: spacing.spacing_30 },
  texts: { gap: spacing.spacing_20, padding: spacing.spacing_20 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.spacing_15 },
  title: { flex: 1 },
  row: { flexDirection: 'row' },
  rowButton: { borderRadius: rounded.radius_none },
  column: { gap: spacing.spacing_10, padding: spacing.spacing_20 },
})
