import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { withSpring } from 'react-native-reanimated'
import { useCell } from '@/core/state/useCell'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage, textsOf } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelHighlightButton } from '@/ui/ZelHighlightButton/ZelHighlightButton'
import { ZelSelectBoxLarge } from '@/ui/ZelSelectBoxLarge/ZelSelectBoxLarge'
import { ZelSwitch } from '@/ui/ZelSwitch/ZelSwitch'
import { ZelTouchOpacityButton } from '@/ui/ZelTouchOpacityButton/ZelTouchOpacityButton'
import { changeCard, keepCard, SnsShareContext, useCard, useCardField, type Card } from './card'
import { snsDefaultFormat, snsSecondFormat } from './designs'
import { periodLabel } from './periodLabel'
import { cardItems } from './settings'

const text = textsOf('SnsCardEditModal')

type Props = { sheet: Sheet; card: Card; onPressDateSelectView: () => void }

/** Changes the card, which moves up to be seen above it. */
export function SnsCardEditModal({ sheet, card, onPressDateSelectView }: Props) {
  const isOpen = useCell(sheet.opening, opening => opening?.isClosing === false)
  useEffect(() => {
    card.editModalStatus.set(withSpring(isOpen ? 0 : -1))
  }, [card, isOpen])
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="SNS Edit"
      isBarVisible
      backdropOpacity={0.1}
      contentStyle={styles.content}
      onDismiss={() => keepCard(card)}
    >
      <SnsShareContext value={card}>
        <Settings onPressDateSelectView={onPressDateSelectView} />
      </SnsShareContext>
    </ZelBottomSheetModal>
  )
}

function Settings({ onPressDateSelectView }: Pick<Props, 'onPressDateSelectView'>) {
  const isFront = useCardField('isFrontActive')
  return (
    <>
      <SnsEditDesign />
      {isFront && <SnsEditItem />}
      {isFront && <SnsEditDate onPress={onPressDateSelectView} />}
      <SnsEditDisplayName />
      {!isFront && (
        <Text color="Gray02" style={styles.explanation}>
          {text('qr.decs')}
        </Text>
      )}
    </>
  )
}

const Line = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.line}>
    <Text font="bodyMedium1_Bold" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
)

const swatches = [
  { format: snsDefaultFormat, colors: ['#17B883', '#17B883'] },
  { format: snsSecondFormat, colors: ['#A7D3F0', '#ABEED8'] },
] as const

function SnsEditDesign() {
  const card = useCard()
  const { id } = useCardField('type')
  const title = text('design.title')
  return (
    <Line title={title}>
      <View role="radiogroup" aria-label={title} style={styles.swatches}>
        {swatches.map(({ format, colors }, place) => (
          <ZelTouchOpacityButton
            key={format.id}
            role="radio"
            aria-checked={format.id === id}
            aria-label={`${title} ${place + 1}`}
            hitSlop={8}
            onPress={() => {
              sendEvent('sns_share__edit_design_pressed', { theme: format.id })
              changeCard(card, 'type', format)
            }}
          >
            <LinearGradient colors={colors} style={styles.swatch}>
              {format.id === id && <View style={styles.chosen} />}
            </LinearGradient>
          </ZelTouchOpacityButton>
        ))}
      </View>
    </Line>
  )
}

function SnsEditItem() {
  const { colors, isDark } = useAppTheme()
  const card = useCard()
  const activeItem = useCardField('activeItem')
  return (
    <View style={styles.section}>
      <Text font="bodyMedium1_Bold">{text('item.title')}</Text>
      <View style={styles.items}>
        {cardItems.map(id => {
          const place = activeItem.indexOf(id)
          const isChosen = place >= 0
          const toggle = () => {
            sendEvent('sns_share__edit_item_box_pressed', { id, changeTo: !isChosen })
            const others = activeItem.filter(other => other !== id)
            changeCard(card, 'activeItem', isChosen ? others : [...others, id])
          }
          return (
            <ZelHighlightButton
              key={id}
              role="checkbox"
              aria-checked={isChosen}
              onPress={toggle}
              containerStyle={[
                styles.item,
                isChosen
                  ? { borderColor: colors.Primary_Shade, backgroundColor: colors.Primary_Tint01 }
                  : { borderColor: colors.Gray04 },
              ]}
            >
              <Text color={isChosen ? 'Gray01' : 'Gray03'}>
                {getMessage(`SnsCard.Common.${id}.text`)}
              </Text>
              <View
                style={[
                  styles.badge,
                  isChosen
                    ? { borderColor: colors.Primary, backgroundColor: colors.Primary }
                    : { borderColor: colors.Gray04 },
                ]}
              >
                {isChosen && (
                  <Text font="badge" style={{ color: isDark ? '#242424' : '#F3F5F8' }}>
                    {place + 1}
                  </Text>
                )}
              </View>
            </ZelHighlightButton>
          )
        })}
      </View>
    </View>
  )
}

function SnsEditDate({ onPress }: { onPress: () => void }) {
  const { colors } = useAppTheme()
  const period = useCardField('duringDate')
  const open = () => {
    sendEvent('sns_share__edit_date_box_pressed')
    onPress()
  }
  return (
    <View style={styles.section}>
      <Text font="bodyMedium1_Bold">{text('date.title')}</Text>
      <ZelSelectBoxLarge
        text={periodLabel(period)}
        icon={<Icon name="calendar" size={16} color={colors.Gray01} />}
        onSelect={open}
      />
    </View>
  )
}

function SnsEditDisplayName() {
  const card = useCard()
  const isShown = useCardField('isShowingName')
  const title = text('name.title')
  const flip = () => {
    sendEvent('sns_share__edit_showing_name', { changeTo: !isShown })
    changeCard(card, 'isShowingName', !isShown)
  }
  return (
    <Line title={title}>
      <ZelSwitch aria-label={title} isActive={isShown} onPress={flip} />
    </Line>
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing.spacing_20, padding: spacing.spacing_20 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_15 },
  title: { flex: 1 },
  section: { gap: spacing.spacing_10 },
  swatches: { flexDirection: 'row', gap: spacing.spacing_15 },
  swatch: { width: 25, height: 25, padding: 2, borderRadius: rounded.radius_05 },
  chosen: { flex: 1, borderWidth: 1.5, borderColor: '#FFFFFF', borderRadius: rounded.radius_03 },
  items: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.spacing_10 },
  item: {
    flexBasis: '45%',
    flexGrow: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: rounded.radius_05,
  },
  badge: {
    position: 'absolute',
    top: 5,
    right: 5,
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 9,
  },
  explanation: { paddingVertical: spacing.spacing_30, textAlign: 'center' },
})
