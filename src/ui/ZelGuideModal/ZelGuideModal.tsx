import { atom } from 'jotai'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { GuideModal, type GuideOptions } from '@/core/feedback/GuideModal'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { rounded, spacing } from '@/core/theme/theme'
import { CloseButton } from '../platform/CloseButton'
import { DialogCard } from '../platform/DialogCard'
import { DialogScroll } from '../platform/DialogScroll'
import { ModalWindow } from '../platform/ModalWindow'
import { Text } from '../Text/Text'

const shown = atom<GuideOptions | undefined>(undefined)
const hide = () => cellStore.set(shown, undefined)

/** A card that explains something and goes at the next touch. Everyone else calls `GuideModal`. */
export function ZelGuideModal() {
  const guide = useCell(shown)

  useEffect(() => GuideModal.setRef({ show: options => cellStore.set(shown, options), hide }), [])

  return (
    <ModalWindow
      content={guide}
      onTouchOutside={hide}
      label={guide?.title || guide?.message}
      style={styles.window}
    >
      {({ title, message }) => (
        <DialogCard style={styles.card}>
          <View style={styles.head}>
            <Text numberOfLines={2} font="bodyMedium2_Bold" style={styles.title}>
              {title}
            </Text>
            <CloseButton size={20} onPress={hide} />
          </View>
          <DialogScroll>
            <Text font="bodyLarge" color="Gray02">
              {message}
            </Text>
          </DialogScroll>
        </DialogCard>
      )}
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  window: {
    justifyContent: 'flex-end',
    paddingHorizontal: spacing.spacing_15,
    paddingBottom: spacing.spacing_50 + spacing.spacing_30 + spacing.spacing_05,
  },
  card: {
    gap: spacing.spacing_10,
    padding: spacing.spacing_20,
    borderRadius: rounded.radius_05,
  },
  head: { flexDirection: 'row', gap: spacing.spacing_15 },
  title: { flex: 1 },
})
