import { useRef, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { ProfileAsset } from '@/core/profiles/profile'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { CaptureArea, type CaptureHandle } from '@/ui/platform/CaptureArea'
import { Pressable } from '@/ui/platform/Pressable'
import { useBottomSheetModal, type Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ZelCheckBox } from '@/ui/ZelCheckBox/ZelCheckBox'
import { CoinCard } from './CoinCard'
import { ShareModal } from './ShareModal'

type Props = {
  /** Opened with the asset as it stood when its card was asked for. */
  sheet: Sheet<ProfileAsset>
}

/** Shows one holding or position as a card, and shares that. */
export function CoinShareModal({ sheet }: Props) {
  const shareSheet = useBottomSheetModal()
  const captureRef = useRef<CaptureHandle>(null)
  const { height } = useWindowDimensions()
  const { bottom } = useSafeAreaInsets()
  // The choices stay for the next coin.
  const [hidesDetails, setHidesDetails] = useState(false)
  const [hidesName, setHidesName] = useState(false)

  const share = () => {
    sendEvent('coin_sharing__share_pressed')
    shareSheet.open()
  }
  return (
    <>
      <ZelBottomSheetModal
        sheet={sheet}
        name="Coin Sharing Modal"
        startsAtTop
        // It begins a fifth below the top, and higher where its content needs that.
        contentStyle={[styles.content, { minHeight: height * 0.8 - bottom }]}
        enablePanDownToClose={false}
      >
        {asset => (
          <>
            <Head onClose={sheet.close} />
            <CaptureArea ref={captureRef}>
              <CoinCard asset={asset} hidesDetails={hidesDetails} hidesName={hidesName} />
            </CaptureArea>
            <View style={styles.toggles}>
              <Toggle
                text={getMessage('ShareCoin.showDetail')}
                isOn={!hidesDetails}
                onPress={() => {
                  sendEvent('coin_sharing__hide_detail')
                  setHidesDetails(!hidesDetails)
                }}
              />
              <Toggle
                text={getMessage('ShareCoin.displayName')}
                isOn={!hidesName}
                onPress={() => {
                  sendEvent('coin_sharing__hide_nickname')
                  setHidesName(!hidesName)
                }}
              />
            </View>
            <View>
              <ZelButton type="primary" text={getMessage('ShareCoin.share')} onPress={share} />
            </View>
          </>
        )}
      </ZelBottomSheetModal>
      <ShareModal
        sheet={shareSheet}
        type="Sharing Coin"
        captureRef={captureRef}
        parentModalHandleClose={sheet.close}
      />
    </>
  )
}

function Head({ onClose }: { onClose: () => void }) {
  const { colors } = useAppTheme()
  const close = () => {
    sendEvent('coin_sharing__close_icon_pressed')
    onClose()
  }
  return (
    <View style={styles.head}>
      <Text font="headline" role="heading" aria-level={1}>
        {getMessage('ShareCoin.title')}
      </Text>
      <Pressable
        hitSlop={15}
        aria-label={getMessage('Spoken.close')}
        activeOpacity={0.5}
        onPress={close}
      >
        <Icon name="x" size={15} color={colors.Gray01} />
      </Pressable>
    </View>
  )
}

type ToggleProps = { text: string; isOn: boolean; onPress: () => void }

/** The whole half is the check box. */
function Toggle({ text, isOn, onPress }: ToggleProps) {
  const { colors } = useAppTheme()
  return (
    <Pressable
      role="checkbox"
      aria-checked={isOn}
      hitSlop={{ top: 10, bottom: 10, left: 5, right: 5 }}
      onPress={onPress}
      style={styles.toggle}
    >
      <ZelCheckBox isChecked={isOn} size={16} checkColor={colors.Gray01} />
      <Text style={styles.label}>{text}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  content: {
    gap: spacing.spacing_20,
    padding: spacing.spacing_20,
    paddingTop: 2 * spacing.spacing_20,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  toggles: { flexDirection: 'row', gap: spacing.spacing_10 },
  toggle: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_07 },
  label: { flexShrink: 1 },
})
