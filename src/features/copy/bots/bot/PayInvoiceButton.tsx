import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { watchPull } from '@/core/query/pulls'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { HorizontalGradient } from '@/ui/shared/HorizontalGradient'
import { phoneWide } from '@/ui/shared/phoneWide'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { ZelBottomGradientBackground } from '@/ui/ZelBottomGradientBackground/ZelBottomGradientBackground'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { useQueryGetCopier } from '../queries/copyBot'
import { actionsOf } from './botState'

/** Stays at the bottom of the page until the bot's last invoice is paid. */
export function PayInvoiceButton({ copyBotId }: { copyBotId: string }) {
  const { colors } = useAppTheme()
  const { data: bot = {}, isFetching, refetch } = useQueryGetCopier(copyBotId)
  if (!actionsOf(bot).hasToPay) return null

  const pay = () => {
    sendEvent('copyTrading_detail__pay_invoice_btn_pressed')
    navigate(SCREEN.InvoiceList)
  }
  const refresh = () => {
    watchPull()
    void refetch()
  }
  return (
    <ZelBottomGradientBackground containerStyle={styles.bar}>
      <HorizontalGradient colors={colors.Pro} style={styles.gradient}>
        <ZelButton
          type="blue"
          text={getMessage('Copybot.Copybot.payInvoice.title')}
          onPress={pay}
          containerStyle={styles.button}
        />
      </HorizontalGradient>
      <Pressable hitSlop={5} activeOpacity={0.6} onPress={refresh} style={styles.refresh}>
        <TagStyleText font="caption1" color="Gray02" style={styles.text}>
          {getMessage('Copybot.Copybot.payInvoice.dsc')}
        </TagStyleText>
        <View style={styles.spinner}>
          <Loading isLoading={isFetching} size={12} />
        </View>
      </Pressable>
    </ZelBottomGradientBackground>
  )
}

const styles = StyleSheet.create({
  bar: {
    ...phoneWide,
    position: 'absolute',
    bottom: 0,
    gap: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  gradient: { borderRadius: rounded.radius_05 },
  button: { backgroundColor: 'transparent' },
  refresh: {
    minHeight: 34,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { flexShrink: 1, textAlign: 'center' },
  // Keeps its room: the page asks every half minute, and the text is to stand still.
  spinner: { width: 12, height: 12 },
})
