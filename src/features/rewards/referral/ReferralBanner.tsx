/*
 * Slides a banner with a countdown into the page, and out again once the time is up or a code has
 * been saved. The seconds left at mounting decide whether there is a banner at all, and feed the
 * countdown. `isShown` then drives the animation, and `isGone` takes the banner out of the tree
 * only after it has slid away. Pressing it opens the sheet for the code, whose success sets
 * `isDone`.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { ONE_DAY_SECONDS } from '@/core/config/constants'
import { getIsOverTimeDays } from '@/core/display/dates'
import { serviceTime } from '@/core/http/serviceTime'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { boldWeight } from '@/core/theme/typography'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { BaseText } from '@/ui/platform/BaseText'
import { Pressable } from '@/ui/platform/Pressable'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { useCountdown } from '@/ui/shared/useCountdown'
import { Text } from '@/ui/Text/Text'
import { countdownText } from './countdownText'
import { InputReferralModal } from './InputReferralModal'

/**
 * Used both for the check of age and for the countdown, which have to agree.
 */
const DAYS = 3
const HEIGHT = 72
const PADDING = 15
const GROUND = '#1D2A4D'
const MOTION = { duration: 1000, easing: Easing.bezier(0.25, 0.1, 0.25, 1) }

type Props = { createdAt?: number; myReferralCode?: string; usedReferralCode?: string }

/**
 * `createdAt` is in seconds and the service's time in milliseconds, hence the division. An account
 * made at 1,000,000 and looked at when the service says 1,100,000,000 has 1,000,000 + 259,200 -
 * 1,100,000 = 159,200 seconds left. Past the limit the result is negative.
 */
const secondsLeft = (createdAt: number) =>
  Math.floor(createdAt + DAYS * ONE_DAY_SECONDS - serviceTime() / 1000)

/** Offers a new account to say who brought it, as long as that is possible. */
export function ReferralBanner({ createdAt = 0, myReferralCode = '', usedReferralCode }: Props) {
  const { colors } = useAppTheme()
  // Decided once: what comes later doesn't make the page jump.
  const [first] = useState(() =>
    usedReferralCode || getIsOverTimeDays(createdAt, DAYS) ? 0 : secondsLeft(createdAt),
  )
  const [isDone, setIsDone] = useState(false)
  // Starts as true when there is nothing to offer, so the banner isn't even mounted for a moment.
  const [isGone, setIsGone] = useState(first <= 0)
  const leftTime = useCountdown(first, true)
  const sheet = useBottomSheetModal()
  const isShown = leftTime > 0 && !isDone

  // Sent once, on mounting, and only if there is a banner to see.
  const appear = useEffectEvent(() => {
    if (first > 0)
      sendEvent('referral__banner_appear', { time: countdownText(first), leftTime: first })
  })
  useEffect(() => appear(), [])

  // Starts at 0, so that the first run of the effect below slides the banner in.
  const progress = useSharedValue(0)
  useEffect(() => {
    const leave = (hasEnded?: boolean) => {
      'worklet'
      // Runs on the UI thread, so the state has to be set by way of the RN thread. An animation
      // that was cut short passes false and removes nothing, and neither does the end of sliding
      // in, for which `isShown` was true.
      if (hasEnded && !isShown) scheduleOnRN(setIsGone, true)
    }
    progress.set(withTiming(isShown ? 1 : 0, MOTION, leave))
  }, [isShown, progress])
  // Height, padding and shift follow one number, so the page below moves along with the banner. At
  // 0.75 the height is 54, the padding 11.25 and the shift -18.
  const slide = useAnimatedStyle(() => {
    const shown = progress.get()
    return {
      height: HEIGHT * shown,
      paddingVertical: PADDING * shown,
      transform: [{ translateY: -HEIGHT * (1 - shown) }],
    }
  })

  const time = countdownText(leftTime)
  const open = () => {
    sendEvent('referral__banner_click', { time, leftTime })
    sheet.open()
  }
  return (
    <>
      {!isGone && (
        <View style={styles.frame}>
          <Animated.View style={[styles.banner, slide]}>
            <Pressable
              focusInside
              disabled={!isShown}
              activeOpacity={0.7}
              onPress={open}
              style={styles.row}
            >
              <Icon name="gift" size={26} color={colors.HeightLightPink} />
              {/* The time stands last, and would be cut first. */}
              <Text
                font="bodySmall"
                color="White"
                numberOfLines={2}
                adjustsFontSizeToFit
                style={styles.text}
              >
                {getMessage('Referral.ReferralBanner.content')}
                <BaseText style={[styles.time, { color: colors.HeightLightPink }]}>{time}</BaseText>
              </Text>
              <Icon name="caret-right" size={14} color={colors.White} />
            </Pressable>
          </Animated.View>
        </View>
      )}
      {/* Outlives the banner: the time may run out while somebody types. */}
      <InputReferralModal
        sheet={sheet}
        myReferral={myReferralCode}
        onSuccess={() => setIsDone(true)}
      />
    </>
  )
}

/**
 * `frame` clips the banner while it is shifted up, or it would be drawn over what stands above.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  banner: { justifyContent: 'center', backgroundColor: GROUND, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_15,
    paddingHorizontal: spacing.spacing_20,
  },
  text: { flex: 1 },
  // Without a size of its own it shrinks with the text around it.
  time: { fontWeight: boldWeight, fontVariant: ['tabular-nums'] },
})
