import { useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import type { ScreenProps } from '@/app/routes'
import { navigationReset } from '@/core/navigation/navigation'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { HeaderButton } from '@/ui/platform/HeaderButton'
import { Pager, type PagerHandle } from '@/ui/platform/Pager'
import { breakTouches } from '@/ui/platform/TouchBreak'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ZelPageIndicator } from '@/ui/ZelPageIndicator/ZelPageIndicator'
import { CopyTradingPicture } from './CopyTradingPicture'
import { LeaderboardPicture } from './LeaderboardPicture'
import { PortfolioPicture } from './PortfolioPicture'

const pages = [
  { Picture: LeaderboardPicture, text: 'Guide.Guide.new.leaderboard' },
  { Picture: PortfolioPicture, text: 'Guide.Guide.new.portfolio' },
  { Picture: CopyTradingPicture, text: 'Guide.Guide.new.copytrading' },
] as const

const leaveBy = (event: string) => () => {
  breakTouches()
  sendEvent(event)
  navigationReset()
}
const close = leaveBy('guide__close_icon_pressed')
const start = leaveBy('guide__start_btn_pressed')

/** What a fresh installation shows once, before the tabs. */
export function Guide({ navigation }: ScreenProps<'Guide'>) {
  const styles = useThemeStyleSheet(createStyles)
  const { colors } = useAppTheme()
  const { width } = useWindowDimensions()
  const pager = useRef<PagerHandle>(null)
  const scrollX = useSharedValue(0)
  const [page, setPage] = useState(0)
  useLogEnterPage('Guide')

  useLayoutEffect(() => {
    navigation.setOptions({
      headerStyle: { backgroundColor: colors.Primary_Tint02 },
      headerTintColor: colors.Primary_Tint02,
      headerRight: () => (
        <HeaderButton side="right" aria-label={getMessage('Spoken.close')} onPress={close}>
          <Icon name="x" size={20} color={colors.Gray02} />
        </HeaderButton>
      ),
    })
  }, [navigation, colors])

  useAnimatedReaction(
    // A page counts once it has arrived, which on some screens is a fraction of a point early.
    () => Math.floor((scrollX.get() + 1) / width),
    (now, before) => {
      if (now !== before) scheduleOnRN(setPage, now)
    },
  )

  const goOn = () => {
    // The guide comes only once, and the second tap of a quick finger would end it at its last page.
    breakTouches()
    sendEvent('guide__next_btn_pressed')
    pager.current?.scrollToPage(page + 1)
  }

  const isLast = page >= pages.length - 1
  return (
    <View style={styles.screen}>
      <View style={styles.above} />
      <Pager ref={pager} scrollX={scrollX} style={styles.pager}>
        {pages.map(({ Picture, text }) => (
          <View key={text} style={styles.page}>
            <View style={styles.top} />
            <View style={styles.picture}>
              <Picture />
            </View>
            <Text style={styles.text}>{getMessage(text)}</Text>
          </View>
        ))}
      </Pager>
      <ZelPageIndicator length={pages.length} minLength={2} width={width} scrollX={scrollX} />
      <View style={styles.below} />
      <View style={styles.button}>
        <ZelButton
          type="primary"
          text={getMessage(isLast ? 'Guide.Guide.start.btn' : 'Guide.Guide.next.btn')}
          onPress={isLast ? start : goOn}
        />
      </View>
    </View>
  )
}

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.Primary_Tint02 },
    // On a high screen the pages stand a little above the middle.
    above: { flexGrow: 1 },
    below: { flexGrow: 3 },
    // On a low screen first the room above the picture gives way, then the picture.
    pager: { flexGrow: 0, flexShrink: 1 },
    page: { flexShrink: 1, alignItems: 'center', paddingBottom: 15 },
    top: { height: 62, minHeight: spacing.spacing_05, flexShrink: 1000 },
    picture: { width: 360, maxWidth: '100%', height: 340, flexShrink: 1 },
    text: {
      ...typography.display3,
      marginTop: spacing.spacing_30,
      paddingHorizontal: spacing.spacing_20,
      textAlign: 'center',
    },
    button: {
      ...phoneWide,
      marginBottom: spacing.spacing_50,
      paddingTop: spacing.spacing_20,
      paddingHorizontal: spacing.spacing_20,
    },
  })
