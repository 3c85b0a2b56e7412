import { atom } from 'jotai'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { Alert, type AlertOptions } from '@/core/feedback/Alert'
import { currentRouteKey, navigationRef } from '@/core/navigation/navigation'
import { signedInId, whenCurrent } from '@/core/session/currentUser'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { useCovers } from '@/core/state/useCovers'
import { sendAlertOpenLog, sendEvent } from '@/core/telemetry/events'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { DialogCard } from '../platform/DialogCard'
import { DialogScroll } from '../platform/DialogScroll'
import { ModalWindow } from '../platform/ModalWindow'
import { Text } from '../Text/Text'
import { ZelButton } from '../ZelButton/ZelButton'

// One alert is shown, and one waits beside those that are owed. They change at once, not with the next
// draw, so that an action which raises the next alert finds the last one gone.
type Raised = AlertOptions & { userId: string; screen?: string }
const alerts = atom<{ current?: Raised; waiting: readonly Raised[] }>({ waiting: [] })
const PAUSE = 300

const textsOf = ({ title, message }: AlertOptions) => ({ title, desc: message })

/** The alert whose button was pressed: it is as good as gone, and what its action raises is new. */
let answered: AlertOptions | undefined

/** The same news twice is one alert, unless somebody waits for its end. */
const says = (options: AlertOptions) => (alert?: AlertOptions) =>
  alert !== undefined &&
  alert !== answered &&
  !options.onDismiss &&
  alert.pageName === options.pageName &&
  alert.title === options.title &&
  alert.message === options.message

const isLeft = (alert?: Raised) => alert?.screen !== undefined && alert.screen !== currentRouteKey()

/** What only speaks of a screen goes with it, whether it is shown or waits. */
function leaveScreen() {
  if (cellStore.get(alerts).waiting.some(isLeft)) {
    cellStore.set(alerts, now => ({ ...now, waiting: now.waiting.filter(alert => !isLeft(alert)) }))
  }
  if (isLeft(cellStore.get(alerts).current)) close()
}

function show(options: AlertOptions) {
  const { current, waiting } = cellStore.get(alerts)
  if ([current, ...waiting].some(says(options))) return
  sendAlertOpenLog(options.pageName, textsOf(options))
  const screen = options.isOfScreen ? currentRouteKey() : undefined
  // Who waits for an alert's end would else wait for ever.
  const owed = waiting.filter(alert => alert.isOwed || alert.onDismiss)
  const raised = { ...options, screen, userId: signedInId() }
  cellStore.set(alerts, { current, waiting: [...owed, raised] })
}

function close() {
  const { current, waiting } = cellStore.get(alerts)
  if (!current) return
  sendEvent(`${current.pageName}__dismissed`, textsOf(current))
  cellStore.set(alerts, { waiting })
  current.onDismiss?.()
}

/** Above another screen than the one that asked, a question would be answered for something else. */
function withdrawQuestion() {
  if (cellStore.get(alerts).current?.optionalButton) close()
}

function withdrawOutdated(pageName: string) {
  const { current } = cellStore.get(alerts)
  if (current?.pageName === pageName && current.isOutdated?.()) close()
}

function drop() {
  const { current, waiting } = cellStore.get(alerts)
  if (current) sendEvent(`${current.pageName}__dismissed`, textsOf(current))
  cellStore.set(alerts, { waiting: [] })
  // What an account is owed it hears once it is back.
  for (const alert of current ? [current, ...waiting] : waiting) {
    if (alert.isOwed && alert.userId) void whenCurrent(alert.userId).then(() => show(alert))
  }
}

// Keys still reach the buttons while the window fades out, and an action must not run twice.
const isClosed = () => !cellStore.get(alerts).current

function confirm(alert: AlertOptions) {
  if (isClosed()) return
  answered = alert
  sendEvent(`${alert.pageName}__confirm_pressed`, textsOf(alert))
  alert.onPress?.()
  alert.optionalButton?.onPress?.()
  close()
}

function cancel(alert: AlertOptions) {
  if (isClosed()) return
  answered = alert
  sendEvent(`${alert.pageName}__cancel_pressed`, textsOf(alert))
  alert.optionalButton?.onCancel?.()
  close()
}

/** The app's one alert dialog. Everyone else calls `Alert`. */
export function ZelAlert() {
  const styles = useThemeStyleSheet(createStyles)
  const { current, waiting } = useCell(alerts)
  useCovers(waiting.length > 0)

  useEffect(() => navigationRef.addListener('state', leaveScreen), [])
  useEffect(() => Alert.setRef({ show, hide: close, drop, withdrawQuestion, withdrawOutdated }), [])
  useEffect(() => {
    const [next, ...rest] = waiting
    if (current || !next) return
    const present = () =>
      cellStore.set(alerts, { current: next.isOutdated?.() ? undefined : next, waiting: rest })
    const timer = setTimeout(present, PAUSE)
    return () => clearTimeout(timer)
  }, [current, waiting])

  return (
    <ModalWindow
      content={current}
      onTouchOutside={current?.touchable === false ? undefined : close}
      label={current?.title || current?.message}
      style={styles.window}
    >
      {alert => (
        <DialogCard>
          <AlertTexts {...alert} />
          <AlertButtons {...alert} />
        </DialogCard>
      )}
    </ModalWindow>
  )
}

function AlertTexts({ title, message }: AlertOptions) {
  const styles = useThemeStyleSheet(createStyles)
  return (
    <DialogScroll contentStyle={styles.texts}>
      {title ? (
        <Text numberOfLines={2} font="bodyTitle" style={styles.centred}>
          {title}
        </Text>
      ) : null}
      {message ? (
        <Text color="Gray02" style={styles.centred}>
          {message}
        </Text>
      ) : null}
    </DialogScroll>
  )
}

function AlertButtons(alert: AlertOptions) {
  const styles = useThemeStyleSheet(createStyles)
  const { type = 'default', optionalButton, touchable = true } = alert
  const confirmText = getMessage('Alert.confirm.button.title')

  if (type === 'optional' && optionalButton) {
    const isRow = optionalButton.type !== 'column'
    const widthSize = isRow ? 'full' : undefined
    return (
      <View style={isRow && styles.row}>
        <ZelButton
          type="fill"
          widthSize={widthSize}
          text={optionalButton.cancelText ?? getMessage('Alert.cancel.button.title')}
          onPress={() => cancel(alert)}
          containerStyle={styles.button}
        />
        <ZelButton
          type="fill"
          widthSize={widthSize}
          text={optionalButton.confirmText ?? confirmText}
          onPress={() => confirm(alert)}
          textStyle={[styles.confirm, optionalButton.textStyle, optionalButton.confirmTextStyle]}
          containerStyle={[
            styles.button,
            isRow ? styles.besideCancel : styles.belowCancel,
            optionalButton.confirmContainerStyle,
          ]}
        />
      </View>
    )
  }
  // Without buttons a touch has to be able to close it.
  if (type === 'optional' && touchable) return null
  return (
    <ZelButton
      type="fill"
      text={confirmText}
      onPress={() => confirm(alert)}
      containerStyle={styles.button}
    />
  )
}

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    window: { justifyContent: 'center', padding: spacing.spacing_30 },
    texts: {
      gap: spacing.spacing_05,
      paddingHorizontal: spacing.spacing_20,
      paddingVertical: 25,
    },
    centred: { textAlign: 'center' },
    row: { flexDirection: 'row' },
    button: { borderRadius: rounded.radius_none },
    confirm: { ...typography.bodyMedium1_Bold, color: colors.Primary_Shade },
    // The line comes out of the button's padding, so that both are equally wide.
    besideCancel: {
      borderLeftWidth: 1,
      borderColor: colors.Gray07,
      paddingLeft: spacing.spacing_10 - 1,
    },
    belowCancel: { borderTopWidth: 1, borderColor: colors.Gray07 },
  })
