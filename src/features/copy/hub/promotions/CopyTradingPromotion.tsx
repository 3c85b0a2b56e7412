import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { serviceLinks } from '@/core/config/serviceLinks'
import { openIntercom } from '@/core/links/openWeb'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { textsOf } from '@/i18n/getMessage'
import { LinkRows } from '../shared/LinkRows'
import { TradingBanner } from './TradingBanner'
import { TradingTopLeaders } from './TradingTopLeaders'

const text = textsOf('CopyTrading.CopyTradingPromotion')

const openGuide = () => {
  sendEvent('copytrading_tap__copytrading_info_pressed')
  navigate(SCREEN.GuideCopyTrading)
}
const openQuestions = () => {
  sendEvent('copytrading_tap__faq_button_pressed')
  openIntercom(serviceLinks.copyTradingGuides)
}

/** For whoever has never copied anybody. */
export const CopyTradingPromotion = () => (
  <View style={styles.page}>
    <TradingBanner />
    <LinkRows rows={[{ text: text('faq'), onPress: openGuide }]} />
    <TradingTopLeaders />
    <LinkRows rows={[{ text: text('support'), onPress: openQuestions }]} />
  </View>
)

const styles = StyleSheet.create({ page: { gap: spacing.spacing_30 } })
