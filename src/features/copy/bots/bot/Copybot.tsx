import { useFocusEffect, useIsFocused } from '@react-navigation/native'
import { useCallback, useEffectEvent, useLayoutEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { signedInId } from '@/core/session/currentUser'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { PayInvoiceBeforeStart } from '@/features/copy/leaders/shared/PayInvoiceBeforeStart'
import { useMayCopy } from '@/features/copy/leaders/shared/useMayCopy'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { HeaderButton } from '@/ui/platform/HeaderButton'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useClosedByRefusal } from '@/ui/shared/useClosedByRefusal'
import { useGuardedScreen } from '@/ui/shared/usePrivateScreen'
import { useScreenTitle } from '@/ui/shared/useScreenTitle'
import { BotStatus } from '../api/copyBots'
import { forgetCopyBot, useCopierLoad, useQueryGetCopier } from '../queries/copyBot'
import { useQueryGetCopierHistory } from '../queries/copyBotHistory'
import { useIsUnlinkUnderWay } from '../queries/stopAndUnlink'
import { CopybotHeader } from './CopybotHeader'
import { CopyBotInvoice } from './CopyBotInvoice'
import { CopybotProfit } from './CopybotProfit'
import { CopybotStatusBot } from './CopybotStatusBot'
import { CopybotAssets } from './holdings/CopybotAssets'
import { CopybotAssetSummary } from './holdings/CopybotAssetSummary'
import { CopybotCurrentPosition } from './holdings/CopybotCurrentPosition'
import { CopybotEarnings } from './holdings/CopybotEarnings'
import { CopyBotGraphContainer } from './holdings/CopyBotGraphContainer'
import { CopybotHistory } from './holdings/CopybotHistory'
import { CopybotLeaderCompare } from './holdings/CopybotLeaderCompare'
import { CopyBotTradingOptions } from './options/CopyBotTradingOptions'
import { PayInvoiceButton } from './PayInvoiceButton'
import { StopCopyButton } from './StopCopyButton'
import { UnlinkAndResumeButton } from './UnlinkAndResumeButton'

type Props = ScreenProps<'Copybot'>

/** One copy bot of the user: how it stands, what it holds and earned, and what can be done with it. */
export function Copybot({ navigation, route }: Props) {
  const { id } = route.params ?? {}
  return id ? <BotPage id={id} navigation={navigation} /> : null
}

function BotPage({ id, navigation }: Pick<Props, 'navigation'> & { id: string }) {
  const [isKnown, setIsKnown] = useState(false)
  const [isGone, setIsGone] = useState(false)
  const isShown = useIsFocused() && !isGone
  const query = useQueryGetCopier(id, isShown)
  const { data: bot, error, isFetching } = query
  const load = useCopierLoad(id, query)
  const { refetch: refetchHistory } = useQueryGetCopierHistory(bot && id)
  if (bot && !isKnown) setIsKnown(true)
  // The record of a bot that was unlinked is forgotten.
  if (isKnown && !bot && !isGone) setIsGone(true)
  const optionsSheet = useBottomSheetModal()
  const paySheet = useBottomSheetModal()
  // The page has two ways to resume.
  const resuming = useMayCopy(paySheet.open)
  useLogEnterPage('CopyTrading detail')
  useGuardedScreen()
  useScreenTitle(navigation, bot?.name)
  useOptionsButton(navigation, bot?.status === BotStatus.running, optionsSheet.open)
  // While the user unlinks the bot, the end of that is told, and not that the bot is gone.
  const isUnlinking = useIsUnlinkUnderWay(bot?.id)
  useClosedByRefusal(navigation, isFetching || isUnlinking ? undefined : error, () => {
    if (bot?.id) forgetCopyBot(signedInId(), bot.id)
  })
  // Whoever is elsewhere when the bot goes finds no page of it on coming back.
  useFocusEffect(
    useCallback(() => {
      if (isGone && navigation.canGoBack()) navigation.goBack()
    }, [isGone, navigation]),
  )

  const refresh = () => {
    void load.refetch()
    void refetchHistory()
  }
  return (
    <>
      <ScrollView
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
        contentContainerStyle={styles.content}
      >
        <Loaded load={load} placeholder={<Loading isLoading style={styles.loading} />}>
          {() => (
            <>
              <CopybotHeader copyBotId={id} />
              <CopybotStatusBot copyBotId={id} {...resuming} />
              <CopybotProfit copyBotId={id} />
              <CopyBotGraphContainer copyBotId={id} />
              <View style={styles.holdings}>
                <CopybotAssetSummary copyBotId={id} />
                <CopybotAssets copyBotId={id} />
                <CopybotCurrentPosition copyBotId={id} />
                <CopybotEarnings copyBotId={id} />
                <CopybotHistory copyBotId={id} />
              </View>
              <CopybotLeaderCompare copyBotId={id} />
              <CopyBotTradingOptions copyBotId={id} sheet={optionsSheet} />
              <CopyBotInvoice copyBotId={id} />
              <StopCopyButton copyBotId={id} navigation={navigation} />
              <UnlinkAndResumeButton copyBotId={id} navigation={navigation} {...resuming} />
            </>
          )}
        </Loaded>
      </ScrollView>
      <PayInvoiceButton copyBotId={id} />
      <PayInvoiceBeforeStart sheet={paySheet} />
    </>
  )
}

/** Only a running bot has options that can be changed. */
function useOptionsButton(
  navigation: Props['navigation'],
  isRunning: boolean,
  openOptions: () => void,
) {
  const { colors } = useAppTheme()
  const open = useEffectEvent(() => {
    sendEvent('copyTrading_detail__option_setting_button_clicked')
    openOptions()
  })
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: isRunning
        ? () => (
            <HeaderButton
              side="right"
              aria-label={getMessage('Copybot.Copybot.trading.options.title')}
              onPress={() => open()}
            >
              <Icon name="sliders-horizontal" size={20} color={colors.Gray01} />
            </HeaderButton>
          )
        : undefined,
    })
  }, [navigation, isRunning, colors])
}

const styles = StyleSheet.create({
  content: {
    ...phoneWide,
    flexGrow: 1,
    gap: spacing.spacing_20,
    paddingTop: spacing.spacing_20,
    paddingHorizontal: spacing.spacing_20,
    // The bar with the unpaid invoice lies over the end of the page.
    paddingBottom: 3 * spacing.spacing_50,
  },
  holdings: { gap: spacing.spacing_30 },
  loading: { marginVertical: 3 * spacing.spacing_50 },
})
