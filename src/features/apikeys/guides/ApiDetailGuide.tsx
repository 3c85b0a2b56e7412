/*
 * Offers help beneath a guide: a card that opens the exchange's guide, and a link to the support.
 * ApiDetailGuide reads the ApiCreate context and spreads it onto the card, which stands either
 * bare or inside a target of the app tour. Only the tour target uses the context's means to scroll
 * and to change the tab.
 */
import { StyleSheet, View } from 'react-native'
import { supportMessenger } from '@/core/device/supportMessenger'
import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import { GuideId } from '@/core/state/appTour'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { AppTourWrapper } from '@/ui/AppTourWrapper/AppTourWrapper'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { useApiCreate, type ApiCreateContextValue } from '../create/ApiCreateContext'
import { openGuide } from '../shared/openGuide'

/** Where more help is: the exchange's guide page, and the support. */
export function ApiDetailGuide({ isActiveAppTour = false }: { isActiveAppTour?: boolean }) {
  // Without the context there is no exchange to open a guide for, and the support link is left out
  // along with the card.
  const context = useApiCreate()
  if (!context) return null
  const contactSupport = () => {
    sendEvent('api_create__guide_detail_contact_us_pressed')
    supportMessenger.present()
  }
  return (
    <View style={styles.guide}>
      {isActiveAppTour ? <TourTarget {...context} /> : <GuideCard {...context} />}
      <TextLink
        text={getMessage('ApiCreate.howto.contact.support')}
        color="Gray02"
        onPress={contactSupport}
      />
    </View>
  )
}

function TourTarget(context: ApiCreateContextValue) {
  // A step back in the tour turns quick login on and jumps to the top of the page. The jump isn't
  // animated, so no scrolling is still under way after it. If the scroll view isn't mounted, the
  // tab changes all the same.
  const showFastTab = () => {
    context.setIsQuickLogin(true)
    context.scrollViewRef.current?.scrollTo({ y: 0, animated: false })
  }
  return (
    <AppTourWrapper
      id={GuideId.ApiRegisterGuideDoc}
      scrollTo={context.scrollGuideDoc}
      onPreviousPress={showFastTab}
    >
      <View>
        <GuideCard {...context} />
      </View>
    </AppTourWrapper>
  )
}

/**
 * Needs only the exchange, though both callers spread the whole context onto it.
 */
function GuideCard({ exchange }: { exchange: ExchangeRecord }) {
  const { colors } = useAppTheme()
  const open = () => {
    sendEvent('api_create__guide_detail_notion_pressed')
    openGuide(exchange)
  }
  return (
    <Pressable
      role="link"
      onPress={open}
      underlayColor={colors.Primary_Tint01}
      style={[styles.card, { backgroundColor: colors.Primary_Tint02 }]}
    >
      <View style={[styles.picture, { backgroundColor: colors.Primary_Tint01 }]}>
        <Icon name="question" size={28} color={colors.Primary_Shade} />
      </View>
      <Text font="bodyMedium1_Bold" color="Primary_Shade" style={styles.text}>
        {getMessage('ApiCreate.guide.detail')}
      </Text>
      <Icon name="caret-right" size={16} color={colors.Primary_Shade} />
    </Pressable>
  )
}

/**
 * In the card, text takes all the room that the picture and the caret leave, which keeps the caret
 * at the right edge.
 */
const styles = StyleSheet.create({
  guide: { gap: spacing.spacing_10, alignItems: 'stretch' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_15,
    padding: spacing.spacing_15,
    borderRadius: rounded.radius_10,
  },
  picture: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rounded.radius_full,
  },
  text: { flex: 1 },
})
