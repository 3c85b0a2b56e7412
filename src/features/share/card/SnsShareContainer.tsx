import { useFocusEffect } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { use, useCallback, useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { ScreenProps } from '@/app/routes'
import { signedInId } from '@/core/session/currentUser'
import { useMe } from '@/core/session/useMe'
import { useMyProfile } from '@/core/session/useMyProfile'
import { cellStore, screenGround } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import type { CaptureHandle } from '@/ui/platform/CaptureArea'
import { HeaderButton } from '@/ui/platform/HeaderButton'
import { Pressable } from '@/ui/platform/Pressable'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { cardFonts } from '@/ui/shared/cardFonts'
import { Text } from '@/ui/Text/Text'
import { ShareModal } from '../shared/ShareModal'
import { createCard, readCard, SnsShareContext, useCard, useCardField } from './card'
import { HEADER, SnsCardContainer } from './SnsCardContainer'
import { SnsCardEditModal } from './SnsCardEditModal'
import { SnsDateWheelPickerModal } from './SnsDateWheelPickerModal'
import { SnsViewShot } from './SnsViewShot'
import { useCardData, useCardGraph } from './useCardGraph'

/** The user's results as a card to show around. */
export function SnsShareContainer({ navigation }: ScreenProps<'Share'>) {
  // Until they are there the screen still loads: no text jumps, and no picture is taken without them.
  use(cardFonts)
  const { myProfile } = useMyProfile()
  // A profile that comes late doesn't change the period under the reader's eyes.
  const [card] = useState(() => createCard(signedInId(), myProfile))
  const [isBeingShared, setIsBeingShared] = useState(false)
  const captureRef = useRef<CaptureHandle>(null)
  const editSheet = useBottomSheetModal()
  const dateSheet = useBottomSheetModal()
  const shareSheet = useBottomSheetModal()
  const { foreground, theme } = useCell(card.fields.type)
  useLogEnterPage('SNS share page')

  useLayoutEffect(() => {
    const edit = () => {
      sendEvent('sns_share__edit_button_pressed', { type: 'header' })
      editSheet.open()
    }
    navigation.setOptions({
      headerTintColor: foreground,
      statusBarStyle: theme.isDark ? 'light' : 'dark',
      headerRight: () => (
        <HeaderButton
          side="right"
          aria-label={getMessage('SnsCard.SnsBackground.edit.button')}
          onPress={edit}
        >
          <Icon name="pencil-simple" size={20} color={foreground} />
        </HeaderButton>
      ),
    })
  }, [navigation, editSheet, foreground, theme])

  return (
    <SnsShareContext value={card}>
      {isBeingShared && <SnsViewShot ref={captureRef} />}
      <SnsShareWrapper
        onEdit={() => {
          sendEvent('sns_share__edit_button_pressed', { type: 'button' })
          editSheet.open()
        }}
        onShare={() => shareSheet.open()}
      />
      <SnsCardEditModal sheet={editSheet} card={card} onPressDateSelectView={dateSheet.open} />
      <SnsDateWheelPickerModal sheet={dateSheet} card={card} />
      <ShareModal
        sheet={shareSheet}
        type="SNS Sharing"
        captureRef={captureRef}
        setIsBeingSharing={setIsBeingShared}
      />
    </SnsShareContext>
  )
}

/** Whether all that the side in view tells is known. */
function useCanShare() {
  const { me } = useMe()
  const { data } = useCardData()
  const isFront = useCardField('isFrontActive')
  const items = useCardField('activeItem')
  return Boolean(me?.id) && (!isFront || (items.length > 0 && data !== undefined))
}

function SnsShareWrapper({ onEdit, onShare }: { onEdit: () => void; onShare: () => void }) {
  const card = useCard()
  const { background } = useCardField('type')
  const { top } = useSafeAreaInsets()
  const { data: rows } = useCardGraph()
  const canShare = useCanShare()

  const ground = background.at(-1)
  useFocusEffect(
    useCallback(() => {
      cellStore.set(screenGround, ground)
      return () => cellStore.set(screenGround, undefined)
    }, [ground]),
  )

  const share = () => {
    const latest = rows?.at(-1)
    sendEvent('sns_share__share_button_pressed', {
      isFront: readCard(card, 'isFrontActive'),
      theme: readCard(card, 'type').id,
      activeItem: [...readCard(card, 'activeItem')],
      duringDate: readCard(card, 'duringDate'),
      isShowingName: readCard(card, 'isShowingName'),
      profit: latest?.score,
      earning: latest?.earn,
      balance: latest?.balance,
    })
    if (canShare) onShare()
  }
  return (
    <LinearGradient colors={background} style={[styles.screen, { paddingTop: top + HEADER }]}>
      <SnsCardContainer />
      <View style={styles.buttons}>
        <PillButton
          icon="pencil-simple"
          text={getMessage('SnsCard.SnsBackground.edit.button')}
          onPress={onEdit}
        />
        <PillButton
          icon="export"
          text={getMessage('SnsCard.SnsBackground.share.button')}
          isDisabled={!canShare}
          onPress={share}
        />
      </View>
    </LinearGradient>
  )
}

type PillProps = { icon: IconName; text: string; isDisabled?: boolean; onPress: () => void }

function PillButton({ icon, text, isDisabled = false, onPress }: PillProps) {
  const color = isDisabled ? '#BBBDC0' : '#242424'
  return (
    <Pressable
      underlayColor="#EFF0F3"
      onPress={onPress}
      style={[styles.pill, isDisabled && styles.disabled]}
    >
      <Icon name={icon} size={20} color={color} />
      <Text font="bodyMedium1_Bold" style={{ color }}>
        {text}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  buttons: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 10,
    padding: 20,
  },
  pill: {
    width: 150,
    flexShrink: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 7,
    borderRadius: 22,
    backgroundColor: '#FFFFFF',
  },
  disabled: { backgroundColor: '#F7F8F9' },
})
